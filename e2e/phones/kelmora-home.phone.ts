/** @product kvt */
import {back, gone, leave, phone, see, start, startAgain, tap, tapAway, tapOnTop, type, until} from '../../scripts/phone/person'

afterEach(leave)

test('from the introduction and a second start to an article, a tour, a building’s past sales, and past the counters of a sponsored deal to its project', async () => {
  phone.notifications = 'undetermined'
  start()
  await tap('Skip')
  await see('What homes sold for')
  await tapAway(/^(Continue|Not now)$/)
  await gone('Search the way you think')
  expect(phone.notifications).toBe('undetermined')
  // Whoever has put off notifications is asked by the phone at the next start.
  await startAgain()
  await until(() => phone.notifications === 'granted', 'The phone doesn’t ask')

  await tap('News')
  await see('A new train line brings three towns closer')
  // Picture hosts may turn away whoever doesn't say who they are.
  const sources = phone.fabric.views().flatMap(({props}) => (props.source ?? []) as {uri?: string; headers?: Record<string, string>}[])
  const photos = sources.filter(({uri}) => uri?.startsWith('http'))
  const names = [...new Set(photos.map(({headers}) => headers?.['User-Agent']))]
  expect(names).toEqual([expect.stringMatching(/^Kelmora\//)])
  await tap('A new train line brings three towns closer')
  const article = `news-1?platform=${phone.OS}`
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
  // What doesn't load stays open, and may still want to lead to other apps.
  await see('Sponsored')
  phone.connect(false)
  await tap('Sponsored')
  const page = () => phone.fabric.views().find(({props}) => 'messagingEnabled' in props)
  await until(page, 'The advertisement isn’t followed')
  const {family, props} = page()!
  await phone.fabric.follow(family, 'market://details?id=shoes')
  phone.connect(true)
  await phone.fabric.follow(family, (props.newSource as {uri: string}).uri)
  const links = phone.requests.filter(request => /^(?:market|vedidazev):/.test(request))
  expect(links).toEqual([expect.stringMatching(/^vedidazev:/)])
  phone.emit('url', {url: links[0]})
  await see('More on this deal')
  expect(page()).toBeUndefined()
  expect(phone.problems).toEqual([])
})

test('a build that is too old gives way to the way to the new one', async () => {
  const configure = (oldestBuild?: number) =>
    fetch(`${phone.origin}/sandbox/configuration`, {method: 'POST', body: JSON.stringify({oldestBuild})})
  await startAgain()
  // Its makers are let through otherwise.
  phone.stored.texts.get('debug')!.values.set('KELMORA_OPTIONS', JSON.stringify({bypassedUpdate: false}))
  await configure(999)
  await startAgain()
  await see('Time for a new Kelmora')
  await configure()
  await startAgain()
  await see(/^(Skip|News)$/)
  expect(phone.problems).toEqual([])
})
