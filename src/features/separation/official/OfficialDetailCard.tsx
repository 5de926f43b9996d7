import { Fragment } from 'react';
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import { officialStyles } from '../shared/officialStyles';
import type { CardRow } from './cardRows';

interface OfficialDetailCardProps {
  title?: string;
  items?: readonly CardRow[];
  icon: ImageSourcePropType;
}

export const OfficialDetailCard = ({ title = '', items = [], icon }: OfficialDetailCardProps) => (
  <View style={[officialStyles.card, styles.card]}>
    <View style={styles.titleRow}>
      <Image source={icon} style={styles.icon} resizeMode="contain" />
      <Text accessibilityRole="header" style={[texts.heading, styles.text]}>
        {title}
      </Text>
    </View>
    {items.map(({ index, heading, description }, position) => (
      <Fragment key={index}>
        {position > 0 && <View style={officialStyles.divider} />}
        <View>
          {!!heading && <Text style={texts.small}>{heading}</Text>}
          {[description].flat().map((text, line) => (
            <Text key={line} numberOfLines={2} style={[texts.label, styles.description]}>
              {text}
            </Text>
          ))}
        </View>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: size[12], padding: size[16] },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  icon: { width: size[24], height: size[24] },
  text: { flex: 1 },
  description: { textTransform: 'capitalize' },
});
