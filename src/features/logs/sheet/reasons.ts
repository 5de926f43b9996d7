import type { Translate, TranslationKey } from '@/languages';

/** Every reason for a correction as it is sent, with its label; one is the same in every language. */
const labels: Record<string, TranslationKey | undefined> = {
  'network issue': 'fendra_app.attendance_logs.network_issue',
  'medical emergency': 'fendra_app.attendance_logs.medical_emergency',
  'device not working': 'fendra_app.attendance_logs.device_not_working',
  'missed out punch': 'fendra_app.attendance_logs.missed_out_punch',
  'missed in and out punch': 'fendra_app.attendance_logs.missed_in_and_out_punch',
  'late employee registration': 'fendra_app.attendance_logs.late_employee_registration',
  'early out': 'fendra_app.attendance_logs.early_out',
  'non-production day': 'fendra_app.attendance_logs.non_production_day',
  'On-duty': undefined,
  Others: 'fendra_app.attendance_logs.others',
};

export const reasonsForRegularisation = Object.keys(labels);

/** The only reason that takes a comment. */
export const others = 'Others';
/** The service's word for it. */
const sentOthers = 'others';

export const reasonLabel = (reason: string, translate: Translate) => {
  const key = labels[reason === sentOthers ? others : reason];
  return key ? translate(key) : reason;
};

/** A stored reason as the form has it: an unknown one is "Others" with its own words. */
export function readReason(reason = '', othersRemark = '', standIn = '') {
  if (!reason || reasonsForRegularisation.includes(reason)) return { selectedReason: reason || standIn, message: '' };
  return { selectedReason: others, message: othersRemark || reason };
}

export const writeReason = (selectedReason: string, message: string) =>
  selectedReason === others
    ? { regularisationReason: sentOthers, othersRemark: message }
    : { regularisationReason: selectedReason, othersRemark: '' };
