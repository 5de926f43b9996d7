/*
 * Shows what is on record about the employee as a stack of cards, followed by the state of a
 * resignation. useProfileData supplies the data and the reloads, and cards whose data is absent
 * are left out, so the page can grow after its first showing. A route parameter asks to scroll to
 * the end, where the resignation stands. The profile picture opens in a sheet over the page.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { files } from '@/platform/files';
import { useParams } from '@/services/navigation';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { COMPANY_CARD, MANAGER_DATA, ROLE_DATA, SITE_DATA } from './cardRows';
import { OfficialDetailCard } from './OfficialDetailCard';
import { OfficialDetailLoader } from './OfficialDetailLoader';
import { ProfileDetailCard } from './ProfileDetailCard';
import { ProfilePhoto } from './ProfilePhoto';
import { ResignSection } from './ResignSection';
import { useProfileData } from './useProfileData';

/**
 * Milliseconds between a change of the content and the scroll, which leave the new cards time to
 * be laid out; scrollToEnd goes to the end as it is at that moment.
 */
const scrollDelay = 1000;

/** Scrolls to the end once the page has loaded, and again when a later card has moved the end. */
function useScrollToEnd(isWanted: boolean, ...changes: unknown[]) {
  const page = useRef<ScrollView>(null);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => page.current?.scrollToEnd({ animated: true }), scrollDelay);
    // Drops the waiting scroll when a change starts a new one. If the page is loaded at 0 ms and
    // the supervisor arrives at 400 ms, it scrolls once, at 1,400 ms. It also stops the timer when
    // the page is closed.
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- each change moves the end
  }, [isWanted, ...changes]);
  return page;
}

/** What the organisation holds of the employee, and the way to a resignation. */
export default function OfficialDetailPage() {
  const { scrollToBottom = false } = useParams<'OfficialDetail'>();
  const { userData, record, profilePic, supervisor, rolesAndSites, resignation, ...data } = useProfileData();
  // Without a picture the header shows the placeholder and can't be pressed, so the sheet doesn't
  // open empty.
  const picture = files.usePictureSource(profilePic);
  const [isDisplayImage, setDisplayImage] = useState(false);
  // The supervisor is passed as a change because that card appears above the resignation and
  // pushes the end down. Another card that may arrive late would have to be added here.
  const page = useScrollToEnd(scrollToBottom && !data.isLoading, supervisor);
  const closePhoto = () => setDisplayImage(false);
  // Without a uuid there is no record to show, so `error` takes the failure, or `true` when none
  // is known. With a record `error` is false, and a failed reload goes to `refreshError` beside
  // the cards that are already there. Both the close button in the photo and a press outside it
  // lead to closePhoto.
  return (
    <Page header={<TeamHeader isBack name="My Official Details" headerContainerStyle={styles.header} />}>
      <PageBody
        ref={page}
        isLoading={data.isLoading}
        error={!record.uuid && (data.failure || true)}
        refreshError={data.failure}
        onLoad={data.load}
        placeholder={<OfficialDetailLoader />}
        contentStyle={styles.cards}
        header={
          <ProfileDetailCard
            firstName={userData.firstName}
            lastName={userData.lastName}
            profileDesignation={rolesAndSites?.defaultRole?.name}
            source={picture ?? icons.userPlaceholder}
            disabled={!picture}
            onImageClick={() => setDisplayImage(true)}
            customStyles={styles.profile}
          />
        }
      >
        <OfficialDetailCard title="My Client details" icon={icons.company} items={COMPANY_CARD(record)} />
        {supervisor?._id && (
          <OfficialDetailCard title="My Client SPOC details" icon={icons.recruiter} items={MANAGER_DATA(supervisor)} />
        )}
        {rolesAndSites && (
          <>
            <OfficialDetailCard title="My Site Details" icon={icons.locationBlackOutline} items={SITE_DATA(rolesAndSites)} />
            <OfficialDetailCard title="My Role Details" icon={icons.bagBlackOutline} items={ROLE_DATA(rolesAndSites)} />
          </>
        )}
        {resignation && <ResignSection {...resignation} onWithdrawRequest={data.withdraw} onReload={data.reloadRecord} />}
      </PageBody>
      <BottomSlider
        isOpen={isDisplayImage}
        isPotrait
        hasOwnScroll
        sliderHeight={1}
        onClose={closePhoto}
        outerPress={closePhoto}
        sliderStyles={styles.photo}
      >
        {picture && <ProfilePhoto imageURL={picture} onClose={closePhoto} />}
      </BottomSlider>
    </Page>
  );
}

/**
 * `photo` clears the padding, the rounded corners and the ground of the sheet, so that
 * ProfilePhoto can fill it edge to edge with its own dark layer.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: colors.skyBlueFaded },
  profile: { margin: size[16] },
  cards: { gap: size[16], paddingHorizontal: size[16], paddingBottom: size[48] },
  photo: { padding: 0, paddingBottom: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0, backgroundColor: 'transparent' },
});
