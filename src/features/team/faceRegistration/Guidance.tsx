import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { ClosingSheet } from './ClosingSheet';

/** How a face must be seen on the picture. */
export function Guidance() {
  const translate = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const sample = translate('fendra_app.team_page.complete_face_registration.view_sample');
  return (
    <View style={styles.block}>
      <View style={styles.pictures}>
        {[icons.goggles, icons.hat, icons.mask].map((picture, index) => (
          <Image key={index} source={picture} style={styles.picture} resizeMode="contain" />
        ))}
      </View>
      <Text style={[texts.detail, styles.text]}>
        {translate('fendra_app.team_page.complete_face_registration.no_goggles_etc')}
      </Text>
      <TextButton text={sample} textStyle={styles.link} onPress={() => setIsOpen(true)} />
      <ClosingSheet isClear isOpen={isOpen} onClose={() => setIsOpen(false)} height={0.5} label={sample}>
        <Image source={icons.samplePhoto} style={styles.sample} resizeMode="contain" />
      </ClosingSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: size[12] },
  pictures: { flexDirection: 'row', gap: size[24] },
  picture: { width: size[56], height: size[56] },
  text: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  sample: { flex: 1, alignSelf: 'stretch', width: '100%' },
});
