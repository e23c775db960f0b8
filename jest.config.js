/**
 * Plain modules run in Node without a renderer, components as on iOS and as in the browser. What the device decides
 * has tests of its own: `.phone.test.ts` run as on iOS and as on Android, `.web.test.ts` as in the browser.
 */
const transformIgnorePatterns = [
  '/node_modules/(?!(?:.pnpm/)?((?:@react-native|react-native|react-redux|expo|@expo|@sentry/react-native|@segment|es-toolkit|date-fns|@date-fns)))',
];
const shared = {
  transformIgnorePatterns,
  moduleNameMapper: {'^#/(.*)$': '<rootDir>/src/$1'},
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/'],
  clearMocks: true,
};
const onPlatform = (platform, tests) => ({
  ...shared,
  preset: `jest-expo/${platform}`,
  displayName: platform,
  testMatch: tests.map(ending => `<rootDir>/src/**/*${ending}`),
  setupFilesAfterEnv: ['<rootDir>/scripts/test/setup.ts'],
});
const plain = {
  ...shared,
  preset: 'jest-expo/node',
  testMatch: ['<rootDir>/{src,testServer,scripts}/**/*.test.ts'],
  testPathIgnorePatterns: [...shared.testPathIgnorePatterns, '\\.(tz|phone|web)\\.test\\.ts$'],
  setupFilesAfterEnv: ['<rootDir>/scripts/test/setup.ts', '<rootDir>/scripts/test/setupPlain.ts'],
};
/** The date rules depend on the device's time zone, which Node reads once at its start. */
const inThisTimeZone = {
  ...plain,
  displayName: process.env.TZ ?? 'time zone',
  testMatch: ['<rootDir>/src/**/*.tz.test.ts'],
  testPathIgnorePatterns: shared.testPathIgnorePatterns,
};

module.exports = {
  // A busy machine takes its time, most of all to compile what the first test of a file loads.
  testTimeout: 30_000,
  projects: process.env.DATE_RULES
    ? [inThisTimeZone]
    : [
        {...plain, displayName: 'plain'},
        onPlatform('ios', ['.test.tsx', '.phone.test.ts']),
        onPlatform('android', ['.phone.test.ts']),
        onPlatform('web', ['.test.tsx', '.web.test.ts']),
      ],
};
