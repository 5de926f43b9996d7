// The time zone of the demo organisation.
process.env.TZ = 'Asia/Kolkata';

module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/sandbox/**/*.test.ts'],
  // Its React Native entry is an ES module, which Node can't require.
  moduleNameMapper: { '^react-redux$': require.resolve('react-redux') },
  testTimeout: 180_000, // for what never comes: a busy machine compiles for long before a first test
  setupFiles: ['<rootDir>/scripts/jestSetup.js'],
};
