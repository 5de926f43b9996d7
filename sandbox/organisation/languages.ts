/** All that the app speaks, each by the name that it has for itself. */
export const languages = [
  { value: 'en_IN', label: 'English(India)' },
  { value: 'hi_IN', label: 'हिन्दी' },
  { value: 'bn_IN', label: 'বাংলা' },
  { value: 'mr', label: 'मराठी' },
  { value: 'te_IN', label: 'తెలుగు' },
  { value: 'ta_IN', label: 'தமிழ்' },
  { value: 'kn_IN', label: 'ಕನ್ನಡ' },
  { value: 'id_ID', label: 'Bahasa Indonesia' },
  { value: 'ms_MY', label: 'Bahasa Melayu' },
  { value: 'ar_AE', label: 'العربية' },
  { value: 'zh_Hans_CN', label: '简体中文' },
  { value: 'zh_Hant_TW', label: '繁體中文' },
];
