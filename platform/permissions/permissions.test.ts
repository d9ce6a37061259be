import {devicePermissions} from './devicePermissions'
import {canAskFor, hasPermission, PermissionType, requestPermission} from './index'
import type {Permission} from './types'

jest.mock('./devicePermissions', () => ({devicePermissions: {}}))

test.each<[string, Permission['check'] | undefined, boolean, boolean]>([
  ['granted', async () => 'granted', true, false],
  ['limited', async () => 'limited', true, false],
  ['denied', async () => 'denied', false, false],
  ['not asked yet', async () => 'undetermined', false, true],
  ['no permission behind the kind', undefined, false, false],
  ['a failing device', () => Promise.reject(new Error('broken')), false, false],
])('%s', async (_case, answer, isAllowed, isOpen) => {
  devicePermissions.location = answer && {check: answer, request: answer}
  const {Location} = PermissionType
  expect([await hasPermission(Location), await requestPermission(Location), await canAskFor(Location)]).toEqual([
    isAllowed,
    isAllowed,
    isOpen,
  ])
})
