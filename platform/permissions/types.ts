export const PermissionType = {Location: 'location', Tracking: 'tracking'} as const
export type PermissionType = (typeof PermissionType)[keyof typeof PermissionType]

export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'undetermined'

/** The device's answer for every permission behind a kind; none when the kind has none here. */
export interface DevicePermissions {
  check(type: PermissionType): Promise<PermissionStatus[]>
  request(type: PermissionType): Promise<PermissionStatus[]>
  /** The app's page in the device's settings. A browser has none that a page could open. */
  openSettings?: () => Promise<void>
}
