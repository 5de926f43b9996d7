/*
 * Lists the groups of an open day, each with a header and its logs, and ends with the action for a
 * new log. The right to regularise decides both ways of changing something: without it the headers
 * get no onPress and the action is left out. A press on a header hands the whole group to onEdit,
 * and each log is drawn by ExpandableComponent.
 */
import { Fragment } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { clockText } from '@/services/shiftTimes';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { PictureAction } from '../PictureAction';
import type { LogGroup } from '../sheet/sheet';
import { ExpandableComponent } from './ExpandableComponent';
import type { LogDaySection, ShiftGroup } from './formatLogsToSection';

interface DayLogsProps {
  section: LogDaySection;
  canRegularise: boolean;
  onEdit: (group: LogGroup) => void;
  /**
   * Takes no day, as DayList has already bound the day of this section to it.
   */
  onAddNewLog: () => void;
}

/** An open day: its logs by site and shift, and the way to a new one. */
export function DayLogs({ section: { day, data }, canRegularise, onEdit, onAddNewLog }: DayLogsProps) {
  const translate = useTranslate();
  return (
    <View style={styles.frame}>
      {data.map((group) => {
        // Site and shift together make the key, because two sites can have the same shiftId. The
        // pair is unique within a day: formatLogsToSection adds a row to the group that already
        // has both.
        const { siteId, shiftId, logs } = group;
        return (
          <View key={`${siteId} ${shiftId}`} style={styles.group}>
            <GroupHeader
              group={group}
              onPress={canRegularise ? () => onEdit({ siteId, shiftId, logData: logs, date: day }) : undefined}
            />
            {logs.map((row, index) => (
              <Fragment key={row._id}>
                {index > 0 && (
                  <View style={styles.divider}>
                    <View style={styles.dots} />
                  </View>
                )}
                <ExpandableComponent item={row} />
              </Fragment>
            ))}
          </View>
        );
      })}
      {canRegularise && (
        <View style={styles.add}>
          <PictureAction
            text={translate('fendra_app.attendance_logs.add_new_log')}
            picture={icons.plusOrange}
            onPress={onAddNewLog}
          />
        </View>
      )}
    </View>
  );
}

/** Names the shift, and opens the sheet on the group's logs where they can be corrected. */
function GroupHeader({ group: { siteName, shiftDetails }, onPress }: { group: ShiftGroup; onPress?: () => void }) {
  // A missing shift name drops out along with its separator, and a missing end shows as --:--. A
  // log outside the site's shifts that still runs thus reads "No shift Assigned", its start, then
  // --:--. An end time that is an empty object is still truthy and goes through clockText.
  const { shiftName, startTime, endTime } = shiftDetails;
  return (
    <Pressable accessibilityRole={onPress ? 'button' : undefined} disabled={!onPress} onPress={onPress} style={styles.header}>
      <View style={styles.names}>
        <Text style={texts.label}>
          {`${shiftName ? `${shiftName} | ` : ''}${clockText(startTime)} - ${endTime ? clockText(endTime) : '--:--'}`}
        </Text>
        <Text style={texts.small}>{siteName}</Text>
      </View>
      {onPress && <Image source={icons.editPencilBlue} style={styles.icon} />}
    </Pressable>
  );
}

/**
 * The dotted box is 2 high with a border of 1 on each side, so it consists of nothing but border.
 * The divider is 1 high and hides what overflows, which leaves the upper edge as a single dotted
 * line.
 */
const styles = StyleSheet.create({
  frame: { backgroundColor: colors.white, borderBottomWidth: 1, borderBottomColor: colors.borderColor },
  group: { borderBottomWidth: 1, borderBottomColor: colors.blackFive, paddingBottom: size[12] },
  header: { flexDirection: 'row', alignItems: 'center', gap: size[12], minHeight: size[56], padding: size[16] },
  names: { flex: 1, gap: size[2] },
  icon: { width: size[20], height: size[20] },
  // Android draws dots only on a border with four sides, of which one is in sight here.
  divider: { height: 1, marginHorizontal: size[16], overflow: 'hidden' },
  dots: { height: 2, borderWidth: 1, borderStyle: 'dotted', borderColor: colors.disabledGrey },
  add: { paddingHorizontal: size[16], paddingVertical: size[4] },
});
