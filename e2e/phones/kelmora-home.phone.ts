/** @product kvt */
import {back, leave, phone, see, start, tap} from '../../scripts/phone/person'

afterEach(leave)

test('from the home page to past sales, and past the counters of a sponsored deal to its project', async () => {
  start()
  await tap('Skip')
  await tap('Land')
  await see('What land in Malaysia sold for')
  await back()

  await tap('Great deals')
  await tap('Sponsored')
  const page = () => phone.fabric.views().find(({props}) => 'messagingEnabled' in props)
  while (!page()) await new Promise(done => setTimeout(done, 10))
  const {family, props} = page()!
  const {uri} = props.newSource as {uri: string}
  const link = (await fetch(uri, {redirect: 'manual'})).headers.get('location')!
  for (const url of [uri, 'market://details?id=shoes', link])
    phone.fabric.emit(family, 'topShouldStartLoadWithRequest', {url, isTopFrame: true})
  expect(phone.requests.filter(request => /^(?:market|vedidazev):/.test(request))).toEqual([link])
  phone.emit('url', {url: link})
  await see('More on this deal')
  expect(page()).toBeUndefined()
  expect(phone.problems).toEqual([])
}, 600_000)
