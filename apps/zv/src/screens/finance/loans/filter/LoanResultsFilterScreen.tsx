/*
 * Shows a form with two tabs, one for a new loan and one for refinancing, over a single draft in
 * the filter view model. Fields write to the draft as they are used and read their values and
 * errors back from it, so the page keeps no form state itself. Pressing search saves the draft as
 * the search and goes back to the results. Leaving in another way runs the same clean-up without a
 * save. The tab decides which fields are there, while the property type, the rate type and the
 * banks are shared.
 */
import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {LoanType} from '@/core/finance/loanTerms'
import {formatAmount} from '@/core/text/numbers'
import {NumberField} from '@/design-system/text-field/NumberField'
import type {LoanResultEventLabel} from '@zv/analytics/vocabulary/finance'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {BottomShelf} from '@zv/kit/controls/buttons/BottomShelf'
import {tabSwipe} from '@zv/kit/controls/tabs/tabSwipe'
import {TopTabBar} from '@zv/kit/controls/tabs/TopTabBar'
import {navigateBackTo} from '@zv/navigation/navigateBackTo'
import {financeMembers} from '../../financeMembers'
import {ChipsField} from '../ChipsField'
import {choiceTexts} from '../choiceTexts'
import {limits, type LoanSearch, reportOf} from '../loanSearch'
import {loanTexts} from '../texts/loanTexts'
import {useLoanResultSegmentEvent} from '../useLoanResultSegmentEvent'
import {BanksField} from './BanksField'
import {SelectField} from './SelectField'

/**
 * The texts are loaded before the component is handed out, so that its first render already finds
 * its labels. The component is a const further down, which works because it is read when this
 * function runs and not when the module loads.
 */
export async function loadLoanResultsFilterScreen() {
  await loanTexts.load()
  return LoanResultsFilterScreen
}

/** What to ask the banks for. Nothing is asked before the search is pressed, and what was not searched for is dropped. */
const LoanResultsFilterScreen = observer(function LoanResultsFilterScreen() {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  const {loanResultsFilterViewModel: filter} = useStore(financeMembers)
  const report = useLoanResultSegmentEvent('LoanFilterScreen')
  const {draft} = filter

  // The effect does nothing on arrival; its work is the clean-up when the page goes. That also
  // happens after a search, so the draft has to be saved before the page is left.
  useEffect(() => () => filter.discard(), [filter])

  // For fields whose choice is complete with one press: the draft changes first, then the event
  // names the field. The tabs, the tenure and the current bank write to the filter directly and
  // send no event from here.
  function change(changes: Partial<LoanSearch>, label: LoanResultEventLabel) {
    filter.change(changes)
    report('LoansSearch', label)
  }

  function search() {
    // Read before save, because from then on filter.search is the new search and the event needs
    // both.
    const before = filter.search
    filter.save()
    // All that is told of this page names the loan that brought somebody here. The payload has the new one.
    report('LoansSearch', 'LOCLoansNewSearch', reportOf(filter.search), before)
    navigateBackTo('LOAN_RESULTS_SCREEN')
  }

  // Unlike a search this stays on the page, and its event carries no payload.
  function reset() {
    filter.resetToDefaultValues()
    report('LoansSearch', 'LOCLoansResetSearch')
  }

  // The tab bar and the swipe share this, and both take the open tab from the draft, so they
  // cannot disagree about it.
  const selectTab = (loanType: LoanType) => filter.change({loanType})
  // The order of the types has to match that of tabViews, or a swipe would not lead to the
  // neighbouring tab.
  const swipe = tabSwipe([LoanType.NewPurchase, LoanType.Refinancing], draft.loanType, selectTab)

  return (
    <View style={styles.page}>
      <TopTabBar
        tabViews={[
          {key: LoanType.NewPurchase, title: t('buy_a_home')},
          {key: LoanType.Refinancing, title: t('refinance_a_loan')},
        ]}
        selectedTab={draft.loanType}
        handleTabSelect={selectTab}
      />
      <View style={styles.fields} {...swipe}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <ChipsField
            isTitled
            name={t('loan_result_filter_property_type')}
            choices={choiceTexts.propertyType}
            value={draft.propertyType}
            id={ids.propertyTypeChips}
            onChange={propertyType => change({propertyType}, 'LOCLoansEditPropType')}
          />
          {draft.loanType === LoanType.NewPurchase ? (
            <>
              <ChipsField
                isTitled
                name={t('loan_result_filter_building_status')}
                choices={choiceTexts.propertyStatus}
                value={draft.propertyStatus}
                id={ids.buildingStatusChips}
                onChange={propertyStatus => change({propertyStatus}, 'LOCLoansEditPropStatus')}
              />
              <LoanAmount title={t('loan_result_filter_loan_amount')} id={ids.loanAmountInput} />
              <Tenure />
            </>
          ) : (
            <>
              <LoanAmount title={t('loan_result_filter_remaining_loan_amount')} id={ids.remainingLoanAmountInput} />
              <Tenure />
              <NumberField
                label={t('loan_result_filter_current_interest_rate')}
                value={draft.currentInterestRate}
                keyboardType="decimal-pad"
                errorText={filter.currentInterestRateError}
                onChangeText={text => filter.typeInterestRate(text)}
                {...injectViewId(ids.currentInterestRateInput)}
              />
              <CurrentBank />
            </>
          )}
          <ChipsField
            isTitled
            name={t('loan_result_filter_rate_type')}
            choices={choiceTexts.interestRateType}
            value={draft.interestRateType}
            id={ids.preferredRateTypeChips}
            onChange={interestRateType => change({interestRateType}, 'LOCLoansEditRateType')}
          />
          <BanksField />
        </ScrollView>
      </View>
      <BottomShelf
        secondaryLabel={t('mortgage_customize_reset')}
        onPressSecondary={reset}
        primaryLabel={t('search_loans')}
        obstacle={filter.error}
        onPressPrimary={search}
        secondaryId={ids.resetFiltersBtn}
        primaryId={ids.searchLoansBtn}
      />
    </View>
  )
})

