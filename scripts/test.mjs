import { buildTestWeb, getTestEnvironment } from './build.mjs';
import { checkLicenses } from './licenses.mjs';
import { buildNative } from './native.mjs';
import { capture } from './process.mjs';
import { checkProjects } from './projects.mjs';

const failed = (error) => ({ passed: false, output: error.message });

/** Browser tests measure what a person sees, so they run when the other checks have left the processor to them. */
const checks = [
  [
    ['types', () => capture('tsc', ['--noEmit'])],
    ['lint', () => capture('eslint', ['.', '--max-warnings=0'])],
    ['unit and service tests', () => capture('jest', ['--ci'], { env: getTestEnvironment() })],
    ['browser build', () => buildTestWeb().then(() => ({ passed: true, output: '' }), failed)],
    ['Android and iOS bundles, licences', checkNative],
    ['Android and iOS projects', checkProjects],
  ],
  [['browser tests', checkBrowser]],
];

/** A machine that does other things at the same time may miss a moment: each test has a second try, and is named then. */
async function checkBrowser() {
  const args = ['test', '-c', 'e2e', '--retries=1', '--reporter=dot'];
  const { passed, output } = await capture('playwright', args);
  const [, retried] = /^ +\d+ flaky\n((?: {4}.+\n)+)/m.exec(output) ?? [];
  return { passed, output, remark: retried && `passed at the second try:\n${retried.trimEnd()}` };
}

/** The list of licences is read off the bundles that are there anyway. */
async function checkNative() {
  const built = await buildNative();
  return built.passed ? checkLicenses() : built;
}

export async function test() {
  const results = [];
  for (const group of checks) {
    await Promise.all(
      group.map(async ([name, check]) => {
        const begun = Date.now();
        const { passed, output, remark } = await check();
        const seconds = ((Date.now() - begun) / 1000).toFixed(1);
        console.warn(`${passed ? '✓' : '✗'} ${name} (${seconds} s)`);
        if (remark) console.warn(`  ${remark}`);
        results.push({ name, passed, output });
      }),
    );
  }
  const broken = results.filter(({ passed }) => !passed);
  for (const { name, output } of broken) console.warn(`\n──── ${name} ────\n${output.trimEnd()}`);
  console.warn(`\n${results.length - broken.length} passed, ${broken.length} failed`);
  if (broken.length) process.exitCode = 1;
}
