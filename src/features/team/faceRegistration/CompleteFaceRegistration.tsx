import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { useEmpFaceRegImage } from '@/services/pictures';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Loading } from '@/ui/kit/loaders/Loading';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { ActionArea } from './ActionArea';
import { Guidance } from './Guidance';
import { useFaceRegistration } from './useFaceRegistration';

/** Registers the face by which attendance is marked: one's own, or a team member's. */
export default function CompleteFaceRegistration() {
  const translate = useTranslate();
  const face = useFaceRegistration();
  const picture = useEmpFaceRegImage(face.facePath, icons.facePlaceholder);
  return (
    <Page
      header={
        <TeamHeader isBack name={translate('fendra_app.team_page.complete_face_registration.complete_face_registration')} />
      }
    >
      <PageBody isLoading={false} error={face.failure} onLoad={face.refresh} onRefresh={face.refresh} contentStyle={styles.content}>
        <Image source={picture} resizeMode={picture === icons.facePlaceholder ? 'contain' : 'cover'} style={styles.picture} />
        {face.isKnown && <ActionArea {...face} />}
        {face.isKnown && face.isEnabled && <Guidance />}
      </PageBody>
      {face.isLoading && (
        <Loading style={styles.cover}>
          <ActivityIndicator size="large" color={colors.primaryBlue} />
        </Loading>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: size[24], padding: size[16] },
  picture: { width: size[312], maxWidth: '100%', height: size[242], borderRadius: size[16] },
  // Below the header: the way back stays open.
  cover: { ...StyleSheet.absoluteFill, top: size[60], alignItems: 'center', justifyContent: 'center' },
});