/**
 * Both tabs use this with a title and an id of their own, but it is one amount in the draft and
 * stays when the tab is changed. The number is grouped again for display after each change, so the
 * text that comes back may hold separators, which typeLoanAmount accepts.
 */
const LoanAmount = observer(function LoanAmount({title, id}: {title: string; id: string}) {
  const {t} = useLocale()
  const {loanAmountHelperText} = useAutomationTest().loanResultScreen
  const {loanResultsFilterViewModel: filter} = useStore(financeMembers)
  const report = useLoanResultSegmentEvent('LoanFilterScreen')
  return (
    <NumberField
      label={title}
      prefix={t('currency_sign')}
      value={formatAmount(String(filter.draft.loanAmount))}
      errorText={filter.loanAmountError}
      // Always there: one that came when the field is left would move the button that is being pressed.
      helpText={t('loan_result_filter_loan_amount_helper')}
      helpProps={injectViewId(loanAmountHelperText)}
      onChangeText={text => filter.typeLoanAmount(text)}
      onBlur={() => {
        // Rounding waits until the field is left. Done while typing, it would turn the first digit
        // into 0, as anything below 50,000 rounds down to nothing; 1,234,567 becomes 1,200,000
        // here. The event follows each time the field is left, whether or not the amount changed.
        filter.roundLoanAmount()
        report('LoansSearch', 'LOCLoansEditLoanAmount')
      }}
      {...injectViewId(id)}
    />
  )
})

/**
 * The years on offer follow the property type. Changing the type does not shorten a tenure already
 * chosen: 35 years picked for a private home stay when the type turns to HDB, are no longer in the
 * list, and show as an error until another number is picked.
 */
const Tenure = observer(function Tenure() {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  const {loanResultsFilterViewModel: filter} = useStore(financeMembers)
  const {loanTenure, propertyType} = filter.draft
  const {min, max} = limits.loanTenure(propertyType)
  // Both ends are included, hence the 1 that is added: 5 to 30 makes 26 entries for HDB, 5 to 35
  // makes 31 otherwise.
  const years = Array.from({length: max - min + 1}, (_, index) => min + index)
  return (
    <SelectField
      title={t('loan_result_filter_loan_tenure')}
      id={ids.loanTenureInput}
      arrowId="loanTenureDropdown"
      options={years.map(count => ({code: String(count), description: t('year', {count})}))}
      value={String(loanTenure)}
      shown={t('year', {count: loanTenure})}
      error={filter.loanTenureError}
      onSelect={code => filter.change({loanTenure: Number(code)})}
    />
  )
})

/**
 * The list holds codes as text, so the ids of the banks are turned into text to be compared with
 * the draft. With no bank chosen, or one that is not among the known banks, nothing is found and
 * the field stays blank. While no banks are known the list is empty, which disables the field.
 */
const CurrentBank = observer(function CurrentBank() {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  const {loanResultsFilterViewModel: filter, loanResultsViewModel: results} = useStore(financeMembers)
  const options = results.knownBanks.map(({id, displayName}) => ({code: String(id), description: displayName}))
  const {currentBank} = filter.draft
  return (
    <SelectField
      title={t('loan_result_filter_current_bank')}
      id={ids.currentBankInput}
      options={options}
      value={currentBank}
      shown={options.find(({code}) => code === currentBank)?.description}
      onSelect={code => filter.change({currentBank: code})}
    />
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  fields: {flex: 1},
  content: {gap: 24, padding: 16, paddingBottom: 32},
})
