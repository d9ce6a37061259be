/*
 * Puts together the page on which loans are compared: tabs for the loan type, a summary of the
 * search, chips for the list shown, the cards, and further sections above a fixed footer. A loan
 * in the route params is first written into the filter view model, whose search then drives the
 * request for packages. That request waits for two things: the banks must have loaded, and the
 * search must belong to this route's loan. Tabs and swipes change the search and so load again,
 * while the chips only pick another list from the answer that is already there.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect, useLayoutEffect, useState} from 'react'
import {ScrollView, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {type HomeLoan, LoanType} from '@/core/finance/loanTerms'
import {Button} from '@/design-system/button/Button'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {tabSwipe} from '@zv/kit/controls/tabs/tabSwipe'
import {TopTabBar} from '@zv/kit/controls/tabs/TopTabBar'
import {Foot} from '@zv/kit/layouts/Foot'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {financeMembers} from '../../financeMembers'
import {Questions} from '../../Questions'
import {ChipsField} from '../ChipsField'
import {choiceTexts} from '../choiceTexts'
import type {TopPackages} from '../LoanResultsRepository'
import {loanTexts} from '../texts/loanTexts'
import {useLoanResultSegmentEvent} from '../useLoanResultSegmentEvent'
import {Benefits} from './Benefits'
import {Budget} from './Budget'
import {LoanPackages} from './LoanPackages'
import {RefineFilterHeader} from './RefineFilterHeader'

/**
 * Adds this route to the shared param types, so that navigation calls are checked against it. The
 * loan is optional: without one the screen goes on with the search that the filter already holds.
 */
declare module '@zv/base/routes/routes' {
  interface RouteParams {
    /** With the loan of the home that it is opened from. */
    LOAN_RESULTS_SCREEN: {loan?: HomeLoan}
  }
}

/**
 * The texts are awaited before the component is handed out, so its first render finds them loaded.
 */
export async function loadLoanResultsScreen() {
  await loanTexts.load()
  return LoanResultsScreen
}

