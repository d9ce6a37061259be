import {keepAsEarlier} from '../../scripts/phone/earlierVersion'
import {leave, phone, see, signIn, start, startAgain, tap, until} from '../../scripts/phone/person'

afterEach(leave)

const textsOf = (id: string) => phone.stored.texts.get(id)!.values

test('whoever updates an earlier version is still signed in, with their searches and finances', async () => {
  start()
  await tap('Account')
  await tap('Log in')
  await signIn()
  await see('MS')
  const AUTH = textsOf('default').get('AUTH')!
  const {user} = JSON.parse(textsOf('async-storage').get('auth')!)

  const search = {listing_type: 'sale', _autoSuggestionItem: {objectType: 'HDB_ESTATE', objectId: '23', displayText: 'Tampines'}}
  const kept = {
    auth: {data: {...JSON.parse(AUTH), user}},
    locale: {data: {locale: 'en-SG'}},
    'recent-searches': {searchHistoryWithLocale: {'en-SG': {residential: [search]}}, lastSearchIntent: 'sale'},
    'user-financial-details': {
      financialDetails: {yearOfBirth: 1980, monthlyIncome: 12500, monthlyExpenses: 0, cash: 1000, providentFund: 0},
    },
  }
  // The first versions had no other store.
  for (const shared of [{AUTH, CURRENT_USER_ID: user.umstid, LANGUAGE_TYPE: 'en-SG'}, undefined]) {
    Object.values(phone.stored).forEach(each => each.clear())
    keepAsEarlier(shared ?? {}, Object.fromEntries(Object.entries(kept).map(([key, value]) => [key, JSON.stringify(value)])))
    await startAgain()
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
