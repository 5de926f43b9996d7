/*
 * Lists the overlapping logs and lets one of them at a time turn into a form. Which one is open is
 * kept in the sheet as a position in answers.previousLogs, not as an id, so the index given to
 * editPreviousLog must come from that same array. Edit and delete both load the log into the
 * sheet's form fields first, and the later steps work from there.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { PreviousLog } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { LogTimes } from '../days/LogTimes';
import { PictureAction } from '../PictureAction';
import { DeleteAction } from './DeleteAction';
import { ResendForm } from './ResendForm';
import { deletePreviousLog, editPreviousLog, openPreviousLogs } from './overlap';
import { type SheetChange } from './sheet';
import { asUtcText, elapsedBetween } from './times';
import type { SheetHandle } from './useSheet';

/** The logs that overlap the refused one. Each can be changed or deleted. */
export function PreviousLogs({ sheet: handle }: { sheet: SheetHandle }) {
  const { sheet, change, answers } = handle;
  // All presses in the list pass through here and are ignored while a request runs. Pressing a
  // heading applies openPreviousLogs, which clears the open position and so folds the form;
  // deleting only loads the log and asks for confirmation.
  const act = (next: SheetChange) => {
    if (!answers.isBusy) change(next);
  };
  return (
    <View style={styles.list}>
      {answers.previousLogs.map((log, index) => (
        <View key={log._id} style={styles.log}>
          <Pressable accessibilityRole="button" onPress={() => act(openPreviousLogs(answers.previousLogs))}>
            <Text style={texts.label}>
              <Text style={styles.position}>{`Log ${index + 1}`}</Text>
              {` | ${log.siteName ?? ''}`}
            </Text>
          </Pressable>
          {sheet.prevLogExpendedIndex === index ? (
            <ResendForm sheet={handle} title="Update" />
          ) : (
            <StoredLog
              log={log}
              onEdit={() => act(editPreviousLog(log, index))}
              onDelete={() => act(deletePreviousLog(log))}
            />
          )}
        </View>
      ))}
    </View>
  );
}

interface StoredLogProps {
  log: PreviousLog;
  onEdit: () => void;
  onDelete: () => void;
}

/** A stored log that overlaps the refused one. While it waits for a decision it can't be changed. */
function StoredLog({ log, onEdit, onDelete }: StoredLogProps) {
  const { loginTime, logoutTime, elapsedTime, regularisationStatus } = log;
  // Without a computed span the stored duration isn't shown either. With one, a stored elapsedTime
  // wins, and 0 or a missing value falls back to the computed one: 12:00 to 14:00 gives 7200
  // seconds.
  const elapsed = elapsedBetween(asUtcText(loginTime), asUtcText(logoutTime));
  return (
    <>
      <LogTimes loginTime={loginTime} logoutTime={logoutTime} duration={elapsed && (elapsedTime || elapsed)} />
      {regularisationStatus !== 'AWAITING_APPROVAL' && (
        <View style={styles.actions}>
          <DeleteAction onPress={onDelete} />
          <PictureAction text="Edit" picture={icons.editPencilBlue} color={colors.primaryBlue} onPress={onEdit} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: size[12] },
  log: { gap: size[12], padding: size[12], borderRadius: size[8], backgroundColor: colors.blueFive },
  position: { color: colors.primaryBlue },
  actions: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingTop: size[12],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
  },
});
