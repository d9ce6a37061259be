/*
 * Plays through leaving, returning and asking again while a request for a call is on its way, for
 * both enquiry screens. The answer is a promise that the test settles itself at 'hear', so steps
 * can happen before or after it. Each row first opens the form and presses, then takes its own
 * steps. At the end the number of posts tells whether somebody was asked for twice. Requests on
 * their way are kept per module and removed once settled, so each row needs a 'hear'.
 */
import 'fake-indexeddb/auto'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {LoanType} from '@/core/finance/loanTerms'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {MortgagePlan} from '../approval/approvalAnswers'
import {loadInPrincipleApprovalEnquiryScreen} from '../approval/InPrincipleApprovalEnquiryScreen'
import {loadInPrincipleApprovalLandingScreen} from '../approval/InPrincipleApprovalLandingScreen'
import {financeMembers} from '../financeMembers'
import type {LoanPackage} from '../loans/LoanPackage'
import {loadLoanResultsEnquiryScreen} from '../loans/LoanResultsEnquiryScreen'

/**
 * The number has a space, as people type it; it is removed before checking and sending.
 */
const fields = {Name: 'Mei Lin', 'Email address': 'mei@x.example', 'Mobile number': '9123 4567'}

type Step = 'read the policy' | 'go back' | 'turn to another loan' | 'turn to refinancing' | 'open the form' | 'press' | 'hear'

describe.each([
  ['an approval', 'IN_PRINCIPLE_APPROVAL_ENQUIRY_SCREEN'],
  ['loans', 'LOAN_RESULTS_ENQUIRY_SCREEN'],
] as const)('a request for a call about %s goes out once, whatever somebody does meanwhile', (_, form) => {
  // The first entry says whether the service accepts the request, the rest are the steps in order.
  test.each<[isTaken: boolean, ...Step[]]>([
    [true, 'read the policy', 'hear', 'go back'],
    [true, 'read the policy', 'go back', 'press', 'hear'],
    [true, 'go back', 'open the form', 'press', 'hear'],
    [true, 'go back', 'turn to another loan', 'open the form', 'press', 'hear'],
    [true, 'go back', 'turn to refinancing', 'open the form', 'press', 'hear'],
    [false, 'read the policy', 'hear', 'go back'],
    [false, 'go back', 'open the form', 'press', 'hear'],
  ])('taken: %p; they %s, %s, %s', async (isTaken, ...steps) => {
    jest.spyOn(console, 'warn').mockImplementation()
    const store = financeMembers.newStore()
    // Each post gets this same promise, so after a change of loan one 'hear' answers both
    // requests.
    const answer = Promise.withResolvers<object>()
    const post = jest.spyOn(store.networkService, 'post').mockReturnValue(answer.promise as never)
    const {open, goBack} = await renderInApp(
      {
        HOME: null,
        PRIVACY_POLICY_LOGIN: null,
        [form]: await {
          IN_PRINCIPLE_APPROVAL_ENQUIRY_SCREEN: loadInPrincipleApprovalEnquiryScreen,
          LOAN_RESULTS_ENQUIRY_SCREEN: loadLoanResultsEnquiryScreen,
        }[form](),
        IN_PRINCIPLE_APPROVAL_LANDING_SCREEN: await loadInPrincipleApprovalLandingScreen(),
      },
      {store},
    )
    // Clicks each button of that name and does nothing where there is none. A button that has gone
    // is therefore no error here; the count of posts decides.
    const press = (name: string) => act(async () => screen.queryAllByRole('button', {name}).forEach(button => fireEvent.click(button)))
    const take: Record<Step, () => void | Promise<void>> = {
      'read the policy': () => open('PRIVACY_POLICY_LOGIN'),
      'go back': goBack,
      'turn to another loan': () =>
        act(() => {
          // Both models are changed, since the row runs for either form and each has its own
          // topic.
          store.loanResultsViewModel.selectPackage({id: 2} as LoanPackage)
          store.inPrincipleApprovalLeadModel.updateMortgagePlan(MortgagePlan.Refinancing)
        }),
      'turn to refinancing': () =>
        act(() => {
          store.loanResultsFilterViewModel.selectLoanType(LoanType.Refinancing)
          store.inPrincipleApprovalLeadModel.updateMortgagePlan(MortgagePlan.Refinancing)
        }),
      // Fills in the same person each time: with an unchanged topic the request is then the same
      // one, and pressing again waits for it.
      async 'open the form'() {
        open(form)
        // The one before may still slide away.
        await waitFor(() => screen.getByLabelText('Name'))
        for (const [name, value] of Object.entries(fields)) fireEvent.change(screen.getByLabelText(name), {target: {value}})
      },
      press: () => press('Request a call'),
      // A refusal rejects the post, as a failing network call does, and isn't a result with a bad
      // status.
      hear: () => act(async () => (isTaken ? answer.resolve({data: {}, status: 201}) : answer.reject({message: 'No', status: 500}))),
    }

    for (const step of ['open the form', 'press', ...steps] as const) await take[step]()

    await screen.findAllByText(isTaken ? 'We got your request' : 'We couldn’t send your request. Please try again.')
    // Pressing once more after the outcome must not post again.
    await press('Request a call')
    // Another loan or refinancing is another topic and deserves a second call. Coming back to the
    // same one doesn't.
    const calls = steps.some(step => step.startsWith('turn to')) ? 2 : 1
    expect(post).toHaveBeenCalledTimes(calls)
    await press('Try again')
    // Only a failure offers to try again: a refused request goes from 1 post to 2, a taken one
    // stays at its count.
    expect(post).toHaveBeenCalledTimes(isTaken ? calls : calls + 1)
  })
})
