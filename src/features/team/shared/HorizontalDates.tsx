import { useEffect, useRef } from 'react';
import { FlatList, Image, Pressable, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs } from '@/services/dates';
import { useToday } from '@/services/dates/useToday';
import { getWeekDates } from '@/services/formatters';
import { useAppDispatch, useAppSelector } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { Day } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';

interface HorizontalDatesProps {
  selectedDate: Day | '';
  onDateChange: (date: Day) => void;
  /** The page of a site fills the strip, and empties it when it's left. The pages of its shifts use the same strip. */
  isSite: boolean;
}

/** From today back, a week at a time. */
export function HorizontalDates({ selectedDate, onDateChange, isSite }: HorizontalDatesProps) {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const dates = useAppSelector(({ team }) => team.datesArray);
  const list = useRef<FlatList<Day>>(null);
  const day = useToday();

  useEffect(() => {
    if (!isSite) return undefined;
    dispatch({ type: actionTypes.TEAM_DATE_ARRAY, payload: getWeekDates(day) });
    return () => void dispatch({ type: actionTypes.TEAM_DATE_ARRAY, payload: [] });
  }, [dispatch, isSite, day]);

  const index = dates.indexOf(selectedDate);
  const chosen = useRef(index);
  useEffect(() => {
    chosen.current = index;
  });
  useEffect(() => {
    const scrolling = setTimeout(() => {
      if (chosen.current >= 0) list.current?.scrollToIndex({ index: chosen.current });
    }, 500);
    return () => clearTimeout(scrolling);
  }, [selectedDate]);

  const addWeek = () => {
    const before = dayjs(dates.at(-1)).subtract(1, 'day');
    dispatch({ type: actionTypes.TEAM_DATE_ARRAY, payload: [...dates, ...getWeekDates(before)] });
  };

  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={dates}
      extraData={selectedDate}
      keyExtractor={(date) => date}
      getItemLayout={(_, position) => ({ length: step, offset: position * step, index: position })}
      renderItem={({ item, index: place }) => (
        <DateItem date={item} isFirst={place === 0} isSelected={item === selectedDate} onPress={onDateChange} />
      )}
      ListFooterComponent={
        dates.length > 0 ? (
          <Pressable accessibilityRole="button" onPress={addWeek} style={styles.older}>
            <Text style={texts.label}>{translate('fendra_app.team_page.site_shift_listing.older')} »</Text>
          </Pressable>
        ) : null
      }
      style={styles.strip}
      contentContainerStyle={styles.content}
    />
  );
}

interface DateItemProps {
  date: Day;
  isFirst: boolean;
  isSelected: boolean;
  onPress: (date: Day) => void;
}

const DateItem = ({ date, isFirst, isSelected, onPress }: DateItemProps) => (
  <Pressable
    accessibilityRole="button"
    aria-selected={isSelected}
    onPress={() => onPress(date)}
    style={[styles.date, isSelected && styles.selected]}
  >
    <Text numberOfLines={1} style={[styles.text, isSelected && styles.selectedText]}>
      {dayjs(date).format('DD MMM')}
    </Text>
    {isFirst && <Image source={icons.greenBullet} style={styles.dot} />}
  </Pressable>
);

const gap = size[10];
const step = size[76] + gap;

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { paddingHorizontal: size[16], paddingVertical: size[12] },
  date: {
    minHeight: 44,
    width: step - gap,
    marginRight: gap,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size[12],
    backgroundColor: colors.lightBlueTen,
  },
  selected: { backgroundColor: colors.navyBlue },
  text: { color: colors.navyBlue, ...font.interReg, fontSize: size[14] },
  selectedText: { color: colors.white, ...font.interMed },
  dot: { position: 'absolute', bottom: size[5], width: size[6], height: size[6] },
  older: { justifyContent: 'center', paddingHorizontal: size[8], minHeight: 44 },
});
