/*
 * Shows whole pages of the kit inside a bordered frame of fixed height: a paged list in each
 * loading state, a scrolling body, and forms whose sending is refused. The list states are plain
 * objects that InEachState hands to ListSample, which cuts that many rows from a made-up list and
 * passes the rest on as load flags. Both submit buttons share one function that waits and then
 * answers with an error. Only FormSample keeps state, through useFields; no request is sent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { InputRow } from '@/ui/kit/fields/InputRow';
import { networkError } from '@/ui/kit/feedback/explainFailure';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { AboveKeyboard } from '@/ui/kit/page/AboveKeyboard';
import { Empty } from '@/ui/kit/page/Empty';
import { Form } from '@/ui/kit/page/Form';
import type { FurtherPages, Loads } from '@/ui/kit/page/loads';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { PagedList } from '@/ui/kit/page/PagedList';
import { RevealingScroll } from '@/ui/kit/page/RevealingScroll';
import { SubmitBar } from '@/ui/kit/page/SubmitBar';
import { texts } from '@/ui/kit/page/texts';
import { useFields } from '@/ui/kit/page/useFields';
import { colors, size } from '@/ui/theme';
import { InEachState } from '../InEachState';
import { Sample } from '../Sample';

const none = { isLoading: false };
/**
 * One entry per case a list can be in. The first-load cases have 0 rows, so nothing but the
 * placeholder, the failure or the empty text can fill the page. The refresh and further-page cases
 * have 3, since there the rows already loaded stay beside the spinner or message. "Content" has
 * 2000 to try scrolling through a long list.
 */
const states: Record<string, Loads & FurtherPages & { rows: number }> = {
  Content: { ...none, rows: 2000 },
  Loading: { isLoading: true, rows: 0 },
  Failed: { ...none, error: 'Internal', rows: 0 },
  'Without a network': { ...none, error: networkError, rows: 0 },
  Empty: { ...none, rows: 0 },
  'Refresh on its way': { ...none, isRefreshing: true, rows: 3 },
  'Refresh failed': { ...none, refreshError: networkError, rows: 3 },
  'Further page on its way': { ...none, isLoadingMore: true, rows: 3 },
  'Further page failed': { ...none, moreError: 'Request failed with status code 500', rows: 3 },
};
/**
 * Ids count from "0" and names from 1, so id "0" is "Guard 1". The length must be at least the
 * largest rows above, because slice returns fewer without complaint.
 */
const guards = Array.from({ length: 2000 }, (_, index) => ({ id: String(index), name: `Guard ${index + 1}` }));
const nothing = () => {};

/**
 * rows is taken out first, so the spread hands PagedList only the flags and errors. hasMore is
 * true just for the states with 3 rows, the ones about refreshing and further pages; a new state
 * with another count gets no further page.
 */
const ListSample = ({ rows, ...loads }: (typeof states)[string]) => (
  <View style={styles.phone}>
    <Page title="Team" hideBackArrow>
      <PagedList
        rows={guards.slice(0, rows)}
        idOf={({ id }) => id}
        renderItem={({ item }) => <Text style={[texts.heading, styles.row]}>{item.name}</Text>}
        {...loads}
        hasMore={rows === 3}
        onLoad={nothing}
        onRefresh={nothing}
        onMore={nothing}
        placeholder={<LoaderCard loaderType="EMPLOYEE" loaderArray={[1, 2, 3, 4]} containerStyle={styles.row} />}
        empty={<Empty text="Nobody reports to you yet" />}
      />
    </Page>
  </View>
);

/**
 * Resolves after 1500 ms with an error in its result instead of rejecting: that is how a submit
 * handler here reports a refusal. The wait leaves time to see the form being sent.
 */
const refuse = async () => {
  await new Promise((resolve) => setTimeout(resolve, 1500));
  return { error: 'A request for this day is already waiting' };
};

/**
 * The regex accepts an empty mobile number as well as ten digits, so isValid alone doesn't prove
 * that something was typed. The two !! checks close that gap: with '' in either field the form
 * counts as not valid. The names given to field() must be keys of the object passed to useFields.
 */
function FormSample() {
  const { values, field, isValid } = useFields({ mobileNumber: '', reason: '' });
  return (
    <View style={styles.phone}>
      <Page title="Ask for a correction">
        <Form submitText="Send" isValid={isValid && !!values.mobileNumber && !!values.reason} onSubmit={refuse}>
          <InputRow {...field('mobileNumber')} label="Mobile" regex={/^(\d{10})?$/} errorMessage="Ten digits" maxLength={10} />
          <InputRow {...field('reason')} label="Reason" multiline />
        </Form>
      </Page>
    </View>
  );
}

/**
 * The PageBody sample lists the kit's text styles by mapping over texts, so a style added there
 * appears here under its own name. Its refreshError is set while content is shown, the case of a
 * refresh that failed over a loaded page.
 */
export const Pages = () => (
  <>
    <InEachState name="Page with a PagedList" states={states} draw={(state) => <ListSample {...state} />} />
    <Sample name="Page with a PageBody">
      <View style={styles.phone}>
        <Page title="Salary" helpIcon>
          <PageBody {...none} refreshError={networkError} onLoad={nothing} onRefresh={nothing} contentStyle={styles.row}>
            {Object.entries(texts).map(([name, style]) => (
              <Text key={name} style={style}>
                {`texts.${name}`}
              </Text>
            ))}
          </PageBody>
        </Page>
      </View>
    </Sample>
    <Sample name="Page with a Form that is refused">
      <FormSample />
    </Sample>
    <Sample name="RevealingScroll and a SubmitBar AboveKeyboard: a Form by hand">
      <View style={styles.phone}>
        <Page title="Declaration">
          <AboveKeyboard>
            <RevealingScroll contentContainerStyle={styles.row}>
              <InputRow label="Rent a month" onChangeText={nothing} />
            </RevealingScroll>
            <SubmitBar submitText="Save" isValid onSubmit={refuse} note={<Text style={texts.detail}>Save before 31 January</Text>} />
          </AboveKeyboard>
        </Page>
      </View>
    </Sample>
  </>
);

/**
 * Defined last, yet used above: the components read it only when they render, after the module has
 * run to its end. A module-level constant above that read it directly would throw.
 */
const styles = StyleSheet.create({
  phone: { height: 560, borderWidth: 1, borderColor: colors.borderColor },
  row: { padding: size[16] },
});
