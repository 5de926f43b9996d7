/*
 * Gives a month's grid its keyboard control, with one day at most in the tab order. A key press
 * finds the focused day by its button's position, works out the target, stores it as `reached` and
 * asks the caller for its month. The target's button may not exist until that month is drawn, so
 * the focus follows in the layout effect after rendering.
 */
import { useLayoutEffect, useRef, useState, type KeyboardEvent } from 'react';
import type { Dayjs } from '@/services/dates';
import type { UseDayKeys } from './dayKeys.types';
import { monthCount, weeksOf, type DayMarks } from './month';

const moves: Partial<Record<string, (day: Dayjs) => Dayjs>> = {
  ArrowLeft: (day) => day.subtract(1, 'day'),
  ArrowRight: (day) => day.add(1, 'day'),
  ArrowUp: (day) => day.subtract(1, 'week'),
  ArrowDown: (day) => day.add(1, 'week'),
  Home: (day) => day.startOf('week'),
  End: (day) => day.endOf('week'),
  PageUp: (day) => day.subtract(1, 'month'),
  // Day.js stays within the shorter month: 31 January 2027 leads to 28 February.
  PageDown: (day) => day.add(1, 'month'),
};

/** The day that the tab key enters the month by. A disabled day can't take the focus. */
function findStop(month: Dayjs, marksOf: (day: Dayjs) => DayMarks, reached?: Dayjs) {
  const days = weeksOf(month).flat().filter((day) => day && !marksOf(day).isDisabled) as Dayjs[];
  // A `reached` day of another month matches nothing here, so the selected day, today or the first
  // enabled day takes over. With all days disabled there is no stop.
  const stop =
    days.find((day) => reached?.isSame(day, 'day')) ??
    days.find((day) => marksOf(day).isSelected) ??
    days.find((day) => marksOf(day).isToday) ??
    days[0];
  return stop?.date();
}

export const useDayKeys: UseDayKeys = (month, marksOf, showMonth) => {
  const grid = useRef<HTMLElement>(null);
  const [reached, setReached] = useState<Dayjs>();
  // Set only by a key move, so renders for other reasons leave the focus alone.
  const mustFocus = useRef(false);
  const stop = findStop(month, marksOf, reached);
  const days = () => Array.from(grid.current?.querySelectorAll<HTMLElement>('[role=button]') ?? []);

  useLayoutEffect(() => {
    // Relies on one button for each day of the month, disabled ones included, in date order: the
    // 1st is at index 0.
    if (mustFocus.current && stop) days()[stop - 1]?.focus();
    mustFocus.current = false;
  });

  const onKeyDown = (event: KeyboardEvent) => {
    const index = days().indexOf(event.target as HTMLElement);
    const move = moves[event.key];
    if (!move || index < 0) return;
    event.preventDefault();
    const day = move(month.date(index + 1));
    // The move is dropped, not carried on to the next enabled day.
    if (marksOf(day).isDisabled) return;
    mustFocus.current = true;
    // Each move yields a new Dayjs object, so this causes the render that the focus waits for.
    setReached(day);
    showMonth(monthCount(day.year(), day.month() + 1));
  };
  return {
    grid: { ref: grid, role: 'grid', onKeyDown },
    cellOf: (day) => ({ role: 'gridcell', 'aria-selected': day && marksOf(day).isSelected }),
    tabIndexOf: (date) => (date === stop ? 0 : -1),
  };
};
