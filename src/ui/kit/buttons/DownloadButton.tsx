/*
 * Joins a caller's save function to a button that shows the work under way. Without that function
 * the button is disabled and takes the disabled colours.
 */
import { icons } from '@/ui/pictures';
import { useSending } from '../page/useSending';
import { SendButton } from './SendButton';

interface DownloadButtonProps {
  title: string;
  /** Absent when there is nothing to save. */
  onDownload?: () => Promise<unknown>;
  color?: string;
  disabledColor?: string;
  /** Of the title. */
  disabledTitleColor?: string;
}

/** Saves a file, one at a time. */
export function DownloadButton({ title, onDownload, color, disabledColor, disabledTitleColor }: DownloadButtonProps) {
  // The wrapper awaits the save, so the sending state can last as long as it does, and drops
  // whatever it resolves to.
  const { isSending, send } = useSending(async () => void (await onDownload?.()));
  const backgroundColor = onDownload ? color : disabledColor;
  return (
    <SendButton
      title={title}
      icon={icons.downloadPdfIcon}
      disabled={!onDownload}
      isSending={isSending}
      onPress={send}
      buttonWrapper={backgroundColor && { backgroundColor }}
      titleStyles={!onDownload && disabledTitleColor ? { color: disabledTitleColor } : undefined}
    />
  );
}
