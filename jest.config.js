// The school and its phones live there.
process.env.TZ = 'Asia/Shanghai';

const transformed = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  '@ant-design',
  '@bang88',
  '@tabler',
  'mobx',
  'mobx-react',
  'mobx-react-lite',
  '@noble',
  'nanoid',
  'axios',
  'cookie',
  'content-disposition',
  'echarts',
];

const transformIgnorePatterns = [`/node_modules/(?!(${transformed.join('|')}))`];

const aliases = {
  '^@velku/im$': '<rootDir>/app/im',
  'native/openDatabase$': '<rootDir>/scripts/databaseInMemory.ts',
};

/** Jest lists every file below these folders. Without them it would list the packages, too, which takes longest. */
const roots = ['<rootDir>/app', '<rootDir>/sandbox', '<rootDir>/scripts'];

/** Tests of what only phones run: once as Android, once as iOS; `.android.test` as Android alone. */
const phones = ['android', 'ios'].map((platform) => ({
  displayName: platform,
  roots,
  preset: `jest-expo/${platform}`,
  testMatch: ['phone', platform].map((kind) => `<rootDir>/app/**/*.${kind}.test.{ts,tsx}`),
  testEnvironment: '<rootDir>/scripts/phone/environment.js',
  setupFiles: ['<rootDir>/scripts/phone/jest.setup.ts'],
  moduleNameMapper: aliases,
  transformIgnorePatterns,
}));

const browser = {
  displayName: 'browser',
  roots,
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{app,sandbox}/**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['\\.(phone|android)\\.test\\.'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest.setup.ts'],
  moduleNameMapper: { ...aliases, '^react-native$': 'react-native-web' },
  transformIgnorePatterns,
};

module.exports = { projects: [browser, ...phones], testSequencer: '<rootDir>/scripts/longestFirst.js' };
