import { needUpdate } from './needUpdate';

it.each([
  ['1.0.6', '1.0.7', true],
  ['1.0.7', '1.0.7', false],
  ['1.0.10', '1.0.7', false],
  ['1.1', '1.0.7', false],
  ['1.0', '1.0.7', true],
  ['1.0.7', '1.0', false],
  ['0.9.9', '1.0', true],
  ['', '1.0.7', false],
])('%s is older than %s: %s', (currentVersion, latestVersion, expected) => {
  expect(needUpdate({ currentVersion, latestVersion })).toBe(expected);
});
