import {devicePermissions} from './devicePermissions'
import type {Permission, PermissionStatus, PermissionType} from './types'

export {PermissionType} from './types'

/** Where the user can change their mind; absent in browsers. */
export {openSettings} from './devicePermissions'

/** Whether the app may; never fails. */
export const hasPermission = async (type: PermissionType) => isAllowed(await ask(type, 'check'))

/** Asks the user where that is still open. */
export const requestPermission = async (type: PermissionType) => isAllowed(await ask(type, 'request'))

/** Whether there is a question, and the user hasn't answered it yet. */
export const canAskFor = async (type: PermissionType) => (await ask(type, 'check')) === 'undetermined'

async function ask(type: PermissionType, how: keyof Permission): Promise<PermissionStatus | undefined> {
  try {
    return await devicePermissions[type]?.[how]()
  } catch {
    return undefined
  }
}

const isAllowed = (status?: PermissionStatus) => status === 'granted' || status === 'limited'
