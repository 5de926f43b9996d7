import { dial } from '@/services/dial';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { icons } from '@/ui/pictures';

/** Calls a team member. */
export const DialButton = ({ contactNumber }: { contactNumber: string }) => (
  <PictureButton picture={icons.dialIcon} label={contactNumber} pictureSize={32} onPress={() => dial(contactNumber)} />
);