/** What banks in Singapore lend for a home, or in place of the present loan. */
const LoanResultsScreen = observer(function LoanResultsScreen({route}: Pick<ScreenProps<'LOAN_RESULTS_SCREEN'>, 'route'>) {
  const styles = useStyles()
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  const {loanResultsViewModel: results, loanResultsFilterViewModel: filter} = useStore(financeMembers)
  const report = useLoanResultSegmentEvent('LoanResultsScreen')
  const {search} = filter
  const loan = route.params?.loan
  // If the banks fail, no packages are requested. A retry that succeeds turns this true, which
  // runs the effect below and starts them then.
  const hasBanks = results.banks.result.status === 'success'
  // Until then the search is an earlier one, about which nobody needs to hear.
  const [searched, setSearched] = useState<HomeLoan>()
  // Compared by identity. With a loan, the first render has undefined against the loan and is not
  // ready; after the layout effect both are the same object. Without a loan both are undefined, so
  // the screen is ready at once. A new loan in the params makes it unready again until it has been
  // searched for.
  const isReady = searched === loan

  // A layout effect, so that the filter is set and the screen rendered again before anything is
  // painted, and the earlier search doesn't flash up. The loan is marked as searched only after
  // the filter has taken it.
  useLayoutEffect(() => {
    if (loan) filter.searchFor(loan)
    setSearched(loan)
  }, [filter, loan])
  // Depends on the view model alone, so a change of search doesn't load the banks again.
  useEffect(() => void results.banks.start(), [results])
  // Runs again for each new search object, which is how a changed tab or refined filter leads to
  // new packages. Without the check for readiness, the first pass would ask for the search left
  // from before.
  useEffect(() => {
    if (hasBanks && isReady) void results.packages.start(search)
  }, [results, hasBanks, isReady, search])

  // Serves both the tab bar and the swipe. Leaving early on the current type avoids a needless
  // search and a report of a switch that didn't happen.
  function select(loanType: LoanType) {
    if (loanType === search.loanType) return
    filter.selectLoanType(loanType)
    // Reported after the selection, because the reporter reads the loan type from the filter when
    // it is called: the event then carries the type switched to.
    report('LoansTabSwitch', loanType === LoanType.NewPurchase ? 'LOCLoansNewPurchase' : 'LOCLoansRefinance')
  }

  // The order matches the tabs in the bar, so a swipe moves to the neighbour that is seen there.
  const swipe = tabSwipe([LoanType.NewPurchase, LoanType.Refinancing], search.loanType, select)

  /** Both lists came with one answer. */
  function show(list: keyof TopPackages) {
    // Changes only which list the cards read; the search stays the same, so the effect that starts
    // the packages doesn't run.
    results.selectFeatureType(list)
    report('LoansSearch', list === 'lowest_interest' ? 'LOCLoansLowestInterest' : 'LOCLoansTopSelling')
  }

  return (
    <View style={styles.page}>
      <TopTabBar
        id={ids.loanTypeTab}
        tabViews={[
          {key: LoanType.NewPurchase, title: t('buy_a_home')},
          {key: LoanType.Refinancing, title: t('refinance_a_loan')},
        ]}
        selectedTab={search.loanType}
        handleTabSelect={select}
      />
      <View style={styles.shown} {...swipe}>
        <ScrollView key={search.loanType} contentContainerStyle={styles.content}>
          <RefineFilterHeader />
          <ChipsField
            name={t('loans_shown')}
            choices={choiceTexts.list}
            value={results.selectedFeatureType}
            id={ids.chipsFilterOption}
            groupId={ids.chipsFilter}
            onChange={show}
          />
          <LoanPackages />
          {search.loanType === LoanType.NewPurchase && isReady ? <Budget /> : null}
          <Benefits />
          <Questions
            title="frequently_asked_questions"
            questions={[
              ['loan_result_question_1', 'loan_result_answer_1'],
              ['loan_result_question_2', 'loan_result_answer_2'],
              ['loan_result_question_3', 'loan_result_answer_3'],
              ['loan_result_question_4', 'loan_result_answer_4'],
              ['loan_result_question_5', 'loan_result_answer_5'],
            ]}
            id={ids.questionsCard}
            questionId={ids.question}
          />
        </ScrollView>
      </View>
      <Foot>
        <EnquiryFooter />
      </Foot>
    </View>
  )
})

/** For whoever would rather have it explained. */
function EnquiryFooter() {
  const styles = useStyles()
  const {t} = useLocale()
  // The bottom inset is added to the footer's own 12, so an inset of 34 gives 46 and the button
  // stays clear of the system's area.
  const {bottom} = useSafeAreaInsets()
  // With large text the button takes the full width, and as the footer wraps, it moves to a line
  // below the invitation instead of squeezing it.
  const hasLargeText = useHasLargeText()
  const {loanResultScreen: ids} = useAutomationTest()
  const navigation = useNavigation<AppNavigation>()
  const report = useLoanResultSegmentEvent('LoanResultsScreen')
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      style={[styles.footer, {paddingBottom: bottom + 12}]}
      {...injectGroupId(ids.enquiryFooter)}
    >
      <Text typography="body/xs" style={styles.invitation} {...injectViewId(ids.enquiryFooterText)}>
        {t('loan_result_sticky_footer_text')}
      </Text>
      <Button
        style={hasLargeText && styles.below}
        onPress={() => {
          report('MortgageEnquiryWidget', 'LOCLoansGenericEnq')
          // The flag marks an enquiry that isn't about one particular loan; no loan is passed
          // along.
          navigation.navigate(ROUTES.LOAN_RESULTS_ENQUIRY_SCREEN, {isGenericEnquiry: true})
        }}
        {...injectViewId(ids.letUsHelpBtn)}
      >
        <Button.Text>{t('let_us_help')}</Button.Text>
      </Button>
    </Surface>
  )
}

const useStyles = themedStyles(({color}) => ({
  page: {flex: 1},
  shown: {flex: 1},
  content: {gap: 20, padding: 16, paddingBottom: 32},
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 16,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: color('border/active/secondary'),
  },
  invitation: {flex: 1},
  below: {width: '100%'},
}))
