import 'fake-indexeddb/auto'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {login} from '@/core/account/login'
import {renderInApp} from '@zv/navigation/renderInApp'
import {nobody} from '../enquirer/enquirer'
import {financeMembers} from '../financeMembers'
import {loadLoanResultsEnquiryScreen} from './LoanResultsEnquiryScreen'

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
