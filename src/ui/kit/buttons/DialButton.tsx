/*
 * Dials a number when its picture is pressed. Picture and role may be replaced, but label, size
 * and press are set after the spread and stay fixed.
 */
import type { ComponentProps } from 'react';
import { dial } from '@/services/dial';
import { icons } from '@/ui/pictures';
import { PictureButton } from './PictureButton';

interface DialButtonProps extends Partial<Pick<ComponentProps<typeof PictureButton>, 'picture' | 'accessibilityRole'>> {
  contactNumber: string;
}

/** Calls somebody. */
export const DialButton = ({ contactNumber, picture = icons.dialIcon, ...button }: DialButtonProps) => (
  <PictureButton {...button} picture={picture} label={contactNumber} pictureSize={32} onPress={() => dial(contactNumber)} />
);
