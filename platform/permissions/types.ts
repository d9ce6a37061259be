export const PermissionType = {Location: 'location', Notifications: 'notifications', Tracking: 'tracking'} as const
export type PermissionType = (typeof PermissionType)[keyof typeof PermissionType]

export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'undetermined'

export interface Permission {
  check(): Promise<PermissionStatus>
  request(): Promise<PermissionStatus>
}

/** Those that the device knows. */
export type DevicePermissions = Partial<Record<PermissionType, Permission>>
