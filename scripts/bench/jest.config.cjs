const [app] = require('../../jest.config').projects;

// Benchmarks need the app's own compiler and stand-ins, which the test runner brings.
module.exports = {
  ...app,
  displayName: 'bench',
  testMatch: ['<rootDir>/scripts/bench/*.bench.ts?(x)'],
};
