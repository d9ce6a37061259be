/*
 * Fills two AmountBreakdown blocks from one read of mortgageCalculationAtom: the monthly payment
 * split into principal and interest, and the down payment set against the loan. Beyond turning
 * numbers into text nothing is worked out here, so both blocks stem from the same calculation and
 * change together.
 */
import {useAtomValue} from 'jotai'
import {View} from 'react-native'
import {money} from '@/core/finance/money'
import {useVandra} from '@/design-system/theme/useVandra'
import {MortgageTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import {AmountBreakdown} from './AmountBreakdown'
import {mortgageCalculationAtom} from './mortgageAtoms'

/** What the loan costs a month, and what has to be there before. */
export function MortgageBreakdown() {
  // Percentages go into the bars as the atom gives them, while sums pass through money first. In
  // the second block the amount is the down payment alone, yet the bar sets it against the loan.
  // With shares of 25 and 75, the amount above the bar is only what the 25 stands for.
  const {loan, monthly, downpayment, loanToValue} = useAtomValue(mortgageCalculationAtom)
  const {spacing} = useVandra()
  // Both bars use blue for the first share and teal for the second. The ids must differ within a
  // bar, since PercentSplitBar takes them as React keys too. The down payment's legend has no sum,
  // as that already stands in the line above.
  return (
    <View testID={MortgageTestId.mortgageBreakdown} style={{gap: spacing('x5')}}>
      <AmountBreakdown
        ids={{container: MortgageTestId.monthlyPaymentBreakdown, amountSplitBar: MortgageTestId.monthlyPaymentBar}}
        title={listingText('mortgage_calculator.mortgage_breakdown.title')}
        subtitle={listingText('mortgage_calculator.mortgage_breakdown.monthly.label_text')}
        valueText={money(monthly.total)}
        splitBarData={[
          {
            id: MortgageTestId.principalPercent,
            value: monthly.principalPercent,
            colorToken: 'fill/brand/blue',
            legendText: listingText('mortgage_calculator.mortgage_breakdown.principal.legend_text', {value: money(monthly.principal)}),
          },
          {
            id: MortgageTestId.interestPercent,
            value: monthly.interestPercent,
            colorToken: 'fill/brand/teal',
            legendText: listingText('mortgage_calculator.mortgage_breakdown.interest.legend_text', {value: money(monthly.interest)}),
          },
        ]}
      />
      <AmountBreakdown
        ids={{container: MortgageTestId.ltvBreakdown, amountSplitBar: MortgageTestId.downPaymentBar}}
        title={listingText('mortgage_calculator.upfront_costs.title')}
        subtitle={listingText('mortgage_calculator.upfront_costs.downpayment.label_text')}
        valueText={money(downpayment.total)}
        splitBarData={[
          {
            id: MortgageTestId.downPaymentPercent,
            value: downpayment.percent,
            colorToken: 'fill/brand/blue',
            legendText: listingText('mortgage_calculator.upfront_costs.downpayment.legend_text'),
          },
          {
            id: MortgageTestId.loanToValuePercent,
            value: loanToValue.percent,
            colorToken: 'fill/brand/teal',
            legendText: listingText('mortgage_calculator.upfront_costs.loan_to_value.legend_text', {loanAmount: money(loan.amount)}),
          },
        ]}
      />
    </View>
  )
}
