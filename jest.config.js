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
];

module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{app,sandbox}/**/*.test.{ts,tsx}'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest.setup.ts'],
  moduleNameMapper: {
    '^@velku/im$': '<rootDir>/app/im',
    '^react-native$': 'react-native-web',
    'native/openDatabase$': '<rootDir>/scripts/databaseInMemory.ts',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')}))`],
};
