import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {BottomShelf} from '@zv/kit/controls/buttons/BottomShelf'
import {Foot} from '@zv/kit/layouts/Foot'
import {VandraBottomModalWrapper} from '@zv/kit/overlays/bottom-sheet/VandraBottomModalWrapper'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {financeMembers} from '../financeMembers'
import {LoanCardWrapper} from './LoanCardWrapper'
import type {LoanPackage} from './LoanPackage'
import {RatesAndInstallments} from './RatesAndInstallments'
import {loanTexts} from './texts/loanTexts'
import {useLoanResultSegmentEvent} from './useLoanResultSegmentEvent'

export async function loadLoanDetailsScreen() {
  await loanTexts.load()
  return LoanDetailsScreen
}

/** One bank's loan, year by year. */
const LoanDetailsScreen = observer(function LoanDetailsScreen({navigation}: ScreenProps<'LOAN_DETAILS_SCREEN'>) {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  const {loanResultsViewModel: results} = useStore(financeMembers)
  const report = useLoanResultSegmentEvent('LoanDetailsScreen')
  const loan = results.selectedPackage

  function enquire() {
    report('MortgageEnquiryWidget', 'LOCLoansDetailsEnq')
    navigation.navigate(ROUTES.LOAN_RESULTS_ENQUIRY_SCREEN, {})
  }

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {loan ? (
          <>
            <View {...injectGroupId(ids.loanDetailsPackageCard)}>
              <LoanCardWrapper loan={loan} bankLogo={results.logoOf(loan)} />
            </View>
            <RatesAndInstallments loan={loan} />
            <PackageBenefits loan={loan} />
          </>
        ) : null}
        <Text typography="caption/xs" color="text/active/secondary">
          {t('loan_details_disclaimer')}
        </Text>
      </ScrollView>
      <Foot>
        <BottomShelf primaryLabel={t('enquire_loan')} onPressPrimary={enquire} primaryId={ids.packageEnquiryBtn} />
      </Foot>
    </View>
  )
})

const benefits = [
  {feature: 'freePackageConversion', text: 'free_package_conversion', id: 'benefitFreePackageConversion'},
  {feature: 'capitalPartialPrepayment', text: 'partial_pre_payment', id: 'benefitPartialPrePayment'},
  {feature: 'waiverDueToSale', text: 'waiver_due_to_sales', id: 'benefitWaiverDueToSales'},
] as const

function PackageBenefits({loan}: {loan: LoanPackage}) {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  const [isExplained, setExplained] = useState(false)
  const offered = benefits.filter(({feature}) => loan.packageFeatures?.[feature])
  return (
    <View style={styles.benefits}>
      <Touchable hitSlop={16} onPress={() => setExplained(true)} style={styles.line} {...injectViewId(ids.packageBenefitsSection)}>
        <Text role="heading" aria-level={2} typography="label/l">
          {t('package_benefits')}
        </Text>
        <Icon icon={InfoCircleTooltipOutline} />
      </Touchable>
      {offered.length === 0 ? <Text typography="body/s">{t('no_package_benefits')}</Text> : null}
      {offered.map(({feature, text, id}) => (
        <View key={feature} style={styles.line} {...injectGroupId(ids[id])}>
          <Icon icon={CheckSmallCheckmarkOutline} color="icon/success/primary" />
          <Text typography="body/s" style={styles.text}>
            {t(text)}
          </Text>
        </View>
      ))}
      <VandraBottomModalWrapper isVisible={isExplained} title={t('package_benefits')} onClosePress={() => setExplained(false)}>
        <Text typography="body/s">{t('package_benefits_tooltip_text')}</Text>
      </VandraBottomModalWrapper>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {gap: 24, padding: 16, paddingBottom: 32},
  benefits: {gap: 12},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {flex: 1},
})
