/*
 * Puts the tabs of figures, the paged list of people and the search over them on one page. The
 * state and the loading live in `useAttendance`, which returns its results grouped so that each
 * group can be spread into the component that needs it.
 */
import { useTranslate } from '@/languages';
import { useToday } from '@/services/dates/useToday';
import { useParams } from '@/services/navigation';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { icons } from '@/ui/pictures';
import { CallList } from '../shared/CallList';
import { memberId, MemberLoader } from '../shared/memberRows';
import { SearchSlider } from '../shared/SearchSlider';
import { Separator } from '../shared/Separator';
import { StatusTabs } from './StatusTabs';
import { useAttendance } from './useAttendance';

/** The people behind a figure of a site or shift. Today has other figures than past days. */
export default function TeamAttendance() {
  // The date is fixed when the page opens, while today moves on, so this can turn false on an open
  // page.
  const isToday = useParams<'TeamAttendance'>().selectedDate === useToday();
  // The key makes `People` start afresh at that moment. Its chosen metric is kept in state, and
  // one such as "noShow" does not exist among the figures of past days.
  return <People key={String(isToday)} isToday={isToday} />;
}

function People({ isToday }: { isToday: boolean }) {
  const translate = useTranslate();
  // `search` serves two places: the header opens it, and the slider shows it with `found` as its
  // results.
  const { placeName, figures, list, search, found } = useAttendance(isToday);
  return (
    <Page
      header={
        <TeamHeader
          isBack
          name={translate('fendra_app.team_page.team_attendance.employee_list')}
          isSubHeading
          subHeading={placeName}
          isLeftIcon
          leftIcon={icons.searchIcon}
          leftIconLabel={translate('fendra_app.team_page.team_attendance.search_employee_name')}
          onClick={search.open}
        />
      }
    >
      <StatusTabs {...figures} />
      <PagedList
        {...list}
        idOf={memberId}
        renderItem={({ item }) => <CallList item={item} />}
        ItemSeparatorComponent={Separator}
        placeholder={<MemberLoader rows={7} />}
      />
      <SearchSlider
        {...search.slider}
        results={found}
        idOf={memberId}
        renderRow={(member) => <CallList item={member} isSearchComponent onClose={search.slider.onClose} />}
        onResetSearch={search.clear}
      />
    </Page>
  );
}
