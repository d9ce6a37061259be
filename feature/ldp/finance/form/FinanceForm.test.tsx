/*
 * Drives the finance form on its real screen, from typing to the stored row, with just navigation
 * and analytics replaced. The first import puts an in-memory IndexedDB in place and has to run
 * before the database modules load. Each test starts from an emptied database, opens the screen,
 * types, saves, and then looks at the row, the events or the way back. The last table checks the
 * field rules without a screen.
 */
import 'fake-indexeddb/auto'
import {NavigationContext, type NavigationProp, type ParamListBase} from '@react-navigation/native'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {createStore, Provider} from 'jotai'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {login} from '@/core/account/login'
import {AnalyticsClientProvider} from '@/core/analytics/AnalyticsClientProvider'
import {Container} from '@/core/container/Container'
import {setUpContainer} from '@/core/container/rootContainer'
import {databases} from '@/core/storage/databases'
import {FinancialFormDao} from '@/core/storage/persistent/FinancialFormDao'
import {PersistentDatabase} from '@/core/storage/persistent/PersistentDatabase'
import {listen} from '@/core/storage/testing/listen'
import {readTexts} from '../../sections/testing/listingOf'
import {type FinanceFormParams, FinanceFormScreen} from './FinanceFormScreen'
import {isFinanceFieldValid} from './isFinanceFieldValid'

/**
 * Works on the same database as the screen, so a test can store a row beforehand or read what the
 * form has kept.
 */
const dao = new FinancialFormDao(databases.persistent)
const thisYear = new Date().getFullYear()

beforeAll(() => readTexts())
// A row left by an earlier test would fill the form and change which errors show.
beforeEach(() => databases.persistent.reset())

/**
 * Renders the screen in a container of its own and resolves once the stored form has loaded. Rows
 * and logins that a test needs must be in place before the call.
 */
async function open(handlers?: FinanceFormParams['handlers']) {
  const container = new Container()
  container.bind(PersistentDatabase).toConstantValue(databases.persistent)
  const store = createStore()
  setUpContainer(store, container)
  const trackFinanceAddDetail = jest.fn()
  const goBack = jest.fn()
  // isFocused has to answer true, since the form goes back after a save just when its page is in
  // front.
  const navigation = {goBack, setOptions() {}, canGoBack: () => true, isFocused: () => true} as unknown as NavigationProp<ParamListBase>
  const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
  render(
    <NavigationContext value={navigation}>
      <AnalyticsClientProvider value={{track() {}, screen() {}, trackFinanceAddDetail}}>
        <Provider store={store}>
          <SafeAreaProvider initialMetrics={metrics}>
            <FinanceFormScreen route={{params: {handlers}}} />
          </SafeAreaProvider>
        </Provider>
      </AnalyticsClientProvider>
    </NavigationContext>,
  )
  // The fields appear after the stored form has been read; typing earlier would find no input.
  await screen.findByLabelText('Monthly income')
  // The list of calls is the mock's own array, so events sent later turn up in it too.
  return {goBack, events: trackFinanceAddDetail.mock.calls}
}

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label)
/**
 * Replaces the whole text at once, like a paste, and not key by key.
 */
const type = (label: string, text: string) => fireEvent.change(field(label), {target: {value: text}})
/**
 * The async act lets the promises of the save settle before the test goes on.
 */
const save = () => act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Save'})))

test('what is missing is said, what was told is kept, and no event tells of it', async () => {
  const onUpdateDetails = jest.fn()
  const {goBack, events} = await open({onUpdateDetails})
  // Saving the empty form shows the errors of year and income; expenses and cash start at "0" and
  // pass.
  await save()
  expect(screen.getByText(`Between ${thisYear - 70} and ${thisYear - 21}`)).toBeTruthy()
  expect(screen.getByText('Between S$ 1,000 and S$ 99,999')).toBeTruthy()

  type('Year of birth', '1990')
  type('Monthly income', '12500')
  // The point is refused, so "12,500" from the change before stays. Likewise "05" is kept as "5".
  type('Monthly income', '12500.5')
  type('Cash savings', '05')
  await save()
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1))
  const kept = {yearOfBirth: '1990', monthlyIncome: '12,500', monthlyExpenses: '0', cash: '5', providentFund: ''}
  expect(listen(dao.observeFinancialForm())).toMatchObject([[kept]])
  // The listener gets numbers where the row holds texts, and 0 for the empty provident fund.
  const details = {yearOfBirth: 1990, monthlyIncome: 12500, monthlyExpenses: 0, cash: 5, providentFund: 0}
  expect(onUpdateDetails.mock.calls).toEqual([[details]])
  // A single Apply: the first attempt, which failed the check, sends no event.
  expect(events.map(([{action}]) => action)).toEqual(['FinanceAddDetailStart', 'FinanceAddDetailApply'])
  expect(JSON.stringify(events)).not.toMatch(/12,?500|1990/)
})

test('a year that has grown too old is named at once', async () => {
  // 1930 lies more than 70 years back. Its error has to show on opening, before anything is typed
  // or sent.
  await dao.update({yearOfBirth: '1930', monthlyIncome: '5,000', monthlyExpenses: '0', cash: '0'})
  await open()
  expect(field('Monthly income').value).toBe('5,000')
  expect(screen.getByText(/^Between 19/)).toBeTruthy()
})

test('the form closes with its user’s login; one that can’t be saved stays', async () => {
  // Kept before the form opens, so that there is a login to end further down.
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u7')
  const {goBack} = await open()
  type('Year of birth', '1990')
  type('Monthly income', '5000')
  jest.spyOn(console, 'warn').mockImplementation()
  // One write fails. The form has to show the failure, keep "5,000" and stay open until the login
  // ends.
  jest.spyOn(databases.persistent, 'save').mockRejectedValueOnce(new Error('The disk is full'))
  await save()
  expect((await screen.findByRole('alert')).textContent).toContain('We couldn’t save your details')
  expect([field('Monthly income').value, goBack.mock.calls]).toEqual(['5,000', []])
  await act(() => login.end())
  expect(goBack).toHaveBeenCalledTimes(1)
})

// Values on both sides of the limits: somebody may turn 70 this year but not 20. A lone comma
// passes the field's typing rule yet holds no number, so it is invalid. Empty cash is invalid,
// while an empty provident fund is fine.
test.each([
  ['yearOfBirth', String(thisYear - 70), true],
  ['yearOfBirth', String(thisYear - 20), false],
  ['monthlyIncome', '999', false],
  ['monthlyIncome', '99,999', true],
  ['monthlyIncome', ',', false],
  ['cash', '', false],
  ['providentFund', '', true],
  ['providentFund', '100,000,000', false],
] as const)('%s of "%s": %s', (name, value, isValid) => {
  expect(isFinanceFieldValid({field: name, value})).toBe(isValid)
})
