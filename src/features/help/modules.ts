/** The parts of the app that have help answers of their own. */
export const MODULES = {
  Login: 'Login',
  Profile: 'Profile',
  Attendance: 'Attendance',
  Leaves: 'Leaves',
  Troubleshoot: 'Troubleshoot',
} as const;
