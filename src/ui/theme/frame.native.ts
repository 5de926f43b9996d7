/*
 * Takes the whole window as the frame, with its height unbounded for scaling.
 */
import { Dimensions } from 'react-native';
import type { Frame } from './frame.types';

const { width, height } = Dimensions.get('window');

export const frame: Frame = { width, height, scaleHeight: height };
