import {observer} from 'mobx-react-lite'
import {type ComponentRef, useRef, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Button} from '@/design-system/button/Button'
import {Icon} from '@/design-system/icon/Icon'
import {CallPhoneOutline} from '@/design-system/icons/CallPhoneOutline'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {enquirerTexts} from '../enquirer/texts/enquirerTexts'
import {financeMembers} from '../financeMembers'
import {Questions} from '../Questions'
import {ActionBanner} from './ActionBanner'
import {approvalTexts} from './texts/approvalTexts'
import {useMortgageSegmentEvent} from './useMortgageSegmentEvent'

export async function loadInPrincipleApprovalLandingScreen() {
  await Promise.all([approvalTexts.load(), enquirerTexts.load()])
  return InPrincipleApprovalLandingScreen
}

/** How much of the card at the top has to be out of sight before a banner stands in for it. */
const MISSED = 0.8

/** Where whoever has been through the questions comes back to. */
const InPrincipleApprovalLandingScreen = observer(function InPrincipleApprovalLandingScreen({
  navigation,
}: ScreenProps<'IN_PRINCIPLE_APPROVAL_LANDING_SCREEN'>) {
  const {t} = useLocale()
  const {bottom} = useSafeAreaInsets()
  const {ipaScreen: ids} = useAutomationTest()
  const {inPrincipleApprovalLeadModel: lead} = useStore(financeMembers)
  const {sendMortgageEvent} = useMortgageSegmentEvent()
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  const cardHeight = useRef(Infinity)
  const [isCardGone, setCardGone] = useState(false)
  const PAGE = 'MortgageLandingScreen'
  const title = !lead.hasEnquired
    ? t('in_principal_approval_landing_talk_to_us')
    : t(lead.mortgageExpertReachedOut ? 'in_principal_approval_landing_reached_out' : 'in_principal_approval_landing_enquiry_received')

  function startOver() {
    lead.reset()
    navigation.popTo(ROUTES.MORTGAGE_BENEFITS_SCREEN)
    sendMortgageEvent('MortgageOnBoardingStartOver', 'LOCStartOverLanding', PAGE)
  }

  return (
    <View style={styles.page}>
      <ScrollView
        ref={page}
        contentContainerStyle={[styles.content, {paddingBottom: bottom + 32}]}
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => setCardGone(nativeEvent.contentOffset.y > MISSED * cardHeight.current)}
      >
        <Surface
          backgroundColor="fill/neutral/primary"
          borderRadius="medium"
          style={styles.card}
          onLayout={({nativeEvent}) => void (cardHeight.current = nativeEvent.layout.height)}
          {...injectGroupId(ids.landingPageHeroCard)}
        >
          {lead.hasEnquired ? (
            <>
              <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} color="icon/success/primary" width={40} height={40} />
              <Text role="heading" aria-level={2} typography="label/l">
                {title}
              </Text>
              <Text typography="body/s">
                {lead.mortgageExpertReachedOut
                  ? t('in_principal_approval_landing_team_connected')
                  : t('in_principal_approval_landing_reach_out', {number: `+65 ${lead.data.phone}`})}
              </Text>
            </>
          ) : (
            <>
              <Icon icon={CallPhoneOutline} width={40} height={40} />
              <Text role="heading" aria-level={2} typography="label/l">
                {title}
              </Text>
              <Text typography="body/s">{t('in_principal_approval_landing_get_expert')}</Text>
              <Button
                onPress={() => {
                  navigation.navigate(ROUTES.IN_PRINCIPLE_APPROVAL_ENQUIRY_SCREEN)
                  sendMortgageEvent('MortgageEnquiry', 'LinkEnquiryWidget', PAGE)
                }}
                {...injectViewId(ids.bookReviewButton)}
              >
                <Button.Text>{t('in_principal_approval_landing_make_appointment')}</Button.Text>
              </Button>
            </>
          )}
        </Surface>
        <Questions
          title="in_principal_approval_landing_what_to_expect"
          questions={[
            ['in_principal_approval_landing_question_1', 'in_principal_approval_landing_answer_1'],
            ['in_principal_approval_landing_question_2', 'in_principal_approval_landing_answer_2'],
            ['in_principal_approval_landing_question_3', 'in_principal_approval_landing_answer_3'],
            ['in_principal_approval_landing_question_4', 'in_principal_approval_landing_answer_4'],
            ['in_principal_approval_landing_question_5', 'in_principal_approval_landing_answer_5'],
          ]}
          id={ids.questionsCard}
          onPress={() => sendMortgageEvent('MortgageFAQs', 'LOCMortgageLanding', PAGE)}
        />
        <View style={styles.tools}>
          <Text role="heading" aria-level={2} typography="label/l">
            {t('in_principal_approval_landing_suggested_for_you')}
          </Text>
          <Button
            type="secondary"
            onPress={() => {
              navigation.navigate(ROUTES.AFFORDABILITY_CALCULATOR_SCREEN)
              sendMortgageEvent('ClickAffordability', 'LOCSuggestedTools', PAGE)
            }}
            {...injectViewId(ids.calculateAffordabilitySuggestionButton)}
          >
            <Button.Text>{t('in_principal_approval_landing_calculate_affordability')}</Button.Text>
          </Button>
          <Button
            type="secondary"
            onPress={() => {
              navigation.navigate(ROUTES.LOAN_RESULTS_SCREEN)
              sendMortgageEvent('ClickMortgageRates', 'LOCSuggestedTools', PAGE)
            }}
            {...injectViewId(ids.compareMortgageSuggestionButton)}
          >
            <Button.Text>{t('in_principal_approval_landing_compare_mortgages')}</Button.Text>
          </Button>
          <Button type="tertiary" onPress={startOver} {...injectViewId(ids.startOverButton)}>
            <Button.Text>{t('in_principal_approval_landing_start_over')}</Button.Text>
          </Button>
        </View>
      </ScrollView>
      <ActionBanner
        title={title}
        icon={lead.hasEnquired ? CheckRadioCircleCheckboxCheckCheckmarkConfirmFill : CallPhoneOutline}
        isVisible={isCardGone}
        onActionBannerPress={() => {
          page.current?.scrollTo({y: 0})
          sendMortgageEvent('MortgageEnquiry', 'LinkEnquiryWidget', PAGE)
        }}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {gap: 24, padding: 16},
  card: {gap: 12, padding: 20},
  tools: {gap: 12},
})
