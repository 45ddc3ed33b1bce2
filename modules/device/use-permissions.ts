import { useEffect, useState } from 'react';
import { distinctUntilChanged } from 'rxjs';
import { hub } from 'core/hub';
import type { PermissionState } from './app-services';

/** What the device allows the program; null until it has told. */
export function usePermissions() {
  const [permissions, setPermissions] = useState<PermissionState | null>(null);
  useEffect(() => {
    const subscription = hub.appServices.permissions$.pipe(distinctUntilChanged()).subscribe(setPermissions);
    return () => subscription.unsubscribe();
  }, []);
  return permissions;
}
