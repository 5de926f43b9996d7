/*
 * Lists the person's tickets under an open and a solved tab, opens one on a tap and takes ratings
 * from the cards. The lists come from the help home or are loaded here, and useTickets holds them.
 * The same object goes to useRatings, which writes scores into those lists, so cards change
 * without a reload. The detail page gets the same rating function and any rating under way, so
 * both pages share one request per ticket.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useParams } from '@/services/navigation';
import { HelpAndSupportHeader } from '@/ui/kit/header/HelpAndSupportHeader';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { TabRow } from '@/ui/kit/tabs/TabRow';
import { verticalScale } from '@/ui/theme';
import { useTickets } from '../desk/useTickets';
import { onPressClosedQueries, onPressOpenQueries, onPressQueryCard } from '../pageEvents';
import { HeaderPicture } from '../pictures/HeaderPicture';
import { HelpPicture } from '../pictures/HelpPicture';
import type { SupportTicket, TicketLists } from '../types';
import { helpStyles } from '../widgets/helpStyles';
import { FeedBackModal } from './FeedBackModal';
import { QueryCard } from './QueryCard';
import { useRatings } from './useRatings';

/**
 * Keyed like the tabs and the lists, so one key picks the event, the label and the rows.
 */
const tabEvents = { open: onPressOpenQueries, closed: onPressClosedQueries };

const idOf = ({ id }: SupportTicket) => String(id);

/** The lists that the help home has loaded; without them this page loads its own. */
function useGivenTickets() {
  const { openTickets, closedTickets } = useParams<'YourQuery'>();
  // Only both lists together count as given: with one missing, the value is undefined and the
  // effect below loads them.
  const tickets = useTickets(openTickets && closedTickets && { open: openTickets, closed: closedTickets });
  const { lists, load } = tickets;
  // The effect depends on this flag and not on the lists, which are replaced each time a score is
  // marked. If a load fails and the lists stay unset, the flag doesn't change, so it starts no
  // endless round of loads.
  const isUnknown = !lists;
  useEffect(() => {
    if (isUnknown) void load();
  }, [isUnknown, load]);
  return tickets;
}

/** The person's tickets, open and solved. */
export default function YourQuery() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const tickets = useGivenTickets();
  const { thanks, rateATicket, ratingOf } = useRatings(tickets);
  const [tab, setTab] = useState<keyof TicketLists>('open');
  const { lists, hasFailed, load } = tickets;

  // The ticket is passed as it is now, and ratingOf adds the promise of a rating not yet answered,
  // or undefined. The detail page can then undo a score that is refused after it opened.
  const openTicket = (item: SupportTicket) => {
    onPressQueryCard();
    navigation.navigate('QueryDetail', { item, rateATicket, rating: ratingOf(item) });
  };
  const tabs = [
    { key: 'open', label: translate('fendra_app.helpAndSupport.open_queries') },
    { key: 'closed', label: translate('fendra_app.helpAndSupport.solved_queries') },
  ] as const;
  // The tab as key mounts a new PagedList for each tab, so nothing that list keeps passes from one
  // tab to the other. Loading and error both need missing lists: when a later load fails, the rows
  // already there stay.
  return (
    <Page
      header={
        <HelpAndSupportHeader
          title={translate('fendra_app.helpAndSupport.queries')}
          headerImage={<HeaderPicture name="QueryIcon" right={20} />}
        />
      }
    >
      <TabRow
        look="navy"
        tabs={tabs}
        open={tab}
        onPress={(key) => {
          tabEvents[key]();
          // The rows follow from this state alone; both lists are already held, so changing tabs
          // needs no request.
          setTab(key);
        }}
      />
      <PagedList
        key={tab}
        rows={lists?.[tab] ?? []}
        idOf={idOf}
        isLoading={!lists && !hasFailed}
        error={!lists && hasFailed}
        onLoad={load}
        empty={<NoQueries />}
        renderItem={({ item }) => (
          <Pressable role="link" accessibilityLabel={`${item.id} ${item.subject ?? ''}`.trim()} onPress={() => openTicket(item)} style={styles.row}>
            <QueryCard item={item} onRate={(score) => void rateATicket(score, item)} />
          </Pressable>
        )}
      />
      <FeedBackModal rating={thanks} />
    </Page>
  );
}

/**
 * Serves both tabs, so its text mustn't speak of open or solved tickets alone.
 */
function NoQueries() {
  const translate = useTranslate();
  return (
    <View style={styles.empty}>
      <HelpPicture name="QueriesIcon" size={96} />
      <Text style={[helpStyles.greyText, helpStyles.centred]}>{translate('fendra_app.helpAndSupport.no_queries_raised')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 24, paddingVertical: 6 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: verticalScale(16), padding: 24 },
});
