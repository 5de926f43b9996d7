/*
 * Shows one health card, a PDF or a picture, in a bordered box two fifths of the window high. The
 * state starts at 'loading', and the viewer's callbacks move it to 'shown' or 'failed'. The
 * content is mounted while the spinner shows, since it is the mounted viewer that reports the
 * outcome. On failure a message takes its place.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useTranslate } from '@/languages';
import { PdfView } from '@/platform/pdf';
import { Loading } from '@/ui/kit/loaders/Loading';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

interface CardProps {
  address: string;
  /** A PDF; a picture otherwise. */
  isDocument: boolean;
  /** Whose card it is. */
  name: string;
}

export function Card({ address, isDocument, name }: CardProps) {
  const translate = useTranslate();
  // The hook renders again when the window changes, so the box follows a rotation: a window 800
  // high gives a box of 320.
  const { height } = useWindowDimensions();
  // Nothing sets this back to 'loading', so another address needs a fresh instance.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const onLoad = () => setState('shown');
  const onError = () => setState('failed');
  const label = `${translate('fendra_app.insurance.health_card.health_card')}, ${name}`;
  // Both kinds get the same label, callbacks and style, so the rest of the component needn't know
  // which one is mounted, except for the failure text.
  const content = isDocument ? (
    <PdfView address={address} label={label} onLoad={onLoad} onError={onError} style={styles.content} />
  ) : (
    <Image
      source={{ uri: address }}
      accessibilityLabel={label}
      onLoad={onLoad}
      onError={onError}
      resizeMode="contain"
      style={styles.content}
    />
  );
  return (
    <View style={[styles.card, { height: height * 0.4 }]}>
      {state === 'failed' ? (
        <Text role="alert" style={[texts.label, styles.failure]}>
          {translate(isDocument ? 'fendra_app.insurance.health_card.unable_to_load_pdf' : 'messages.card_picture_failed')}
        </Text>
      ) : (
        content
      )}
      {state === 'loading' && (
        <Loading style={styles.loader}>
          <ActivityIndicator size="large" color={colors.primaryBlue} />
        </Loading>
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
  loader: { position: 'absolute' },
});
