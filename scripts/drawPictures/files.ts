/** Pictures whose file is not named after them; the rest lie at `BackArrow/backArrow.png`. */
const ownPaths: Record<string, string> = {
  downloadPdfIcon: 'DownloadPdf/downloadPdf.png',
  itComputation: 'ITComputation/ITComputation.png',
  maternityBenifits: 'MaternityBenefits/maternityBenefits.png',
  ambulanceBenifits: 'AmbulanceBenefits/ambulanceBenefits.png',
  ayushTreatmentBenifits: 'AyushTreatmentBenefits/ayushTreatmentBenefits.png',
  icuLimitsBenifits: 'ICULimitsBenefits/icuLimitsBenefits.png',
  generalError: 'GenralError/generalError.png',
  triangleUpArrowBlue: 'TrinagleUpArrowBlue/trinagleUpArrowBlue.png',
  profileRoleGey: 'ProfileRoleGrey/profileRoleGey.png',
  upload: 'Upload/Upload.png',
  crossWhiteFilled: 'crossWhiteFilled/crossWhiteFilled.png',
  crossWhiteBlackFilled: 'CrossWhiteFilledBlack/crossWhiteFilledBlack.png',
  iconArabic: 'iconArabic/iconArabic.png',
  pdfIconGrey: 'PdfIcon/icon_grey_pdf.png',
  errorNotificationIcon: 'Notification/error_notification_icon.png',
  icon_tavrel: 'Notification/icon_tavrel.png',
  icon_payroll: 'Notification/icon_payroll.png',
  icon_offers: 'Notification/icon_offers.png',
  icon_document: 'Notification/icon_document.png',
  icon_help: 'Notification/icon_help.png',
  chevronRightThickBlack: 'ChevronThickBlack/ChevronRightThickBlack.png',
  img_transition_background: 'TavrelRevamp/img_transition_background.png',
  icon_holiday_cal: 'holiday/icon_holiday_cal.png',
};

/**
 * Finds where a picture lies. A name in ownPaths takes that path; otherwise the folder is the name
 * with its first letter raised, so backArrow gives BackArrow/backArrow.png. That is why iconArabic
 * needs an entry: its folder begins with a small letter. The rule for upload would give
 * Upload/upload.png, a different file where the file system tells capitals apart. An empty name
 * throws, as it has no first letter.
 */
export const fileOf = (name: string) => ownPaths[name] ?? `${name[0].toUpperCase()}${name.slice(1)}/${name}.png`;
