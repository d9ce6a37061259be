import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {type GestureResponderEvent, ScrollView, StyleSheet, View} from 'react-native'
import {OwnPage} from '@/core/account/OwnPage'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import {LiveView} from '@/design-system/internal/Live'
import {useSingleTap} from '@/design-system/internal/useSingleTap'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {BottomShelf} from '@zv/kit/controls/buttons/BottomShelf'
import {navigateBackTo} from '@zv/navigation/navigateBackTo'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import type {Enquirer} from '../enquirer/enquirer'
import {EnquirerForm} from '../enquirer/EnquirerForm'
import {enquirerTexts} from '../enquirer/texts/enquirerTexts'
import {useEnquirerForm} from '../enquirer/useEnquirerForm'
import {financeMembers} from '../financeMembers'
import {loanEnquiry} from './loanEnquiry'
import {useLoanResultSegmentEvent} from './useLoanResultSegmentEvent'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    /** About no loan in particular, or about the one that was looked at. */
    LOAN_RESULTS_ENQUIRY_SCREEN: {isGenericEnquiry?: boolean}
  }
}

export async function loadLoanResultsEnquiryScreen() {
  await enquirerTexts.load()
  return LoanResultsEnquiryScreen
}

/** Asks for an expert's call about the loans of banks. */
const LoanResultsEnquiryScreen = observer(function LoanResultsEnquiryScreen({route: {params}}: ScreenProps<'LOAN_RESULTS_ENQUIRY_SCREEN'>) {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  const {loanResultsRepository, loanResultsViewModel, loanResultsFilterViewModel, inPrincipleApprovalLeadModel} = useStore(financeMembers)
  const report = useLoanResultSegmentEvent('LoanEnquiryScreen')
  const isGeneric = Boolean(params?.isGenericEnquiry)
  const [called, setCalled] = useState<string>()
  const isSingleTap = useSingleTap()

  function send(enquirer: Enquirer) {
    const {selectedPackage, knownBanks: banks} = loanResultsViewModel
    const {answers, data} = inPrincipleApprovalLeadModel
    const about = {search: loanResultsFilterViewModel.search, selectedPackage, banks, answers, skippedOnBoarding: data.skippedOnBoarding}
    const source = isGeneric ? 'Loc=AppLoans_Generic' : 'Loc=AppLoans_Details'
    return loanResultsRepository.sendEnquiry(enquirer, source, loanEnquiry(about))
  }

  const goOn = ({phone}: Enquirer) => setCalled(`+65 ${phone}`)
  const topic = [isGeneric, loanResultsFilterViewModel.search, loanResultsViewModel.selectedPackage?.id]
  const form = useEnquirerForm(loanResultsViewModel.enquirer, loanResultsViewModel, send, goOn, topic)

  /** The keyboard sends it, too, and counts as much. */
  function submit(press?: GestureResponderEvent) {
    if (form.isSending) return
    // The way back comes to the same place: the second tap of a double tap isn't meant for it.
    isSingleTap()
    if (form.failure) report('LoansError', 'LOCLoansTryAgain')
    else report('MortgageLead', isGeneric ? 'LOCAppLoansGeneric' : 'LOCAppLoansDetails')
    void form.submit(press)
  }

  function leave() {
    if (!isSingleTap()) return
    report('LoansHome', 'LOCLoansB2Home')
    navigateBackTo('LOAN_RESULTS_SCREEN')
  }

  if (called) {
    return (
      <View style={styles.page}>
        <LiveView role="status" style={styles.received} {...injectGroupId(ids.enquiryResultCard)}>
          <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} color="icon/success/primary" width={48} height={48} />
          <Text role="heading" aria-level={2} typography="title/xs" style={styles.centred} {...injectViewId(ids.enquiryResultCardTitle)}>
            {t('in_principal_approval_landing_enquiry_received')}
          </Text>
          <Text typography="body/s" color="text/active/secondary" style={styles.centred} {...injectViewId(ids.enquiryResultCardDesc)}>
            {t('in_principal_approval_landing_reach_out', {number: called})}
          </Text>
        </LiveView>
        <BottomShelf primaryLabel={t('back_to_home')} onPressPrimary={leave} primaryId={ids.backToHomeBtn} />
      </View>
    )
  }
  return (
    <OwnPage>
      <View style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <EnquirerForm
            form={form}
            onSubmit={submit}
            title={t(isGeneric ? 'loan_result_enquiry_title_generic' : 'loan_result_enquiry_title_package_specific')}
            ids={{
              name: ids.enquiryNameInput,
              email: ids.enquiryEmailInput,
              phone: ids.enquiryPhoneInput,
              consent: ids.marketingConsentToggle,
              consentText: ids.enquiryFormMarketingConsent,
              form: ids.enquiryForm,
              title: ids.enquiryFormTitle,
              description: ids.enquiryFormDesc,
              terms: ids.enquiryFormTnC,
              failure: ids.enquiryErrorCard,
              failureText: ids.enquiryErrorCardDesc,
            }}
          />
        </ScrollView>
        <BottomShelf
          primaryLabel={t(form.failure ? 'enquiry_error_state_cta' : 'enquire_now')}
          isPrimaryLoading={form.isSending}
          onPressPrimary={submit}
          primaryId={form.failure ? ids.enquiryTryAgainBtn : ids.enquireNowBtn}
        />
      </View>
    </OwnPage>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {padding: 16, paddingBottom: 32},
  received: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32},
  centred: {textAlign: 'center'},
})
