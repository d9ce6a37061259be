import 'fake-indexeddb/auto'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {login} from '@/core/account/login'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {toastStore} from '@zv/kit/overlays/toast/Toast'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {nobody} from '../enquirer/enquirer'
import {financeMembers} from '../financeMembers'
import {loadLoanResultsEnquiryScreen} from './LoanResultsEnquiryScreen'

function fillIn() {
  const fields = {Name: 'Mei Lin', 'Email address': 'mei@x.example', 'Mobile number': '9123 4567'}
  for (const [name, value] of Object.entries(fields)) fireEvent.change(screen.getByLabelText(name), {target: {value}})
}

test('what a guest has typed is there when they come back; a user’s goes with their login', async () => {
  const store = financeMembers.newStore()
  const {loanResultsViewModel: results} = store
  const {open, goBack} = await renderInApp({HOME: null, LOAN_RESULTS_ENQUIRY_SCREEN: await loadLoanResultsEnquiryScreen()}, {store})
  const name = () => screen.getByLabelText<HTMLInputElement>('Name')
  const left = () => waitFor(() => expect(screen.queryByLabelText('Name')).toBeNull())
  open('LOAN_RESULTS_ENQUIRY_SCREEN')
  fireEvent.change(name(), {target: {value: 'Mei Lin'}})
  goBack()
  await left()
  open('LOAN_RESULTS_ENQUIRY_SCREEN')
  expect(name().value).toBe('Mei Lin')

  await act(async () => login.keep({accessToken: 'a', refreshToken: 'r'}, 'u7'))
  fireEvent.change(name(), {target: {value: 'Mei Lin Tan'}})
  await act(() => login.end())
  await left()
  expect(results.enquirer).toEqual(nobody)
})

test.each([
  ['has arrived', new Result(true, {}, 200), {message: 'We got your request'}],
  ['couldn’t be sent', failedResult(noNetworkError), {title: 'We couldn’t send your request. Please try again.'}],
])('whoever has gone back meanwhile reads that their enquiry %s', async (_, answer, words) => {
  const store = financeMembers.newStore()
  const sent = Promise.withResolvers<Result>()
  jest.spyOn(store.loanResultsRepository, 'sendEnquiry').mockReturnValue(sent.promise)
  const {open, goBack} = await renderInApp({HOME: null, LOAN_RESULTS_ENQUIRY_SCREEN: await loadLoanResultsEnquiryScreen()}, {store})
  open('LOAN_RESULTS_ENQUIRY_SCREEN')
  fillIn()
  await act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Request a call'})))
  goBack()
  await act(async () => sent.resolve(answer))
  expect(toastStore.get()?.toast.props).toMatchObject(words)
})

test('a request counts, whether the button or the keyboard sends it, and so does each further try', async () => {
  const store = financeMembers.newStore()
  jest.spyOn(store.loanResultsRepository, 'sendEnquiry').mockResolvedValue(failedResult(noNetworkError))
  const {events} = await renderInApp({LOAN_RESULTS_ENQUIRY_SCREEN: await loadLoanResultsEnquiryScreen()}, {store})
  const counted = () => events.map(([, record]) => (record as {label: string}).label)
  const enter = () => act(async () => void fireEvent.keyDown(screen.getByLabelText('Mobile number'), {key: 'Enter'}))
  await enter()
  expect(counted()).toEqual(['LOCAppLoansDetails'])
  fillIn()
  await enter()
  await enter()
  expect(counted()).toEqual(['LOCAppLoansDetails', 'LOCAppLoansDetails', 'LOCLoansTryAgain'])
})

test('news come to whoever asks for them, and to nobody who has thought better of it', async () => {
  const store = financeMembers.newStore()
  const send = jest.spyOn(store.loanResultsRepository, 'sendEnquiry').mockResolvedValue(failedResult(noNetworkError))
  await renderInApp({LOAN_RESULTS_ENQUIRY_SCREEN: await loadLoanResultsEnquiryScreen()}, {store})
  fillIn()
  for (const marketingConsent of [true, false]) {
    fireEvent.click(screen.getByRole('checkbox'))
    await act(async () => void fireEvent.click(screen.getByRole('button', {name: /Request a call|Try again/})))
    expect(send).toHaveBeenLastCalledWith(
      expect.objectContaining({marketingConsent, phone: '91234567'}),
      expect.anything(),
      expect.anything(),
    )
  }
})
