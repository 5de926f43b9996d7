/*
 * Props that join one leaver's record with resignation rules and load state.
 */
import type { LoadProps } from '@/ui/kit/page/loads';
import type { Leaver, ResignationConfig } from '../types';

export interface RequestProps {
  record: Leaver;
  rules: ResignationConfig;
  loads: LoadProps;
}
