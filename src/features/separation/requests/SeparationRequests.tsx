/*
 * Shows a manager's separation requests in three tabs and opens the page that belongs to a tapped
 * row. The hook supplies the rows already divided by status, along with one load state for all
 * tabs. Each tab draws its rows through the same list component, which picks the destination from
 * the row's status.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenDestination } from '@/services/navigation';
import type { SeparatingEmployee } from '@/store/types';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { Empty } from '@/ui/kit/page/Empty';
import type { LoadProps } from '@/ui/kit/page/loads';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { Tabs } from '@/ui/kit/tabs/Tabs';
import { icons } from '@/ui/pictures';
import { normalScale, size, verticalScale } from '@/ui/theme';
import { officialStyles } from '../shared/officialStyles';
import { SeparationRequestTile } from './SeparationRequestTile';
import { useSeparationRequests } from './useSeparationRequests';

/**
 * Four entries for the placeholder, made once instead of on each render.
 */
const bars = Array.from({ length: 4 });

/** The resignations and terminations of a manager's people. */
export default function SeparationRequests() {
  const { loads, pending, approved, withdrawn } = useSeparationRequests();
  // The three lists share one loads object, so loading, an error or a refresh in one tab applies
  // to the others too.
  const list = (rows: readonly SeparatingEmployee[]) => <SeparationList rows={rows} loads={loads} />;
  return (
    <Page header={<TeamHeader isBack name="Separation Requests" />}>
      <Tabs
        look="navy"
        tabs={[
          { key: 'pending', label: pending.length > 0 ? `Pending (${pending.length})` : 'Pending', content: list(pending) },
          { key: 'approved', label: 'Approved', content: list(approved) },
          { key: 'withdrawn', label: 'Withdrawn', content: list(withdrawn) },
        ]}
      />
    </Page>
  );
}

function SeparationList({ rows, loads }: { rows: readonly SeparatingEmployee[]; loads: LoadProps }) {
  // Ignores a second tap on another row, which would change whose page opens.
  const openDestination = useOpenDestination();
  const open = (row: SeparatingEmployee) => {
    // A termination has its own page, which takes the row under another parameter name. For the
    // rest, isHierarchialView must be true: without it useResignationRequest ignores reprteeData
    // and shows the manager's own record.
    if (row.resignationStatus === 'TERMINATED') openDestination({ route: 'TerminateEmployee', params: { terminatedEmpDetails: row } });
    else openDestination({ route: 'SeparationRequest', params: { isHierarchialView: true, reprteeData: row } });
  };
  return (
    <PagedList
      {...loads}
      rows={rows}
      idOf={idOf}
      renderItem={({ item }) => (
        <SeparationRequestTile
          item={item}
          onPress={() => open(item)}
          onPressClearanceForm={() => openDestination({ route: 'ClearanceForm', params: { reporteeData: item } })}
        />
      )}
      ItemSeparatorComponent={Divider}
      contentContainerStyle={styles.list}
      placeholder={<LoaderCard loaderArray={bars} containerStyle={styles.loader} barStyle={styles.bar} />}
      empty={<Empty picture={icons.emptyListFile} text="No request for separation request" />}
    />
  );
}

/**
 * This and Divider stand outside the component to stay the same between renders. A Divider created
 * while rendering would be a new component type each time, and React would mount every separator
 * afresh.
 */
const idOf = ({ uuid }: SeparatingEmployee) => uuid;
const Divider = () => <View style={officialStyles.divider} />;

const styles = StyleSheet.create({
  list: { paddingBottom: verticalScale(50) },
  loader: { padding: normalScale(16) },
  bar: { height: verticalScale(122), borderRadius: size[12] },
});
