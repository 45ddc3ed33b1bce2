/*
 * Lists the switches for features and reads or flips each through its own key in the device
 * storage. Turning a flag off removes its key, so a missing key and a flag turned off are the same
 * state. Nothing is cached here: isSet reads the storage at each call.
 */
import { deviceStorage } from 'core/browser/device-storage';

export interface FeatureFlag {
  title: string;
  description: string;
  /** The flag is set while this key holds "true". */
  localStorageKey: string;
}

/**
 * `satisfies` checks each entry yet keeps the exact names, so a misspelt `flags.UPSELL` doesn't
 * compile. Keys must differ, or two flags would flip together; changing a key loses the state
 * stored under the old one.
 */
const flags = {
  NEW_ANALYTICS: {
    title: 'Enables the new analytics',
    description: 'Enables the in-development analytical events',
    localStorageKey: 'new_analytics',
  },
  LOCALS_PRODUCT_PAGE: {
    title: 'Display locals slider on mobile product page',
    description: 'Turn on the AB test for mobile produt page with local hosts slider',
    localStorageKey: 'localsonproduct',
  },
  HOST_PAYOUT_METHODS: {
    title: 'Host payout methods',
    description: 'Turn on the new host payout methods',
    localStorageKey: 'host_payout_methods',
  },
  UPSELL: {
    title: 'Upsell stuff',
    description: 'Turn on to see the upsell for specific experiences',
    localStorageKey: 'upsell',
  },
  NEW_CATEGORIES_LEARNING_CENTER: {
    title: 'New Categories Learning center',
    description: 'Turn on to see all categories for the learning center that will be added in the near future',
    localStorageKey: 'new_categories_learning_center',
  },
  TRAVEL_SAFELY: {
    title: 'New travel safely',
    description: 'Turn on to see new travel safely pages',
    localStorageKey: 'travel_safely',
  },
  HOST_PROFILE: {
    title: 'Host profile features',
    description: 'Turn on to see host profile features',
    localStorageKey: 'host_profile',
  },
  EXPERIENCE_MANAGEMENT: {
    title: 'Experience management features',
    description: 'Turn on to see experience management features',
    localStorageKey: 'exp_management',
  },
  LEARNING_CENTER_COURSES: {
    title: 'Learning center courses features',
    description: 'Turn on Learning center courses',
    localStorageKey: 'learning_center_courses',
  },
} satisfies Record<string, FeatureFlag>;

/** Features on trial, turned on for one browser or one installation. Without storage all of them are off. */
export const FeatureFlags = {
  flags,
  flagList: Object.values(flags) as readonly FeatureFlag[],

  // The comparison is exact: 'TRUE' or '1' counts as off.
  isSet: ({ localStorageKey }: FeatureFlag) => deviceStorage.read(localStorageKey) === 'true',

  // Must be called on FeatureFlags, because it reaches isSet through `this`. A key that holds
  // 'TRUE' counts as off, so the first toggle overwrites it with 'true' and the second removes it.
  toggleFlag(flag: FeatureFlag) {
    if (this.isSet(flag)) deviceStorage.remove(flag.localStorageKey);
    else deviceStorage.write(flag.localStorageKey, 'true');
  },
};
