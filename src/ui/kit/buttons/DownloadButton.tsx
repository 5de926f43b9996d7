import { icons } from '@/ui/pictures';
import { useSending } from '../page/useSending';
import { Button } from './Button';

interface DownloadButtonProps {
  title: string;
  /** Absent when there is nothing to save. */
  onDownload?: () => Promise<unknown>;
  color?: string;
  disabledColor?: string;
}

/** Saves a file, one at a time. */
export function DownloadButton({ title, onDownload, color, disabledColor }: DownloadButtonProps) {
  const { isSending, send } = useSending(async () => void (await onDownload?.()));
  const backgroundColor = onDownload ? color : disabledColor;
  return (
    <Button
      title={title}
      icon={isSending ? undefined : icons.downloadPdfIcon}
      disabled={!onDownload}
      loading={isSending}
      loadingMessage={title}
      loaderIcon={icons.buttonLoader}
      onPress={send}
      buttonWrapper={backgroundColor && { backgroundColor }}
    />
  );
}
