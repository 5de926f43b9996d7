/*
 * Puts together the profile page: who the person is, the ways to documents, official details and
 * settings, and the logout. The blocks about the person, the company and the clients read the
 * store themselves, so the page passes them nothing. useProfile does the loading: its loads steer
 * the page body, and its refresh is also handed to the logout. The documents and settings rows
 * record an event before they navigate.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { twoLineTitle } from '@/features/documents';
import { MODULES, useHelpIcon } from '@/features/help';
import { useTranslate } from '@/languages';
import { manifest } from '@/platform/config/build';
import { crashReports } from '@/platform/crashReports';
import { createEvent } from '@/services/events';
import { forceLogout } from '@/services/permissions';
import { useRight } from '@/store/selectors';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { ChevronRightGrey } from '@/ui/pictures/vector/ChevronRightGrey';
import { size } from '@/ui/theme';
import { AboutCompany } from './AboutCompany';
import { AboutMe } from './AboutMe';
import { AboutRecruiter } from './AboutRecruiter';
import { DocumentCentreCard } from './DocumentCentreCard';
import { IdentityBand } from './IdentityBand';
import { OfficialDetailsSvg } from './pictures';
import { ProfileRow } from './ProfileRow';
import { useProfile } from './useProfile';

/** Who the person is, and the ways to their documents, details and settings. */
function ProfilePage() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const help = useHelpIcon({ page: 'Profile', module: MODULES.Profile });
  // Without this right the document card is left out altogether, and with it this page's way to
  // the document centre.
  const mayListDocuments = useRight('EMPLOYEE_DOCUMENT:LIST');
  const { refresh, loads } = useProfile();

  const openDocuments = () => {
    createEvent('ZV_profile_my_documents');
    navigation.navigate('DocumentCentre');
  };
  const openSetting = () => {
    createEvent('ZV_profile_settings');
    navigation.navigate('Setting');
  };
  // While true, the logout row shows a spinner in place of its icon.
  const [isLeaving, setIsLeaving] = useState(false);
  // Keeps the logout row busy until forceLogout is done. The flag is cleared afterwards because
  // the page may still be on show, and the row would otherwise go on spinning. The refresh is
  // passed as a function, so forceLogout settles if and when it runs.
  const leave = async () => {
    setIsLeaving(true);
    await forceLogout(undefined, refresh);
    setIsLeaving(false);
  };

  // PageBody gets its loading state and both callbacks from one spread, so the names in
  // useProfile's loads have to match its props.
  return (
    <Page title={translate('fendra_app.profile.profile')} hideBackArrow {...help}>
      <PageBody {...loads}>
        <IdentityBand />
        <AboutMe />
        {mayListDocuments && (
          <DocumentCentreCard
            title={twoLineTitle(translate)}
            description={translate('fendra_app.document_center.all_your_essential_documents')}
            onDocumentCenterPress={openDocuments}
          />
        )}
        <ProfileRow
          picture={<OfficialDetailsSvg />}
          title="Official Details"
          end={<ChevronRightGrey />}
          onPress={() => navigation.navigate('OfficialDetail')}
        />
        <AboutCompany />
        <AboutRecruiter />
        <ProfileRow
          picture={<Image source={icons.iconSetting} style={styles.picture} />}
          title={translate('fendra_app.profile.setting')}
          onPress={openSetting}
        />
        <ProfileRow
          picture={<Image source={icons.logout} style={styles.picture} />}
          title={translate('fendra_app.profile.logout')}
          end={<Image source={icons.logoutBlack} style={styles.picture} />}
          isBusy={isLeaving}
          onPress={leave}
        />
        <Text style={[texts.detail, styles.version]}>
          {translate('fendra_app.profile.app_version')} {manifest.version}
        </Text>
      </PageBody>
    </Page>
  );
}

/**
 * The wrapped component is the one exported, so whoever renders the page gets it with the
 * profiling under this name.
 */
export const Profile = crashReports.profile('Profile', ProfilePage);

const styles = StyleSheet.create({
  picture: { width: size[24], height: size[24], resizeMode: 'contain' },
  version: { padding: size[24], textAlign: 'center' },
});
