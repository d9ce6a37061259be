/*
 * Shows the loans on offer for the current search as a column of cards, once two loads have
 * succeeded. The load of the banks wraps the load of the packages, so a bank failure or wait is
 * shown before anything about packages. Both share the same views for waiting, failing and
 * emptiness. The cards take their list from the view model by the selected feature type, and a
 * press stores the loan there before the details screen opens.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, viewIdOf} from '@/core/automation/injectViewId'
import {type FailedProps, Loaded} from '@/core/loading/Loaded'
import {ToCome} from '@/core/loading/ToCome'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Spinner} from '@/design-system/spinner/Spinner'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {EmptyState} from '@zv/kit/display/empty-state/EmptyState'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {financeMembers} from '../../financeMembers'
import {LoanCardWrapper} from '../LoanCardWrapper'
import {useLoanResultSegmentEvent} from '../useLoanResultSegmentEvent'

/** The banks come first: cards show their logos, and the filters their names. */
export const LoanPackages = observer(function LoanPackages() {
  const {banks, packages} = useStore(financeMembers).loanResultsViewModel
  const loading = (
    <ToCome style={styles.stage}>
      <Spinner />
    </ToCome>
  )
  // Spread into both loads, so that passing from banks to packages keeps the same spinner and the
  // same failure view. Failed is handed over as a component because it needs the retry of its own
  // load, while the other two are ready elements.
  const stages = {loading, failed: Failed, empty: <Nothing />}
  return (
    <Loaded load={banks} {...stages}>
      {() => (
        <Loaded load={packages} {...stages}>
          {() => <Cards />}
        </Loaded>
      )}
    </Loaded>
  )
})

const Cards = observer(function Cards() {
  const {loanResultScreen: ids} = useAutomationTest()
  const navigation = useNavigation<AppNavigation>()
  const {loanResultsViewModel: results} = useStore(financeMembers)
  const report = useLoanResultSegmentEvent('LoanResultsScreen')
  const {result} = results.packages
  // An answer can be a success and still hold no loan in the selected list, so emptiness is
  // checked here per list, besides the empty view given to the load.
  const loans = result.status === 'success' ? result.data[results.selectedFeatureType] : []
  if (loans.length === 0) return <Nothing />
  return (
    <View style={styles.cards} {...injectGroupId(ids.loanCards)}>
      {loans.map(loan => (
        <Touchable
          key={loan.id}
          onPress={() => {
            // The choice is stored before navigating because the route gets empty params: the loan
            // travels through the view model alone.
            results.selectPackage(loan)
            report('LoansDetails', 'LOCLoansDetailsView')
            navigation.navigate(ROUTES.LOAN_DETAILS_SCREEN, {})
          }}
        >
          <LoanCardWrapper loan={loan} bankLogo={results.logoOf(loan)} />
        </Touchable>
      ))}
    </View>
  )
})

function Failed({onRetry, ...props}: FailedProps) {
  const {loanResultScreen: ids} = useAutomationTest()
  const report = useLoanResultSegmentEvent('LoanResultsScreen')
  // The flag separates a retry that starts by itself from a press. Both load again, but only the
  // press is reported, so the count of presses stays true. Without an argument it counts as a
  // press.
  const retry = (isByItself = false) => {
    onRetry()
    if (!isByItself) report('LoansError', 'LOCLoansTryAgain')
  }
  return (
    <View style={styles.stage} {...injectGroupId(ids.loanPackagesErrorCard)}>
      <LoadFailure
        {...props}
        onRetry={retry}
        testIDs={{
          title: viewIdOf(ids.loanPackagesEmptyErrorCardTitle),
          reason: viewIdOf(ids.loanPackagesEmptyErrorCardDesc),
          retry: viewIdOf(ids.loanPackagesEmptyErrorCardTryAgainBtn),
        }}
      />
    </View>
  )
}

function Nothing() {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  return (
    <View style={styles.stage} {...injectGroupId(ids.loanPackagesEmptyErrorCard)}>
      <EmptyState
        title={t('loan_result_packages_empty_error_card_title')}
        body={t('loan_result_packages_empty_error_card_text')}
        titleId={ids.loanPackagesEmptyErrorCardTitle}
        bodyId={ids.loanPackagesEmptyErrorCardDesc}
      />
    </View>
  )
}

/**
 * Both styles share the minimum height of 430, so going from spinner to cards keeps at least that
 * much room.
 */
const styles = StyleSheet.create({
  // As high as a list of cards, so that what stands below doesn't jump.
  stage: {minHeight: 430, justifyContent: 'center', alignItems: 'center'},
  cards: {gap: 16, minHeight: 430},
})
