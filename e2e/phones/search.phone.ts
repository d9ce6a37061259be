import {back, leave, phone, readOn, see, start, startAgain, tap, type, until} from '../../scripts/phone/person'

afterEach(leave)

/** Picture hosts may turn away whoever doesn't say who they are. */
function namesToPictureHosts() {
  const sources = phone.fabric.views().flatMap(({props}) => (props.source ?? []) as {uri?: string; headers?: Record<string, string>}[])
  const photos = sources.filter(({uri}) => uri?.includes('/pictures/'))
  return [...new Set(photos.map(({headers}) => headers?.['User-Agent']))]
}

test('from a place to its homes, into one, cut off for a while, to its details and pictures, and back', async () => {
  start()
  await tap(/^Search by/)
  await type('Tampines')
  await tap('Tampines')
  await see(/^[\d,]+ residential properties for sale$/)
  // What "verified" means is told once.
  await tap('Close')

  phone.connect(false)
  await tap(/^S\$ [\d,]+$/)
  await see(/problem with your connection/)
  phone.connect(true)
  await tap('See all details')
  await see(/on the lease$/)
  await back()
  await tap(/^Photo 1\//)
  await tap('Photo 1')
  await see('Close')
  expect([namesToPictureHosts().includes(undefined), phone.canTurn]).toEqual([false, true])
  await back()
  await until(() => !phone.canTurn, 'Pages lie on their side')
  await back()

  await back()
  await see(/^[\d,]+ residential properties for sale$/)
  await back()
  await see(/^Search by/)
  expect(phone.problems).toEqual([])
})

test('the operator hears how long the start took, not how long the phone has been on', async () => {
  await startAgain()
  const told = async () =>
    (await (await fetch(`${phone.origin}/sandbox/events`)).json()).findLast(({name}: {name?: string}) => name === 'App Load')
  while (!(await told())) await new Promise(done => setTimeout(done, 10))
  const seconds = (await told()).properties.label.splash_screen_dismiss
  expect([seconds > 0, seconds < 3600]).toEqual([true, true])
})

test('the homes around the user, and a long list', async () => {
  phone.permission = phone.notifications = 'undetermined'
  start()
  await until(() => phone.notifications === 'granted', 'The phone doesn’t ask')
  expect(phone.permission).toBe('undetermined')
  await tap(/^Search by/)
  await tap('Location')
  await tap('Use current location')
  await see(/^[\d,]+ residential properties for sale$/)
  await back()

  await tap(/^Search by/)
  await tap('Location')
  await tap(/^Anywhere in/)
  await see(/^[\d,]+ residential properties for sale$/)
  await readOn()
  expect(namesToPictureHosts()).toEqual([expect.stringMatching(/^singapore; consumer; android; /)])
  expect(phone.problems).toEqual([])
})

test('the homes of two districts, then those at a station', async () => {
  start()
  await tap(/^Search by/)
  await tap('Location')
  await tap('Search by district')
  await tap(/^D09/)
  await tap(/^D10/)
  await tap('Apply')
  await tap(/^D09 .* \+ 1 more$/)
  await see('Remove D10 Tanglin / Holland / Bukit Timah')
  await back()

  await tap('Clear')
  await tap('Location')
  await tap('Search by MRT')
  await tap('NS')
  await tap(/ Orchard$/)
  await tap('Done')
  await tap('Apply')
  await see(/^[\d,]+ residential properties for sale$/)
  expect(phone.problems).toEqual([])
})
