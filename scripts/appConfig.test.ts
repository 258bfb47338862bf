import { execFileSync } from 'node:child_process';

/** Runs outside Jest, whose tests have an environment of their own. */
const script = `
  const { getConfig } = require('expo/config');
  getConfig('.');
  process.env.API_BASE_URL = 'https://api.example';
  process.stdout.write(getConfig('.').exp.extra.API_BASE_URL);
`;

it('names the servers of `.env`, which Expo reads only after it has asked for the configuration', () => {
  expect(execFileSync(process.execPath, ['-e', script], { encoding: 'utf8' })).toMatch(/https:\/\/api\.example$/);
});
