import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {LoanType} from '@/core/finance/loanTerms'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {type LoanPackage, monthlyAmountOf, yearsOf} from './LoanPackage'

/** The last row stands for all the time that is left. */
const THEREAFTER = 3

/** What each year costs, in the bank's own words. */
export function RatesAndInstallments({loan}: {loan: LoanPackage}) {
  const {t} = useLocale()
  const {color} = useVandra()
  const {loanResultScreen: ids} = useAutomationTest()
  // Large sums have the row to themselves, below their year.
  const first = useHasLargeText() && styles.whole
  const years = yearsOf(loan)
  if (years.length === 0) return null
  const isNew = loan.loanType === LoanType.NewPurchase
  const amountId = isNew ? ids.packageBreakdownCellMonthlyCost : ids.packageBreakdownCellMonthlySaving
  const titles = [t('year'), t(isNew ? 'monthly_amount' : 'monthly_savings'), t('interest_rate')]
  return (
    <View style={styles.section} {...injectGroupId(ids.packageBreakdownSection)}>
      <Text role="heading" aria-level={2} typography="label/l">
        {t('rates_and_installments')}
      </Text>
      <View role="table">
        <View role="row" style={[styles.row, {backgroundColor: color('fill/neutral/primary')}]}>
          {titles.map((title, column) => (
            <View
              key={title}
              role="columnheader"
              style={[styles.cell, column === 0 && first]}
              {...injectGroupId(`${ids.packageBreakdownTableCol}-${column}`)}
            >
              <Text typography="label/xs">{title}</Text>
              {column === 2 ? (
                <Text typography="caption/xs" color="text/active/secondary" {...injectViewId(`${ids.packageBreakdownTableCol}-3`)}>
                  {t('reference_rate_and_bank_spread')}
                </Text>
              ) : null}
            </View>
          ))}
        </View>
        {years.map((year, row) => (
          <View key={row} role="row" style={[styles.row, styles.line, {borderBottomColor: color('border/active/secondary')}]}>
            <View role="cell" style={[styles.cell, first]} {...injectGroupId(`${ids.packageBreakdownCellYear}-${row}`)}>
              <Text typography="body/s">{row === THEREAFTER ? t('there_after') : `${t('year')} ${row + 1}`}</Text>
            </View>
            <View role="cell" style={styles.cell} {...injectGroupId(`${amountId}-${row}`)}>
              <Text typography="body/s">{monthlyAmountOf(year)}</Text>
            </View>
            <View role="cell" style={styles.cell} {...injectGroupId(`${ids.packageBreakdownCellInterest}-${row}`)}>
              <Text typography="body/s">{`${year.interestRate ?? '-'}%`}</Text>
              <Text typography="caption/xs" color="text/active/secondary" {...injectViewId(`${ids.packageBreakdownCellRefRate}-${row}`)}>
                {year.referenceRate}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: {gap: 12},
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12},
  line: {borderBottomWidth: 1},
  cell: {flex: 1},
  whole: {flexBasis: '100%'},
})
