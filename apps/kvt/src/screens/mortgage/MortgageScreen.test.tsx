import {act, waitFor} from '@testing-library/react'
import {analyticsSink} from '@/platform/analytics-sink'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {userMembers} from '@kvt/user/useUser'
import {MortgageScreen} from './MortgageScreen'

test.each([
  [
    'our calculator',
    {price: 500_000, eventSource: 'pdpMortgageCalculator'},
    'price:500000||loantovalue:450000||interest:3.60||loantenure:35',
  ],
  [
    'that of a bank, where nobody typed into ours',
    {url: 'https://www.kelmora.example/calculator', eventSource: 'pdpMortgageCalculatorWebview'},
    'price:0||loantovalue:0||interest:3.60||loantenure:35',
  ],
] as const)('leaving %s tells what was worked out there', async (_, params, event_label) => {
  const {goBack} = renderInApp({Me: () => null, Mortgage: MortgageScreen}, {store: userMembers.newStore()})
  act(() => navigationRef.navigate('Mortgage', params))
  goBack()
  await waitFor(() => expect(analyticsSink.told.at(-1)).toMatchObject({name: 'close_mortgage', facts: {event_label}}))
})
