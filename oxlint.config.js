/** The areas of `modules/` in their order: each may use those before it, and none after it. */
const AREAS = [
  ['icons', 'ui', 'page'],
  ['currency', 'places', 'favorites', 'auth', 'device', 'conversations', 'maps', 'search'],
  ['profile', 'agenda', 'finance'],
  ['experience', 'booking', 'discovery', 'homescreen', 'campaigns', 'content', 'online', 'locals', 'offer', 'inbox'],
  ['learning', 'listings', 'host-home', 'recruitment'],
  ['shell'],
].flat();

/**
 * Catches a path that climbs two folders or more: "../size-class" passes, "../../core/hub"
 * doesn't. It stands in the general rules and again in each wall, since a wall's patterns replace
 * the general ones instead of adding to them.
 */
const NO_WAY_UP = {
  group: ['../../**'],
  message: 'Further away than the folder above: import by its full path, such as core/http/api-client.',
};
/**
 * Matches a sandbox folder at any depth of the path. The walls of tests and examples in modules go
 * without it, so those files may import from the sandbox.
 */
const NO_SANDBOX = { group: ['**/sandbox/**'], message: "The program doesn't know its sandbox." };

/** Imports that the files of a place may not have. The last rule that fits a file counts alone. */
const wall = (files, ...patterns) => ({
  files,
  rules: { 'no-restricted-imports': ['error', { patterns: [NO_WAY_UP, ...patterns] }] },
});

/**
 * Part of the wall of each area, shell included, so that even the rest of shell can't import these
 * files. The later wall for modules/shell/start leaves it out, which lets them import each other.
 */
const START = {
  group: ['modules/shell/start/**'],
  message: 'The composition root, the root view and the route table are imported by nobody: read core/hub.',
};
/**
 * Makes one wall per area. As the rows were flattened, the order counts within a row too: "ui" may
 * import "icons", but not "page", which follows it in the same row. Moving a name in the list
 * therefore changes what it may import and who may import it.
 */
const order = AREAS.map((area, place) => {
  // What comes after an area is closed to it. For "host-home" that leaves "recruitment" and
  // "shell", two patterns.
  const above = AREAS.slice(place + 1).map((later) => `modules/${later}/**`);
  const message = `${area} stands below these areas: see the order in oxlint.config.js.`;
  // The last area, "shell", has nothing above it, so its wall goes without this group and keeps
  // the other patterns.
  return wall([`modules/${area}/**`], NO_SANDBOX, START, ...(above.length > 0 ? [{ group: above, message }] : []));
});

/**
 * The order of the overrides matters, because the last wall that fits a file replaces those before
 * it. A test in modules/ui fits the wall of its area and then the one for tests, and keeps only
 * the ban on climbing paths. Put before the areas, the walls for shell/start and for tests would
 * have no effect.
 */
export default {
  plugins: ['typescript', 'unicorn', 'oxc', 'import', 'react', 'jsx-a11y', 'vitest'],
  categories: { correctness: 'error' },
  ignorePatterns: ['dist', 'node_modules'],
  rules: {
    'typescript/no-explicit-any': 'error',
    'import/no-cycle': 'error',
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'jsx-a11y/prefer-tag-over-role': 'off',
    'vitest/require-mock-type-parameters': 'off',
    eqeqeq: ['error', 'smart'],
    'no-restricted-globals': [
      'error',
      ['localStorage', 'sessionStorage'].map((name) => ({
        name,
        message: 'It may be closed or full: use core/browser/device-storage.',
      })),
    ],
    'no-restricted-properties': [
      'error',
      {
        object: 'URL',
        property: 'canParse',
        message: "The oldest browsers that the build is made for don't know it: use core/http/parse-url.",
      },
    ],
    'no-restricted-imports': ['error', { patterns: [NO_WAY_UP] }],
  },
  overrides: [
    { files: ['sandbox/**'], rules: { 'no-restricted-properties': 'off' } },
    {
      files: [
        'core/browser/device-storage.ts',
        'core/analytics/vostrel-client.ts',
        '**/*.test.{ts,tsx}',
        'journeys/**',
        'sandbox/**',
      ],
      rules: { 'no-restricted-globals': 'off' },
    },
    wall(
      ['platform/**'],
      {
        group: ['**/modules/**', '**/sandbox/**', '**/resources/**'],
        message: 'A door to the outside knows neither screens nor the sandbox.',
      },
      {
        group: ['core/**', '!core/settings', '!core/settings/**'],
        message: 'Of core, a door to the outside reads the settings only.',
      },
    ),
    wall(['core/**'], NO_SANDBOX, {
      group: ['**/modules/**'],
      message: 'Core stands below the modules: take what you need from core/hub, or have it passed in.',
    }),
    ...order,
    wall(['modules/shell/start/**'], NO_SANDBOX),
    wall(['modules/**/*.{test,examples}.{ts,tsx}']),
    wall(['sandbox/**'], {
      group: ['core/**', '!core/records/**', '!core/text/**', 'modules/**', 'platform/**'],
      message: 'The sandbox is the outside: it shares the records and the rules of texts with the program, nothing else.',
    }),
  ],
};
