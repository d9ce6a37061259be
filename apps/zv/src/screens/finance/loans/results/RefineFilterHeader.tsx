/*
 * Sums up the current search in a card: the amount and tenure, the kind of home, and a note where
 * the amount asked for was raised. It reads everything from the search of the filter view model
 * and, as an observer, follows its changes. The button leads to the filter screen with empty
 * params, since the search is shared through the store rather than passed on.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {LoanType} from '@/core/finance/loanTerms'
import {money} from '@/core/finance/money'
import {Button} from '@/design-system/button/Button'
import {Settings6SliderThreeOutline} from '@/design-system/icons/Settings6SliderThreeOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {financeMembers} from '../../financeMembers'
import {choiceTexts} from '../choiceTexts'
import {useLoanResultSegmentEvent} from '../useLoanResultSegmentEvent'

/** The search that the loans below answer. */
export const RefineFilterHeader = observer(function RefineFilterHeader() {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  const navigation = useNavigation<AppNavigation>()
  const hasLargeText = useHasLargeText()
  // The amount asked for may be absent from the search. Its default of 0 makes the share below
  // -100, so no note about rounding appears.
  const {
    loanAmount,
    askedAmount = 0,
    loanTenure,
    loanType,
    propertyType,
    propertyStatus,
  } = useStore(financeMembers).loanResultsFilterViewModel.search
  const report = useLoanResultSegmentEvent('LoanResultsScreen')
  // By how many percent the amount asked for exceeds the loan amount, to one decimal. Asked
  // 310,000 against 300,000 gives 0.0333, times 1000 is 33.3, rounded 33, divided by 10 is 3.3.
  // Equal amounts give 0 and a smaller asked amount gives a negative share; the note is shown only
  // above 0, so an excess that rounds to 0.0 is left out too.
  const share = Math.round((askedAmount / loanAmount - 1) * 1000) / 10
  const isNew = loanType === LoanType.NewPurchase
  // Text keys, translated only when they are joined with a dot between them. The status of the
  // building is named for a new purchase alone; for a refinance the list has one entry and so no
  // dot.
  const home = [choiceTexts.propertyType[propertyType], ...(isNew ? [choiceTexts.propertyStatus[propertyStatus]] : [])]
  return (
    <Surface backgroundColor="fill/neutral/primary" borderRadius="medium" style={styles.card} {...injectGroupId(ids.refineFilterCard)}>
      <View style={styles.texts}>
        <Text typography="label/l" {...injectViewId(ids.loanInfoText)}>
          {t('loanSummary', {amount: money(loanAmount), tenure: loanTenure})}
        </Text>
        <Text typography="body/xs" color="text/active/secondary" {...injectViewId(ids.propertyInfoText)}>
          {home.map(key => t(key)).join(' · ')}
        </Text>
        {share > 0 ? (
          <Text typography="body/xs" color="text/active/secondary">
            {t(isNew ? 'loan_amount_rounded' : 'owed_amount_rounded', {amount: money(askedAmount), share})}
          </Text>
        ) : null}
      </View>
      <Button
        type="secondary"
        style={hasLargeText && styles.below}
        onPress={() => {
          // The report uses the loan type of the search as it stands before the user refines it.
          report('LoansSearch', 'LOCLoansRefine')
          navigation.navigate(ROUTES.LOAN_RESULTS_FILTER_SCREEN, {})
        }}
        {...injectViewId(ids.refineBtn)}
      >
        <Button.Icon>
          <Settings6SliderThreeOutline />
        </Button.Icon>
        <Button.Text>{t('refine')}</Button.Text>
      </Button>
    </Surface>
  )
})

/**
 * The row wraps, so with large text the full-width button falls below the texts.
 */
const styles = StyleSheet.create({
  card: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, padding: 16},
  texts: {flex: 1, gap: 4},
  below: {width: '100%'},
})
