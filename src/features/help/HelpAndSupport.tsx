/*
 * Builds the entry page of the help section. The topics come from the catalogue and show at once;
 * tickets and supervisor depend on useMayRaiseTickets, and without that permission the page is
 * answers alone. Tickets load whenever the page gains focus, and their state, which is pending,
 * loaded or failed, decides whether the loader shows, whether the newest ticket appears and where
 * the queries row leads.
 */
import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { usePush } from '@/services/navigation';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { LoaderWithModal } from '@/ui/kit/overlays/LoaderWithModal';
import { useIsLate } from '@/ui/kit/useIsLate';
import { normalScale } from '@/ui/theme';
import { getCategoriesByModule, getModulesTranslated, useOfferedModules } from './catalogue';
import { useMayRaiseTickets } from './desk/useMayRaiseTickets';
import { useTickets } from './desk/useTickets';
import { onPressFaq, onPressQueryCard, onPressYourQueries, onPressYourQueriesError } from './pageEvents';
import { HeaderPicture } from './pictures/HeaderPicture';
import { HelpPicture } from './pictures/HelpPicture';
import { moduleIcons } from './pictures/moduleIcons';
import { QueryCard } from './queries/QueryCard';
import type { SupportTicket } from './types';
import { ContactSupervisor } from './widgets/ContactSupervisor';
import { FaqListItem } from './widgets/FaqListItem';
import { HelpPage } from './widgets/HelpPage';
import { helpStyles } from './widgets/helpStyles';
import { useSupervisor } from './widgets/useSupervisor';

/** In ms. The help desk can be slow, and the answers on the page don't need it. */
const patience = 2000;

/** Covers the page during the first load, but not for long. */
function FirstLoad() {
  // The wait belongs to this component, which is mounted only while tickets are awaited, so it
  // begins with the load. Once it is over the loader hides although the load goes on, and the
  // topics can be used meanwhile.
  const isLate = useIsLate(patience);
  const isInFront = useIsFocused(); // a reload opens this page below others
  return <LoaderWithModal visible={!isLate && isInFront} />;
}

/** Answers by topic, the own tickets, and whom to call. */
export default function HelpAndSupport() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const push = usePush();
  const mayRaiseTickets = useMayRaiseTickets();
  const modules = useOfferedModules();
  // The permission is handed in because hooks can't be called conditionally; the hook has to run
  // on every render, even for people who won't see a supervisor.
  const supervisor = useSupervisor(mayRaiseTickets);
  const { lists, hasFailed, load } = useTickets();
  useFocusEffect(
    useCallback(() => {
      // Runs on each return to the page, so a ticket raised meanwhile can turn up. useCallback
      // keeps the effect from running again on every render, and the promise isn't returned
      // because a focus effect may return only a cleanup function or nothing.
      if (mayRaiseTickets) void load();
    }, [mayRaiseTickets, load]),
  );

  // Serves both "view all" and the queries row; the flag only tells the two apart in the event.
  const openQueries = (isViewAll: boolean) => {
    onPressYourQueries(isViewAll);
    // A failure is looked at first, so it leads to the failure page even if lists from an earlier
    // load are still there. While the first load is pending, lists is empty and the page opens
    // without tickets in its params.
    if (!hasFailed) return push('YourQuery', lists && { openTickets: lists.open, closedTickets: lists.closed });
    onPressYourQueriesError();
    push('ApiFailure');
  };
  // Relies on the open tickets being sorted with the newest first. With none open this is
  // undefined, and the card above the topics is left out.
  const latest = lists?.open[0];
  // The loader needs all three conditions: without the check for failure it would cover the page
  // again after a failed load, as lists is still missing then.
  return (
    <HelpPage
      newest={latest?.id}
      title={translate('fendra_app.helpAndSupport.help_and_support')}
      headerImage={<HeaderPicture name="SupportHeader" />}
    >
      {mayRaiseTickets && !lists && !hasFailed && <FirstLoad />}
      <View style={helpStyles.section}>
        {mayRaiseTickets && latest && <OpenTicket ticket={latest} onViewAll={() => openQueries(true)} />}
        <Text accessibilityRole="header" style={helpStyles.sectionTitle}>
          {translate('fendra_app.helpAndSupport.faqs')}
        </Text>
        <Text style={[helpStyles.description, styles.intro]}>{translate('fendra_app.helpAndSupport.faq_description')}</Text>
        {modules.map((module) => (
          <FaqListItem
            key={module}
            title={getModulesTranslated(module)}
            description={getCategoriesByModule(module).map(({ text }) => text).join(', ')}
            icon={<HelpPicture {...moduleIcons[module]} />}
            onPressItem={() => {
              onPressFaq(module);
              // The supervisor may not be known yet at the press. The next page passes what it
              // gets here to its own useSupervisor.
              navigation.navigate('HelpCategorySection', { module, supervisorDetails: supervisor });
            }}
          />
        ))}
        {mayRaiseTickets && (
          <>
            <Text accessibilityRole="header" style={helpStyles.sectionTitle}>
              Queries
            </Text>
            <FaqListItem
              title={translate('fendra_app.helpAndSupport.your_queries')}
              description={translate('fendra_app.helpAndSupport.your_queries_description')}
              icon={<HelpPicture name="QueryIcon" size={32} />}
              onPressItem={() => openQueries(false)}
            />
            {supervisor?._id && <ContactSupervisor data={supervisor} />}
          </>
        )}
      </View>
    </HelpPage>
  );
}

/** The newest open ticket. */
function OpenTicket({ ticket, onViewAll }: { ticket: SupportTicket; onViewAll: () => void }) {
  // Gets the ticket from the page and hands the whole of it to the detail page, so neither step
  // here has to look it up by its id.
  const translate = useTranslate();
  const navigation = useNavigation();
  return (
    <>
      <View style={styles.heading}>
        <Text accessibilityRole="header" numberOfLines={2} style={[helpStyles.sectionTitle, styles.half]}>
          {translate('fendra_app.helpAndSupport.open_queries')}
        </Text>
        <TextButton
          accessibilityRole="link"
          text={translate('fendra_app.helpAndSupport.view_all')}
          textStyle={[helpStyles.text, styles.link]}
          onPress={onViewAll}
          style={styles.half}
        />
      </View>
      <Tappable
        role="link"
        onPress={() => {
          onPressQueryCard();
          navigation.navigate('QueryDetail', { item: ticket });
        }}
      >
        <QueryCard item={ticket} hasShadow />
      </Tappable>
    </>
  );
}

/**
 * Both halves of the heading may shrink, so a long translation wraps instead of pushing the link
 * off the row.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: normalScale(16) },
  half: { flexShrink: 1 },
  link: { marginBottom: normalScale(8), textAlign: 'right', textDecorationLine: 'underline' },
  intro: { marginBottom: normalScale(16) },
});
