/** @product kvt */
import {back, gone, leave, phone, see, start, startAgain, tap, tapAway, tapOnTop, type, until} from '../../scripts/phone/person'

afterEach(leave)

test('from the introduction and a second start to an article, a tour, a building’s past sales, and past the counters of a sponsored deal to its project', async () => {
  phone.permission = 'undetermined'
  start()
  await tap('Skip')
  await see('What homes sold for')
  await tapAway(/^(Continue|Not now)$/)
  await gone('Search the way you think')
  expect(phone.permission).toBe('undetermined')
  // Whoever has put off notifications is asked by the phone at the next start.
  await startAgain()
  await until(() => phone.permission === 'granted', 'The phone doesn’t ask')

  await tap('News')
  await tap('A new train line brings three towns closer')
  const article = `article=news-1&platform=${phone.OS}`
  while (!phone.requests.some(request => request.endsWith(article))) await new Promise(done => setTimeout(done, 10))

  await tap('360° tours')
  await tap(/^Start the 360° tour/)
  // It comes after all the pictures.
  await see(/^(\d+)\/\1$/)
  await back()
  await see('Homes and floor plans')
  await back()
  await back()

  await tap('Land')
  await see('What land sold for in Malaysia')
  await tap('Malaysia')
  await tap('Residential')
  await type('damansara kaya')
  await tap('Damansara Kayangan')
  await see(/^Highest: RM/)
  await see('For sale in Damansara Kayangan now')
  await tapOnTop('Damansara Kayangan')
  await see('Contact agent')
  await back()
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
})
