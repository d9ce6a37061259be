import {observer} from 'mobx-react-lite'
import {ScrollView, StyleSheet, View} from 'react-native'
import {OwnPage} from '@/core/account/OwnPage'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {BottomShelf} from '@zv/kit/controls/buttons/BottomShelf'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import type {Enquirer} from '../enquirer/enquirer'
import {EnquirerForm} from '../enquirer/EnquirerForm'
import {enquirerTexts} from '../enquirer/texts/enquirerTexts'
import {useEnquirerForm} from '../enquirer/useEnquirerForm'
import {financeMembers} from '../financeMembers'
import {approvalTexts} from './texts/approvalTexts'
import {useMortgageSegmentEvent} from './useMortgageSegmentEvent'

export async function loadInPrincipleApprovalEnquiryScreen() {
  await Promise.all([approvalTexts.load(), enquirerTexts.load()])
  return InPrincipleApprovalEnquiryScreen
}

/** Asks for an expert's call, or goes on without. */
const InPrincipleApprovalEnquiryScreen = observer(function InPrincipleApprovalEnquiryScreen({
  navigation,
}: ScreenProps<'IN_PRINCIPLE_APPROVAL_ENQUIRY_SCREEN'>) {
  const {t} = useLocale()
  const {ipaScreen: ids} = useAutomationTest()
  const {authModel, inPrincipleApprovalLeadModel: lead} = useStore(financeMembers)
  const {sendMortgageEvent} = useMortgageSegmentEvent()
  const {enquiryType} = lead
  const goOn = () => navigation.popTo(ROUTES.IN_PRINCIPLE_APPROVAL_LANDING_SCREEN)

  const typed = {...lead.enquirer, phone: lead.enquirer.phone || lead.data.phone}
  const send = (enquirer: Enquirer) => {
    sendMortgageEvent('MortgageLead', enquiryType === 'Refinancing' ? 'LOCRefiLandingApp' : 'LOCIPALandingApp', 'MortgageEnquiryScreen')
    return lead.sendEnquiry(enquirer)
  }
  // Who has skipped the questions asks without their answers: sending drops them.
  const form = useEnquirerForm(typed, lead, send, goOn, lead.data.skippedOnBoarding || lead.answers)

  function skip() {
    lead.skip()
    sendMortgageEvent('MortgageEnquirySkip', 'LinkLandingScreen', 'MortgageEnquiryScreen')
    goOn()
  }

  const title =
    enquiryType === 'InPrincipleApproval'
      ? t('in_principal_approval_enquiry_get_approval_v2')
      : t(
          enquiryType === 'Refinancing'
            ? 'in_principal_approval_enquiry_refine_strategy_v2'
            : 'in_principal_approval_enquiry_get_advice_v2',
        )
  return (
    <OwnPage>
      <View style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <EnquirerForm
            form={form}
            title={title}
            isEmailFixed={Boolean(authModel.user?.email)}
            ids={{
              name: ids.nameTextBox,
              email: ids.emailTextBox,
              phone: ids.phoneTextBox,
              consent: ids.marketingRadio,
              terms: ids.privacyCard,
              termsLink: 'ipaTermsServiceLinkId',
              privacyLink: 'ipaPrivacyPolicyLinkId',
            }}
          />
        </ScrollView>
        <BottomShelf
          secondaryLabel={t('in_principal_approval_enquiry_skip')}
          isSecondaryDisabled={form.isSending}
          onPressSecondary={skip}
          primaryLabel={t(form.failure ? 'enquiry_error_state_cta' : 'enquire_now')}
          isPrimaryLoading={form.isSending}
          onPressPrimary={form.submit}
          secondaryId="ipaEnquirySkipButton"
          primaryId={ids.letsTalkButton}
        />
      </View>
    </OwnPage>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {padding: 16, paddingBottom: 32},
})
