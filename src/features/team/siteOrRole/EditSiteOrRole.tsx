/*
 * Edits either the sites or the roles of one member, in two boxes: one for the default, one for
 * the others. The page's parameters choose the kind and bring the member, `useAssignment` holds
 * the choice and which box is open, and `OpenList` appears below that box. Saving closes the page
 * first and then dispatches only what `tagChanges` derives from the member and the choice.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useParams } from '@/services/navigation';
import { useAppDispatch } from '@/store';
import { useRight } from '@/store/selectors';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Outside } from '@/ui/kit/overlays/Outside';
import { AboveKeyboard } from '@/ui/kit/page/AboveKeyboard';
import { Page } from '@/ui/kit/page/Page';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { updateEmployeeDetails } from '../service/changes';
import { CommonTextBox } from '../shared/CommonTextBox';
import { SaveBar } from '../shared/SaveBar';
import { boxTexts } from './boxTexts';
import { OpenList } from './OpenList';
import { assignedTo, tagChanges } from './tagChanges';
import { useAssignment } from './useAssignment';

/** Changes the sites or the roles of a team member. */
export default function EditSiteOrRole() {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { isEditSite, isReporteesCount, empProfileDetails: member } = useParams<'EditSiteOrRole'>();
  const kind = isEditSite ? 'site' : 'role';
  const words = boxTexts[kind];
  // Takes both the right and a member without a termination date. Otherwise the boxes get
  // `isAccess` false and the save bar isn't rendered, so the page only shows the assignment.
  const mayEdit = useRight('EMP_PROFILE:EDIT') && !member.terminationDate;
  const assignment = useAssignment(kind, assignedTo(member, kind));
  const { chosen, open, close } = assignment;
  /** The lower edge of each box, where its list opens. */
  const [ends, setEnds] = useState({ default: 0, others: 0 });

  const save = () => {
    if (!navigation.isFocused()) return; // a second press while the page is closing
    // Going back before the dispatch takes the focus away, which is what the guard above relies
    // on. The page doesn't wait for the outcome of the save.
    navigation.goBack();
    const { empId, nameInLowerCase: name } = member;
    void dispatch(updateEmployeeDetails({ empId, name, isReporteesCount, updatedPayload: tagChanges(member, kind, chosen) }));
  };
  // What both boxes share. `open` holds one name at most, so no more than one arrow points up.
  const box = (name: 'default' | 'others') => ({
    isAccess: mayEdit,
    isActive: open === name,
    sideIcon: open === name ? icons.upGreyArrow : icons.downGreyArrow,
    onChangeValue: assignment[name].toggle,
  });
  // With two others chosen the label ends in "(2)"; with none it turns into the invitation to
  // search, which `isLabel` leaves out for those who may not edit.
  const count = chosen.others.length;
  // A box at y 16 with a height of 56 records 72 as its lower edge, and its list gets that as
  // `top`. Each `setEnds` builds on the previous value, because both boxes can report before the
  // next render and neither may overwrite the other's edge.
  return (
    <Page header={<TeamHeader isBack name={translate(words.title)} />}>
      <AboveKeyboard>
        <View style={styles.page}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.boxes}>
            <Outside onPress={close} />
            <View onLayout={({ nativeEvent: { layout } }) => setEnds((all) => ({ ...all, default: layout.y + layout.height }))}>
              <CommonTextBox
                {...box('default')}
                isTextInput
                isMultiline={false}
                labelName={translate(words.byDefault)}
                value={assignment.default.text}
                onChangeText={assignment.default.onType}
              />
            </View>
            <View onLayout={({ nativeEvent: { layout } }) => setEnds((all) => ({ ...all, others: layout.y + layout.height }))}>
              <CommonTextBox
                {...box('others')}
                isLabel={mayEdit || count > 0}
                labelName={count > 0 ? `${translate(words.others)} (${count})` : translate(words.searchOthers)}
                value={chosen.others.map(({ name }) => name).join(', ')}
              />
            </View>
          </ScrollView>
          {mayEdit && (
            <SaveBar
              title={translate('fendra_app.team_page.edit_site_or_role.save_&_close')}
              disabled={!assignment.canSave}
              onPress={save}
            />
          )}
          {open && <OpenList assignment={assignment} kind={kind} top={ends[open]} />}
        </View>
      </AboveKeyboard>
    </Page>
  );
}

/**
 * `flexGrow` stretches the scroll content to the full height even if the boxes are short, so a
 * press below them still lands inside it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  boxes: { flexGrow: 1, gap: size[12], padding: size[16] },
});
