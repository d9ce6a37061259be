import {devicePermissions} from './devicePermissions'
import type {PermissionStatus, PermissionType} from './types'

export {PermissionType} from './types'

/** Where the user can change their mind; absent in browsers. */
export const {openSettings} = devicePermissions

/** Whether the app may; never fails. */
export async function hasPermission(type: PermissionType): Promise<boolean> {
  return isAllowed(devicePermissions.check(type))
}

/** Asks the user where that is still open. */
export async function requestPermission(type: PermissionType): Promise<boolean> {
  return isAllowed(devicePermissions.request(type))
}

async function isAllowed(answer: Promise<PermissionStatus[]>): Promise<boolean> {
  try {
    return (await answer).some(status => status === 'granted' || status === 'limited')
  } catch {
    return false
  }
}
