/*
 * Draws one pressable row for each task, in the order given: a picture, the description, a badge
 * if something waits, and an arrow. It neither loads nor filters; tasksFor has already chosen the
 * cards, and its result type is where Task comes from. A press goes through open, which navigates
 * first and then records an event if the task names one.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { AccessLevel } from '@/features/leaves';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { CountBadge } from '@/ui/kit/feedback/CountBadge';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { PersonCancel } from './PersonCancel';
import type { Task } from './tasks';

interface TaskCardsProps {
  /**
   * A task can have a count of 0, as leave and holiday cards show by access level. Its row then
   * has no badge.
   */
  tasks: readonly Task[];
  /**
   * Goes into the event of a pressed card, whatever that card is about. It doesn't change what
   * shows here.
   */
  leaveLevel: AccessLevel;
}

/** What waits for the supervisor. */
export function TaskCards({ tasks, leaveLevel }: TaskCardsProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const open = (task: Task) => {
    // This page takes parameters: without isFacePending it would list the whole team, since the
    // flag defaults to false there.
    if (task.navigateTo === 'MyTeamListing') navigation.navigate('MyTeamListing', { isFacePending: true, isLevelOne: true });
    else navigation.navigate(task.navigateTo);
    // Not each card names an event. The check comes after the navigation, so cards without one
    // still open their page.
    if (!('cleverTapEvent' in task)) return;
    createEvent(task.cleverTapEvent, { Count_of_pending_requests: task.count, Access_level: leaveLevel });
  };
  // The page a task leads to is also its key, so two tasks in one list mustn't share a navigateTo.
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={texts.title}>
        {translate('fendra_app.team_page.my_team.my_tasks')}
      </Text>
      {tasks.map((task) => (
        <PressableRow key={task.navigateTo} onPress={() => open(task)} style={styles.card}>
          {typeof task.leftImage === 'string' ? (
            <PersonCancel />
          ) : (
            <Image source={task.leftImage} style={styles.picture} resizeMode="contain" />
          )}
          <Text style={[texts.label, styles.text]}>{task.description}</Text>
          {task.count > 0 && <CountBadge count={task.count} />}
          <Image source={icons.forwardArrowIcon} style={styles.arrow} />
        </PressableRow>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: size[8], padding: size[16] },
  card: {
    minHeight: size[56],
    paddingHorizontal: size[16],
    paddingVertical: size[8],
    borderRadius: size[12],
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(5, 15, 36, 0.1)',
  },
  picture: { width: size[24], height: size[24] },
  text: { flex: 1 },
  arrow: { width: size[16], height: size[16] },
});
