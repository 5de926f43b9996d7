/*
 * Loads the person's insurance plans when the page mounts and shows each as a card that leads to
 * its details. The outcome doesn't come back from the call but through the insurance slice, whose
 * list, loading flag and error go to PagedList. That also gets the placeholder, the notice for an
 * empty list and a function to load again.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useHelpIcon } from '@/features/help';
import { useTranslate } from '@/languages';
import { useAppDispatch, useAppSelector } from '@/store';
import type { InsurancePlanRecord } from '@/store/types';
import { Header } from '@/ui/kit/header/Header';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Placeholders } from '../Placeholders';
import { toLoadFailure } from '../refusals';
import { getInsuranceListData } from '../service';
import { InsuranceListCard } from './InsuranceListCard';
import { NoPlansError } from './NoPlansError';

/**
 * One shared array, so rows keeps its identity between renders while there is no data; a literal
 * in the JSX would be a new array each time.
 */
const noPlans: InsurancePlanRecord[] = [];

/** The insurance plans that the organisation has for the person. */
export default function InsuranceList() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const help = useHelpIcon({ page: 'Insurance' });
  const { insuranceListData, insuranceListLoading, insuranceListError } = useAppSelector(({ insurance }) => insurance);
  const load = () => void dispatch(getInsuranceListData());
  // Dispatches for itself instead of calling load, which is a new function on each render and, as
  // a dependency, would run this effect every time.
  useEffect(() => {
    void dispatch(getInsuranceListData());
  }, [dispatch]);

  // A row is told apart by id, or by _id when id is missing, but it is _id that goes on as planId
  // and ends up in the address of the plan's own request. The title needs at least one plan, so it
  // doesn't stand above the empty notice.
  return (
    <Page
      header={<Header title={translate('fendra_app.insurance.insurance')} leftIcon={icons.insuranceWhite} hideBackArrow {...help} />}
      style={styles.page}
    >
      <PagedList
        rows={insuranceListData ?? noPlans}
        idOf={({ id, _id }) => id ?? _id}
        renderItem={({ item }) => (
          <InsuranceListCard data={item} onPress={() => navigation.navigate('InsurancePlanDetails', { planId: item._id })} />
        )}
        isLoading={insuranceListLoading}
        error={toLoadFailure(insuranceListError)}
        onLoad={load}
        placeholder={<Placeholders />}
        header={
          insuranceListData?.length ? (
            <Text accessibilityRole="header" style={[texts.title, styles.title]}>
              {translate('fendra_app.insurance.my_insurance_plans')}
            </Text>
          ) : undefined
        }
        empty={<NoPlansError />}
        contentContainerStyle={styles.content}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.blueFive },
  title: { paddingTop: size[16], paddingHorizontal: size[16] },
  content: { gap: size[12] },
});
