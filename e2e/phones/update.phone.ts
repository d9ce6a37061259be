import {keepAsEarlier} from '../../scripts/phone/earlierVersion'
import {forgetAll, leave, makeTrouble, phone, see, signIn, startAgain, tap, tapOnTop, until} from '../../scripts/phone/person'

afterEach(leave)

const textsOf = (id: string) => phone.stored.texts.get(id)!.values
const kept = () => [...phone.stored.texts.values()].flatMap(({values}) => [...values.values()]).join()
/** Of the login below, and of a search. */
const traces = /access-|refresh-|Mei|lastSearchIntent/

/** A login of today, in the two forms that earlier versions kept. */
async function newLogin() {
  await forgetAll()
  await startAgain()
  await tap('Account')
  await tap('Log in')
  await signIn()
  await see('MS')
  const AUTH = textsOf('default').get('AUTH')!
  return {AUTH, data: {...JSON.parse(AUTH), user: JSON.parse(textsOf('async-storage').get('auth')!).user}}
}

async function update(shared: Record<string, string>, kept: Record<string, unknown>) {
  await forgetAll()
  keepAsEarlier(shared, Object.fromEntries(Object.entries(kept).map(([key, value]) => [key, JSON.stringify(value)])))
  await startAgain()
}

test('whoever updates an earlier version is still signed in, with their searches and finances', async () => {
  const {AUTH, data} = await newLogin()
  const search = {listing_type: 'sale', _autoSuggestionItem: {objectType: 'HDB_ESTATE', objectId: '23', displayText: 'Tampines'}}
  const kept = {
    auth: {data},
    locale: {data: {locale: 'en-SG'}},
    'recent-searches': {searchHistoryWithLocale: {'en-SG': {residential: [search]}}, lastSearchIntent: 'sale'},
    'user-financial-details': {
      financialDetails: {yearOfBirth: 1980, monthlyIncome: 12500, monthlyExpenses: 0, cash: 1000, providentFund: 0},
    },
  }
  // The first versions had no other store.
  for (const shared of [{AUTH, CURRENT_USER_ID: data.user.umstid, LANGUAGE_TYPE: 'en-SG'}, undefined]) {
    await update(shared ?? {}, kept)
    await tap('MS')
    await see('Mei Sandoval')
    // They move on to a database.
    await until(() => !textsOf('async-storage').has('user-financial-details'), 'Their finances stay where they were')
    const database = phone.stored.databases.get('/data/files/SQLite/app.persistent.db')!
    expect(database.prepare('SELECT monthlyIncome FROM financial_forms').all()).toEqual([{monthlyIncome: '12,500'}])
  }
  await startAgain()
  await tap(/^Search by/)
  await see('Recent')
  await see('Tampines')
  expect(phone.problems).toEqual([])
})

test('a login that an earlier version has left without its user finds them again, and ends with a logout', async () => {
  const {AUTH, data} = await newLogin()
  const {umstid, ...nameless} = data.user
  for (const [shared, auth] of [
    [{AUTH}, {data}],
    [{AUTH}, undefined],
    [{}, {data: {...data, user: nameless}}],
    [{AUTH, CURRENT_USER_ID: umstid}, 'damaged'],
  ] as const) {
    await update(shared, {...(auth && {auth}), 'recent-searches': {searchHistoryWithLocale: {}, lastSearchIntent: 'rent'}})
    await tap('MS')
    await see('Mei Sandoval')
    expect(textsOf('default').get('CURRENT_USER_ID')).toBe(umstid)
    await tap('Log out')
    await see('Do you want to log out?')
    await tapOnTop('Log out')
    await see('Account')
    expect(kept()).not.toMatch(traces)
    await startAgain()
    await see('Account')
  }
  expect(phone.problems).toEqual([])
})

test('who was signed in without an id, and is refused by the service, leaves nothing for whoever has the phone next', async () => {
  const {data} = await newLogin()
  await makeTrouble({expiredToken: true, refusedRefresh: true})
  await update(
    {},
    {
      auth: {data: {...data, user: {...data.user, umstid: undefined}}},
      'recent-searches': {searchHistoryWithLocale: {}, lastSearchIntent: 'rent'},
    },
  )
  await see('You’ve been logged out')
  await see('Account')
  expect(kept()).not.toMatch(traces)
  await makeTrouble()
  expect(phone.problems).toEqual([])
})
