import type { ReactElement } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { normalize, normalScale } from '@/ui/theme';
import { HelpPicture } from '../pictures/HelpPicture';
import { helpStyles } from './helpStyles';

interface FaqListItemProps {
  title?: string;
  description?: string;
  icon?: ReactElement;
  /** Address of a round picture behind the icon. */
  uri?: string;
  onPressItem?: () => void;
  /** Replaces the chevron. Only it can be pressed then, not the row. */
  rightIcon?: ReactElement;
  /** What pressing it does, for a screen reader. */
  rightIconLabel?: string;
  onPressRightIcon?: () => void;
}

/** A row of the help pages: a topic, the own queries, the supervisor. */
export function FaqListItem({ rightIcon, rightIconLabel, onPressItem, onPressRightIcon, ...content }: FaqListItemProps) {
  if (rightIcon)
    return (
      <View style={helpStyles.card}>
        <Content {...content} />
        <Tappable accessibilityLabel={rightIconLabel} onPress={onPressRightIcon}>
          {rightIcon}
        </Tappable>
      </View>
    );
  return (
    <Tappable onPress={onPressItem} style={helpStyles.card}>
      <Content {...content} />
      <HelpPicture name="NextChevron" size={20} />
    </Tappable>
  );
}

const Content = ({ title, description, icon, uri }: Pick<FaqListItemProps, 'title' | 'description' | 'icon' | 'uri'>) => (
  <>
    {icon && <View style={styles.icon}>{icon}</View>}
    {!!uri && <Image source={{ uri }} style={styles.picture} />}
    <View style={helpStyles.texts}>
      {!!title && <Text style={helpStyles.itemTitle}>{title}</Text>}
      {!!description && (
        <Text numberOfLines={1} style={helpStyles.description}>
          {description}
        </Text>
      )}
    </View>
  </>
);

const styles = StyleSheet.create({
  icon: { minWidth: normalScale(40), alignItems: 'center' }, // the titles stand below one another
  picture: { width: normalScale(28), height: normalScale(28), borderRadius: normalize(14) },
});
