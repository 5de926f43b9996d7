/*
 * Puts the clearance form of one leaver on the screen: facts from the record, yes-or-no questions,
 * a recovery amount, remarks and a bar to submit. The page keeps no state of its own.
 * useClearanceForm hands it the record, the answers and the `change` function, and an edit goes
 * back through `change` as a partial set of answers. When `change` is missing, the inputs lock
 * themselves, which covers both a filed form and one that is being sent. The approval links lead
 * to other pages, whose decisions reach this form through the hook's reload.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { amountPattern } from '@/services/formatters/amount';
import { plainDigits } from '@/services/formatters/plainDigits';
import { AppButton, ButtonTheme } from '@/ui/kit/buttons/AppButton';
import { CommentBox } from '@/ui/kit/fields/CommentBox';
import { Field, FieldLabel } from '@/ui/kit/fields/Field';
import { InputRow } from '@/ui/kit/fields/InputRow';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { AboveKeyboard } from '@/ui/kit/page/AboveKeyboard';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { icons } from '@/ui/pictures';
import { colors, size, verticalScale } from '@/ui/theme';
import { dateText, nameOf } from '../rules';
import { officialStyles } from '../shared/officialStyles';
import type { Leaver } from '../types';
import { ApprovalLink } from './ApprovalLink';
import { useClearanceForm } from './useClearanceForm';
import { YesOrNo } from './YesOrNo';

/**
 * Pairs a label with its value, in the order of display. The page leaves out a pair whose value is
 * falsy, so a leaver without a termination date gets no empty row. The label is also the React key
 * and must stay unique. `as const` keeps the pairs as tuples, so that destructuring gives a string
 * label and not a union.
 */
const factsOf = (record: Leaver) =>
  [
    ['Associate name', nameOf(record)],
    ['EP Number', record.employeeId],
    ['PRM ID', record.prmId],
    ['Role', record.defaultRoleName],
    ['Resignation Date', dateText(record.resignationInitiatedOn)],
    ['Approved LWD', dateText(record.approvedLastWorkingDate)],
    ['Date of Termination', dateText(record.terminationDate)],
  ] as const;

/** The manager confirms that everything is settled with somebody who leaves. A filed form can only be read. */
export default function ClearanceFormPage() {
  const translate = useTranslate();
  const navigation = useNavigation();
  // The lock travels in `change`: `change && (...)` passes undefined on to YesOrNo, and `!change`
  // disables the amount and the remarks. What stays in `form` is isLoading, failure, load, isFiled
  // and canFile.
  const { record, answers, change, leaves, corrections, filing, ...form } = useClearanceForm();
  // The amount field ignores a text equal to the stored one, so an echo of the value causes no new
  // state. Other input goes through plainDigits, and then the replace drops whatever is not a
  // digit, dot or comma: "Rs 1,200" is stored as "1,200". The pattern and canFile judge the result
  // later. The bar with Submit stands outside the body and is absent while the form loads or once
  // it is filed; before that, it is disabled until canFile holds.
  return (
    <Page
      header={
        <TeamHeader
          name="Clearance form"
          isLeftIcon
          leftIcon={icons.close}
          leftIconLabel={translate('fendra_app.helpAndSupport.close')}
          onClick={navigation.goBack}
        />
      }
    >
      <AboveKeyboard>
        <PageBody isLoading={form.isLoading} refreshError={form.failure} onLoad={form.load} contentStyle={styles.fields}>
          {factsOf(record).map(([label, value]) => value && <Field key={label} label={label} value={value} />)}
          <View style={officialStyles.divider} />
          <YesOrNo
            label="Attendance and Leave Approved"
            answer={answers.attencenceAndLeavesApproved}
            onAnswer={change && ((answer) => change({ attencenceAndLeavesApproved: answer }))}
          >
            <ApprovalLink text="LEAVES TO APPROVE" count={leaves} onPress={() => navigation.navigate('LeaveApproval')} />
            <ApprovalLink text="ATTENDANCE TO APPROVE" count={corrections} onPress={() => navigation.navigate('RegularisationApprovals')} />
          </YesOrNo>
          <YesOrNo
            label="Claims Approved"
            answer={answers.claimsApproved}
            onAnswer={change && ((answer) => change({ claimsApproved: answer }))}
          />
          <YesOrNo
            label="ID Card Submitted"
            answer={answers.idCardSubmitted}
            onAnswer={change && ((answer) => change({ idCardSubmitted: answer }))}
          />
          <InputRow
            label="Recovery Amount"
            required={false}
            keyboardType="decimal-pad"
            value={answers.recoveryAmount}
            regex={amountPattern}
            errorMessage="Please enter a valid amount"
            disabled={!change}
            onChangeText={(text) => text !== answers.recoveryAmount && change?.({ recoveryAmount: plainDigits(text).replace(/[^\d.,]/g, '') })}
          />
          <View style={styles.remarks}>
            <FieldLabel label="Separation Remarks" />
            <CommentBox
              accessibilityLabel="Separation Remarks"
              numberOfLines={3}
              value={answers.separationRemarks}
              editable={!!change}
              onChangeText={(text) => change?.({ separationRemarks: text })}
              style={[styles.box, !change && styles.fixed]}
            />
          </View>
        </PageBody>
        {!form.isFiled && !form.isLoading && (
          <View style={officialStyles.bar}>
            <AppButton
              isWide
              text="Submit"
              theme={ButtonTheme.LIGHT}
              disabled={!form.canFile || filing.isBusy}
              showIndicator={filing.isBusy}
              onClick={filing.start}
            />
          </View>
        )}
      </AboveKeyboard>
    </Page>
  );
}

/**
 * `fixed` comes last in the style list of the comment box, so its grey colours win over `box`
 * while the remarks can't be edited. The other inputs are told through their own props.
 */
const styles = StyleSheet.create({
  fields: { gap: size[16], padding: size[16] },
  remarks: { gap: size[6] },
  box: { height: verticalScale(80) },
  fixed: { color: colors.neutral300, backgroundColor: colors.neutralN20 },
});
