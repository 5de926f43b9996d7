import type { ComponentProps } from 'react';
import { icons } from '@/ui/pictures';
import { Button } from './Button';

interface SendButtonProps extends Pick<ComponentProps<typeof Button>, 'title' | 'icon' | 'disabled' | 'onPress' | 'buttonWrapper' | 'titleStyles'> {
  isSending: boolean;
}

/** A button with a loader beside its title while the work is under way. */
export const SendButton = ({ isSending, icon, ...button }: SendButtonProps) => (
  <Button
    {...button}
    icon={isSending ? undefined : icon}
    loading={isSending}
    loadingMessage={button.title}
    loaderIcon={icons.buttonLoader}
  />
);
