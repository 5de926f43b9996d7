import { useState } from 'react';
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useTranslate } from '@/languages';
import { PdfView } from '@/platform/pdf';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

interface CardProps {
  address: string;
  /** Else a picture. */
  isDocument: boolean;
  /** Whose card it is. */
  name: string;
}

export function Card({ address, isDocument, name }: CardProps) {
  const translate = useTranslate();
  const { height } = useWindowDimensions();
  const [hasFailed, setHasFailed] = useState(false);
  const onError = () => setHasFailed(true);
  const label = `${translate('fendra_app.insurance.health_card.health_card')}, ${name}`;
  return (
    <View style={[styles.card, { height: height * 0.4 }]}>
      {hasFailed ? (
        <Text role="alert" style={[texts.label, styles.failure]}>
          {translate(isDocument ? 'fendra_app.insurance.health_card.unable_to_load_pdf' : 'messages.card_picture_failed')}
        </Text>
      ) : isDocument ? (
        <PdfView address={address} label={label} onError={onError} style={styles.content} />
      ) : (
        <Image source={{ uri: address }} accessibilityLabel={label} onError={onError} resizeMode="contain" style={styles.content} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: size[16],
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: size[8],
  },
  failure: { padding: size[16], textAlign: 'center' },
  content: { width: '100%', height: '100%' },
});
