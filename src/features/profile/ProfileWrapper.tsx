import { HomePWA } from '@/features/webHome';
import { config } from '@/platform/config';
import { useAppSelector } from '@/store';
import { selectMayUseWebHome } from '@/store/selectors';
import { Profile } from './Profile';

/** The firm's web profile for those who have its web app, else the app's own. */
const ProfileWrapper = () =>
  useAppSelector(selectMayUseWebHome) ? <HomePWA uri={config.HOMEPAGE_PWA_PROFILE_ENDPOINT} /> : <Profile />;

export default ProfileWrapper;
