import { distinctUntilChanged } from 'rxjs';
import { hub } from 'core/hub';
import { useStream } from 'core/streams/use-stream';
import type { PermissionState } from './app-services';

/** What the device allows the program; null until it has told. */
export const usePermissions = () =>
  useStream<PermissionState | null>(() => hub.appServices.permissions$.pipe(distinctUntilChanged()), null);
