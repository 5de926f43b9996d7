/*
 * Draws a titled card with rows of a small heading and one or more texts. The rows come ready-made
 * from the caller; the card adds the dividers and the limits on length.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { Heading } from '@/ui/kit/page/Heading';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import { officialStyles } from '../shared/officialStyles';
import type { CardRow } from './cardRows';

interface OfficialDetailCardProps {
  title?: string;
  items?: readonly CardRow[];
  icon: ImageSourcePropType;
}

/**
 * A description may be one text or a list: wrapping and flattening turns both into a list, and
 * each text gets up to two lines. The divider depends on the position and not on `index`, which is
 * just the key, so three rows have two dividers whatever their indexes are.
 */
export const OfficialDetailCard = ({ title = '', items = [], icon }: OfficialDetailCardProps) => (
  <View style={[officialStyles.card, styles.card]}>
    <Heading picture={icon} title={title} />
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

/**
 * Capitalises the words on screen and leaves the data as it is.
 */
const styles = StyleSheet.create({
  card: { gap: size[12], padding: size[16] },
  description: { textTransform: 'capitalize' },
});
