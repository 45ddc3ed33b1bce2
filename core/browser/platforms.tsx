import { memo, type ComponentType } from 'react';
import { platformTests } from 'platform/device';

/** The pre-render for search engines, the web build, the app build. */
export type PlatformTag = 'server' | 'marzel' | 'app';
export const PLATFORM_TAGS: readonly PlatformTag[] = ['server', 'marzel', 'app'];

const isOn = (tags: readonly PlatformTag[]) =>
  (!!window.isPreRender && tags.includes('server')) || tags.includes(platformTests.isWebBuild() ? 'marzel' : 'app');

/** Draws a view only where one of the tags holds. */
export const IncludeOnPlatforms =
  (tags: readonly PlatformTag[]) =>
  <Props extends object>(View: ComponentType<Props>) => {
    const Included = (props: Props) => (isOn(tags) ? <View {...props} /> : null);
    Included.displayName = `IncludeOnPlatforms(${View.displayName ?? View.name})`;
    return Included;
  };

/** Draws a view everywhere but where one of the tags holds. */
export const ExcludeOnPlatforms =
  (tags: readonly PlatformTag[]) =>
  <Props extends object>(View: ComponentType<Props>) => {
    const Remaining = (props: Props) => (isOn(tags) ? null : <View {...props} />);
    Remaining.displayName = `ExcludeOnPlatforms(${View.displayName ?? View.name})`;
    return memo(Remaining);
  };
