/*
 * Compares the loan searched for with what banks would lend on somebody's financial details.
 * Without details it only asks for them; with details an effect starts the load, and Answer puts
 * the result into words. The button opens the page for the details and hands it offerUndo, which
 * can put the former details back. The details live in the finance repository, so a change there
 * or in the search starts the load again.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import type {FinanceDetails} from '@/core/change-streams/changeStreams'
import {BuildingStatus, PropertyType} from '@/core/finance/loanTerms'
import {money} from '@/core/finance/money'
import {mortgageConfigs} from '@/core/finance/mortgageConfig'
import {PMT} from '@/core/finance/payments'
import {Load} from '@/core/loading/Load'
import {Loaded} from '@/core/loading/Loaded'
import {ToCome} from '@/core/loading/ToCome'
import {FailureRow} from '@/core/result-views/LoadFailure'
import {Button} from '@/design-system/button/Button'
import {Card} from '@/design-system/card/Card'
import {Spinner} from '@/design-system/spinner/Spinner'
import {MarkedText} from '@/design-system/text/MarkedText'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {financeMembers} from '../../financeMembers'
import type {LoanSearch} from '../loanSearch'

/** Whether somebody can have the loan that is searched for. */
export const Budget = observer(function Budget() {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {financeRepository: finances, loanResultsFilterViewModel} = useStore(financeMembers)
  const {financialDetails: details} = finances
  const {search} = loanResultsFilterViewModel
  // Built in the initialiser of the state so that one Load lasts as long as the card; a new one on
  // each render would lose its result.
  const [budget] = useState(
    () =>
      new Load(async ({loanAmount, propertyType, propertyStatus}: LoanSearch) => {
        const listing = {isHdb: propertyType === PropertyType.Hdb, isNewLaunch: propertyStatus === BuildingStatus.BuildingUnderConstruction}
        // The search knows only the loan, so the price is worked out backwards from the largest
        // share of it that may be lent. It is rounded up to keep the loan within that share.
        const propertyPrice = Math.ceil(loanAmount / mortgageConfigs.sg.loanMaxPercent)
        // Both requests run at once, and the answer waits for both. Only the first result is
        // returned; Answer reads the best rate from the repository. If either rejects, the load
        // does too.
        const [answer] = await Promise.all([
          finances.fetchCheckAffordabilityData({propertyPrice, propertyType}),
          finances.fetchBestInterestRate({listing, loanAmount}),
        ])
        return answer
      }),
  )
  useEffect(() => {
    if (details) void budget.start(search)
  }, [budget, details, search])

  // The details in here are those from the render in which the button was pressed, which is what
  // makes them the former ones for the undo.
  function offerUndo(changed: FinanceDetails) {
    // Nothing is offered after a first entry, as there is nothing to go back to, nor when the
    // details were left as they were.
    if (!details || JSON.stringify(details) === JSON.stringify(changed)) return
    const undo = () => {
      Toast.hide()
      finances.setFinancialDetails(details)
    }
    Toast.show({props: {message: t('budget_changed'), actionButton: {title: t('undo'), onPress: undo}}})
  }

  return (
    <Card style={{gap: 12, padding: 16}}>
      <Text role="heading" aria-level={2} typography="label/l">
        {t('budget_title')}
      </Text>
      {details ? (
        <Loaded
          load={budget}
          loading={
            <ToCome>
              <Spinner />
            </ToCome>
          }
          failed={FailureRow}
          empty={null}
        >
          {({totalMaxLoanSize}) => <Answer loan={totalMaxLoanSize} income={details.monthlyIncome} search={search} />}
        </Loaded>
      ) : (
        <Text typography="body/s">{t('budget_question')}</Text>
      )}
      <Button
        type="secondary"
        size="medium"
        onPress={() => navigation.navigate(ROUTES.FINANCIAL_DETAILS_SCREEN, {handlers: {onUpdateDetails: offerUndo}})}
      >
        <Button.Text>{t(details ? 'budget_edit' : 'budget_enter')}</Button.Text>
      </Button>
    </Card>
  )
})

interface AnswerProps {
  /** The most that banks lend. */
  loan: number
  /**
   * Per month, since it is set against a monthly payment.
   */
  income: number
  search: LoanSearch
}

/**
 * A limit equal to the loan counts as the whole loan. Below that the limit is shown in whole
 * dollars and never under zero: 312,499.8 becomes 312,499.
 */
const Answer = observer(function Answer({loan, income, search: {loanAmount, loanTenure}}: AnswerProps) {
  const {t} = useLocale()
  const {bestInterestRate: rate} = useStore(financeMembers).financeRepository
  // The yearly rate in per cent becomes a monthly fraction: 3 / 1200 is 0.0025, over 360 months
  // for 30 years. A payment of 4,216 on an income of 12,000 gives 35. Without a rate there is no
  // share, and its line is left out.
  const share = rate && Math.round((PMT({rate: rate / 1200, periods: loanTenure * 12, present: loanAmount}) / income) * 100)
  return (
    <>
      <MarkedText typography="body/s" marked={{typography: 'label/m'}}>
        {loan >= loanAmount ? t('budget_whole', {loan: money(loanAmount)}) : t('budget_part', {loan: money(Math.max(0, Math.floor(loan)))})}
      </MarkedText>
      {share ? <Text typography="body/s">{t('budget_share', {rate, share})}</Text> : null}
    </>
  )
})
