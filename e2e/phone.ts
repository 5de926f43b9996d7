/** A cheap phone's browser at the sites of the demo organisation. */
export const phone = {
  viewport: { width: 360, height: 740 },
  hasTouch: true,
  isMobile: true,
  locale: 'en-IN',
  timezoneId: 'Asia/Kolkata',
  geolocation: { latitude: 12.97, longitude: 77.59 },
  permissions: ['geolocation', 'camera', 'notifications'],
};
