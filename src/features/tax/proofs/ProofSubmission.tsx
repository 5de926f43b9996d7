/*
 * Loads the declared items of the year and client in the route, and lists them with their proofs.
 * The items come back through the payroll slice, which may hold another year, so they are shown
 * only when declaredTaxYear matches the route. A change told as 'declaration', such as the end of
 * uploadProofs, reads the list again.
 */
import { useEffect } from 'react';
import { useReloadAfterChange } from '@/services/changes';
import { useParams } from '@/services/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import type { DeclaredTaxItem } from '@/store/types';
import { Error } from '@/ui/kit/feedback/Error';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { getDeclaratedTaxData } from '../service/proofs';
import { DeclaredItem } from './DeclaredItem';

/**
 * One shared array, so that rows keeps its identity between renders without items.
 */
const noItems: DeclaredTaxItem[] = [];

/** What was declared for a financial year, each item with its proofs. */
export default function ProofSubmission() {
  const { clientId, selectedFinancialYear } = useParams<'ProofSubmission'>();
  const year = selectedFinancialYear.value;
  const dispatch = useAppDispatch();
  const payroll = useAppSelector((state) => state.payroll);
  // With 2025-2026 in the slice and 2026-2027 in the route, items is undefined and the list counts
  // as loading.
  const isOfYear = payroll.declaredTaxYear === year;
  const items = isOfYear ? payroll.declaredTaxData.declaration : undefined;

  const load = () => void dispatch(getDeclaratedTaxData('DECLARED_TAX_LOADING', year, clientId));
  const refresh = () => void dispatch(getDeclaratedTaxData('DECLARED_TAX_PULL_TO_REFRESH', year, clientId));
  // Dispatches directly, because load is a new function on each render and would run the effect
  // again each time.
  useEffect(() => {
    void dispatch(getDeclaratedTaxData('DECLARED_TAX_LOADING', year, clientId));
  }, [dispatch, year, clientId]);
  useReloadAfterChange('declaration', refresh);

  // One failure has two places: it is the list's error without items, and a refreshError beside
  // items already shown.
  const failure = isOfYear && payroll.declaredTaxDataError;
  return (
    <Page title="Proof Submission">
      <PagedList
        rows={items ?? noItems}
        idOf={({ id, sectionName, internalName }) => id ?? `${sectionName} ${internalName}`}
        renderItem={({ item }) => <DeclaredItem item={item} year={year} clientId={clientId} />}
        isLoading={!isOfYear || payroll.declaredTaxDataLoading}
        error={!items && failure}
        isRefreshing={payroll.declaredTaxDataLoadingPullToRefresh}
        refreshError={!!items && failure}
        onLoad={load}
        onRefresh={refresh}
        empty={<Error />}
      />
    </Page>
  );
}
