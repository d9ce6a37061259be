import {
  back,
  forgetAll,
  follow,
  gone,
  leave,
  makeTrouble,
  phone,
  read,
  see,
  signIn,
  start,
  startAgain,
  swipeBack,
  tap,
  tapOnTop,
  type,
  typeCode,
  until,
} from '../../scripts/phone/person'

afterEach(leave)

test('a guest signs in with a code and out again, and nothing of them is left', async () => {
  start()
  await tap('Account')
  await tap('Log in')
  await signIn()

  const kept = () => [...phone.stored.texts.values()].flatMap(({values}) => [...values.values()]).join()
  const traces = /access-|refresh-|Mei|code@/
  await see('MS')
  expect(kept()).toMatch(traces)
  await tap('MS')
  await see('Mei Sandoval')
  await tap('Help & support')
  await gone('Close')
  await tap(/Copy details for support$/)
  await see(/^Copied/)
  expect(phone.clipboard).toMatch(/^Logged-in: yes\nUser: \d+\nDevice: \(Test phone\)/)
  await gone(/^Copied/)

  // Whoever reads on in a page of the site goes back the same way.
  await tap('About us')
  await follow('terms-of-service')
  await follow('privacy-policy')
  await tap('Back')
  // Also from what isn't there, and without a line.
  for (const goBack of [() => tap('Back'), swipeBack]) {
    await follow('nowhere')
    await see('This is no longer available.')
    await goBack()
    await read(/The rules for/)
    phone.connect(false)
    await follow('privacy-policy')
    await see('No internet connection')
    await goBack()
    await read(/The rules for/)
    phone.connect(true)
  }
  // Nor does whoever asks for it once more forget the way.
  phone.connect(false)
  await follow('privacy-policy')
  await tap('Retry')
  await see('No internet connection')
  phone.connect(true)
  await read(/What we know about you/)
  await tap('Back')
  await read(/The rules for/)
  await makeTrouble({failing: ['pages']})
  await follow('privacy-policy')
  await tap('Retry')
  await see(/^Oops/)
  await makeTrouble()
  await tap('Retry')
  await read(/What we know about you/)
  await swipeBack()
  await read(/The rules for/)
  await swipeBack()
  await read(/Who we are/)
  await back()
  await see(/Copy details for support$/)
  await back()

  // A page that the phone ends in the background comes back by itself, with its user.
  await tap('MS')
  await tap('My profile')
  phone.fabric.endPage(await read(/Logged in as Mei Sandoval/))
  await read(/Logged in as Mei Sandoval/)
  await back()

  // What the app has a screen for opens there, and other sites in the browser.
  await tap('MS')
  await tap('Settings')
  await tap('Email preferences')
  await follow('https://elsewhere.example/')
  expect(phone.requests).toContain('https://elsewhere.example/')
  await follow('alerts')
  await see('No saved searches')
  await back()
  await back()
  await back()

  await tap('MS')
  await tap('Log out')
  await see('Do you want to log out?')
  await tapOnTop('Log out')
  await see('Log in')
  expect(kept()).not.toMatch(traces)
  expect(phone.problems).toEqual([])
})

test('somebody new signs up, with a password that keeps the rules', async () => {
  start()
  await tap('Account')
  await tap('Log in')
  await see('Email address')
  await type('new@zorvani.example')
  await tap('Continue')
  await tap('Verify email')
  await typeCode()
  await see('A capital letter')
  await type('Abcdefg1!', 'Password')
  await tap('Save password')
  await gone('Save password')
  await see('Account: N')
  expect(phone.problems).toEqual([])
})

test('a line that breaks unnoticed is neither a wrong password nor a wrong code, and what it kept from loading comes once it is back', async () => {
  const trouble = 'Please check your connection and try again.'
  await forgetAll()
  await startAgain()
  await tap('Account')
  await tap('Log in')
  await see('Email address')
  await type('demo@zorvani.example')
  await tap('Continue')
  await type('welcome-home', 'Password')
  phone.isLineDead = true
  await tap('Log in')
  await see(trouble)
  phone.isLineDead = false
  await tap('Log in with a code')
  await see(/^Send a new code in/)
  const messages = await (await fetch(`${phone.origin}/sandbox/messages`)).json()
  const {length} = phone.requests
  phone.isLineDead = true
  await type(messages.at(-1).text)
  const tries = () => phone.requests.slice(length).filter(request => request.endsWith('/otp/verify')).length
  for (let count = 1; count < 5; count++) {
    await until(() => tries() === count, 'The code isn’t tried')
    await see(trouble)
    phone.isLineDead = count < 4
    await tap('Retry')
  }
  await see('DM')

  await tap(/^Search by/)
  await see('Location')
  phone.isLineDead = true
  await tap(/^Anywhere in/)
  await see('No internet connection')
  phone.isLineDead = false
  phone.connect(false)
  phone.connect(true)
  await see(/^[\d,]+ residential properties for sale$/)
  expect(phone.problems).toEqual([])
})
