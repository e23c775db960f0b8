/** Plain modules run in Node without a renderer; components run as on iOS and as in the browser. */
const transformIgnorePatterns = [
  '/node_modules/(?!(?:.pnpm/)?((?:@react-native|react-native|react-redux|expo|@expo|@sentry/react-native|@segment|es-toolkit|date-fns|@date-fns|styled-components)))',
];
const shared = {
  transformIgnorePatterns,
  moduleNameMapper: {'^#/(.*)$': '<rootDir>/src/$1'},
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/'],
  clearMocks: true,
};
const componentTests = platform => ({
  ...shared,
  preset: `jest-expo/${platform}`,
  displayName: platform,
  testMatch: ['<rootDir>/src/**/*.test.tsx', `<rootDir>/src/**/*.${platform}.test.ts`],
  setupFilesAfterEnv: ['<rootDir>/scripts/test/setup.ts'],
});
const plain = {
  ...shared,
  preset: 'jest-expo/node',
  testMatch: ['<rootDir>/{src,testServer,scripts}/**/*.test.ts'],
  testPathIgnorePatterns: [...shared.testPathIgnorePatterns, '\\.(tz|ios|web)\\.test\\.ts$'],
  setupFilesAfterEnv: ['<rootDir>/scripts/test/setup.ts'],
};
/** The date rules depend on the device's time zone, which Node reads once at its start. */
const inThisTimeZone = {
  ...plain,
  displayName: process.env.TZ ?? 'time zone',
  testMatch: ['<rootDir>/src/**/*.tz.test.ts'],
  testPathIgnorePatterns: shared.testPathIgnorePatterns,
};

module.exports = {
  projects: process.env.DATE_RULES
    ? [inThisTimeZone]
    : [{...plain, displayName: 'plain'}, componentTests('ios'), componentTests('web')],
};
