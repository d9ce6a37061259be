import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {LoanType} from '@/core/finance/loanTerms'
import {Badge} from '@/design-system/badge/Badge'
import {Card} from '@/design-system/card/Card'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Image} from '@zv/kit/basics/image/Image'
import {type LoanPackage, monthlyAmountOf, yearsOf} from './LoanPackage'

interface LoanCardWrapperProps {
  loan: LoanPackage
  /** Promotions stand for several banks. */
  bankLogo?: string
}

/** A bank's loan in three figures. */
export function LoanCardWrapper({loan, bankLogo}: LoanCardWrapperProps) {
  const {t} = useLocale()
  const {color} = useVandra()
  const {loanCardWrapper: ids} = useAutomationTest()
  const [first, , third] = yearsOf(loan)
  const isNew = loan.loanType === LoanType.NewPurchase
  const figure = (value: string | number, label: string, valueId: string, labelId: string) => (
    <View style={styles.figure}>
      <Text typography="label/l" {...injectViewId(valueId)}>
        {value}
      </Text>
      <Text typography="caption/xs" color="text/active/secondary" {...injectViewId(labelId)}>
        {label}
      </Text>
    </View>
  )
  return (
    <Card backgroundColor="fill/neutral/secondary" {...injectGroupId(ids.loanCard)}>
      <View style={[styles.header, {backgroundColor: color('fill/neutral/primary')}]}>
        {loan.isDeviated ? (
          <Badge {...injectViewId(ids.promotionalPackage)}>
            <Badge.Text>{t('promotional')}</Badge.Text>
          </Badge>
        ) : (
          <Image source={bankLogo} contentFit="contain" role="img" aria-label={loan.bank} style={styles.logo} id={ids.bankLogo} />
        )}
        <Text typography="caption/xs" color="text/active/secondary" style={styles.kind} {...injectViewId(ids.packageType)}>
          {third?.referenceRate ? t('third_year_rate', {rate: third.referenceRate}) : null}
        </Text>
      </View>
      <View style={styles.figures}>
        {isNew
          ? figure(monthlyAmountOf(first), t('monthly_cost'), ids.monthlyCostValue, ids.monthlyCostLabel)
          : figure(monthlyAmountOf(first), t('year_savings'), ids.savingsValue, ids.savingsLabel)}
        {figure(`${first?.interestRate ?? '-'}%`, t('mortgage_customize_interest_rate'), ids.interestRateValue, ids.interestRateLabel)}
        {figure(t('year', {count: loan.lockIn}), t('lock-in'), ids.lockInValue, ids.lockInLabel)}
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, padding: 12},
  logo: {width: 87, height: 24},
  kind: {flexShrink: 1, textAlign: 'right'},
  figures: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12},
  // Equally wide, unless a sum needs more.
  figure: {flexGrow: 1, minWidth: '25%', gap: 2},
})
