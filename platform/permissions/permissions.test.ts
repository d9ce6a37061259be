import {devicePermissions} from './devicePermissions'
import {hasPermission, PermissionType, requestPermission} from './index'

jest.mock('./devicePermissions', () => ({devicePermissions: {check: jest.fn(), request: jest.fn()}}))

test.each([
  ['granted', async () => ['granted'], true],
  ['limited', async () => ['limited'], true],
  ['denied', async () => ['denied'], false],
  ['no permission behind the kind', async () => [], false],
  ['a failing device', () => Promise.reject(new Error('broken')), false],
])('%s', async (_case, answer, allowed) => {
  jest.mocked(devicePermissions.check).mockImplementation(answer as any)
  jest.mocked(devicePermissions.request).mockImplementation(answer as any)
  expect([await hasPermission(PermissionType.Location), await requestPermission(PermissionType.Location)]).toEqual([allowed, allowed])
})
