/*
 * Renders a header for each day and, below the open one, its logs. The open day is kept here and
 * handed down as isOpen, while presses come back through onPress. Edits and new logs pass on to
 * the caller, with the day added for a new log.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { createEvent } from '@/services/events';
import type { Day } from '@/store/types';
import { SkeletalLoader } from '@/ui/kit/loaders/SkeletalLoader';
import type { LogGroup } from '../sheet/sheet';
import { DayHeader } from './DayHeader';
import { DayLogs } from './DayLogs';
import type { LogDaySection } from './formatLogsToSection';

interface DayListProps {
  sections: readonly LogDaySection[];
  isLoading: boolean;
  canRegularise: boolean;
  onEdit: (group: LogGroup) => void;
  onAddNewLog: (day: Day) => void;
}

/** The days of a week. One of them at a time is open and shows its logs. */
export function DayList({ sections, isLoading, canRegularise, onEdit, onAddNewLog }: DayListProps) {
  // Undefined while no day is open. The hook must stay above the early return, since hooks have to
  // run in the same order on each render.
  const [expandableSection, setExpandableSection] = useState<Day>();
  if (isLoading) {
    // Before the first answer there are no days, so placeholders show.
    const days = sections.length > 0 ? sections.map(({ day }) => day) : ['first', 'second', 'third'];
    return days.map((day) => <SkeletalLoader key={day} type="logsCard" />);
  }
  return sections.map((section) => {
    const { day } = section;
    // Compared by day and not by position, so the same day stays open when the sections change.
    const isOpen = day === expandableSection;
    return (
      <View key={day}>
        <DayHeader
          section={section}
          isOpen={isOpen}
          canRegularise={canRegularise}
          onPress={() => {
            setExpandableSection(isOpen ? undefined : day);
            // Sent on closing a day as well as on opening one.
            createEvent('ZV_tavrel_Expandslog');
          }}
        />
        {isOpen && (
          <DayLogs section={section} canRegularise={canRegularise} onEdit={onEdit} onAddNewLog={() => onAddNewLog(day)} />
        )}
      </View>
    );
  });
}
