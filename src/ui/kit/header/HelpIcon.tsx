import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTranslate } from '@/languages';
import { isHelpAndSupportEnabled } from '@/services/geofence';
import { Vector, vectors } from '@/ui/pictures/vector';
import { colors, normalScale } from '@/ui/theme';
import { SmallPressable } from '../buttons/SmallPressable';

const HelpHeaderIcon = ({ color = colors.white }: { color?: string }) => (
  <Vector shapes={vectors.help} size={normalScale(24)} color={color} />
);

/** Whether help is offered here. Reads it when the screen comes into view, and whenever `change` changes. */
export function useIsHelpOffered(change?: unknown) {
  const [isOffered, setIsOffered] = useState(false);
  useFocusEffect(
    useCallback(() => {
      let isFocused = true;
      isHelpAndSupportEnabled().then(
        (isEnabled) => isFocused && setIsOffered(isEnabled),
        (error: unknown) => console.log('Error while fetching help_support_enabled', error),
      );
      return () => {
        isFocused = false;
      };
      // eslint-disable-next-line react-hooks/exhaustive-deps -- a change only asks for another look
    }, [change]),
  );
  return isOffered;
}

interface HelpButtonProps {
  onPress?: () => void;
  color?: string;
}

export function HelpButton({ onPress, color }: HelpButtonProps) {
  const translate = useTranslate();
  return (
    <SmallPressable
      accessibilityRole="button"
      accessibilityLabel={translate('fendra_app.helpAndSupport.help_and_support')}
      onPress={onPress}
    >
      <HelpHeaderIcon color={color} />
    </SmallPressable>
  );
}

/** Shows only where help and support is offered. */
export const HelpIcon = (props: HelpButtonProps) => (useIsHelpOffered() ? <HelpButton {...props} /> : null);
