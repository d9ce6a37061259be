/*
 * Shows what the given answers lead to, either a tool with advice as the second choice or advice
 * alone. The lead model boils the answers down to one enquiry type, and that type is the key into
 * the table of tools, which supplies the text, icon, route and test ids together. Both ways out
 * send their tracking event before they navigate.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {DollarCurrencyMoneyCoinUsdOutline} from '@/design-system/icons/DollarCurrencyMoneyCoinUsdOutline'
import {PercentSalesOutline} from '@/design-system/icons/PercentSalesOutline'
import {RotateClockwiseRotateOutline} from '@/design-system/icons/RotateClockwiseRotateOutline'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {BottomShelf} from '@zv/kit/controls/buttons/BottomShelf'
import {Foot} from '@zv/kit/layouts/Foot'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {financeMembers} from '../financeMembers'
import {approvalTexts} from './texts/approvalTexts'
import {useMortgageSegmentEvent} from './useMortgageSegmentEvent'

/**
 * Waits for the texts, so the component is not handed out before they have loaded.
 */
export async function loadInPrincipleApprovalResultScreen() {
  await approvalTexts.load()
  return InPrincipleApprovalResultScreen
}

/** The tool that helps with each kind of question. */
const tools = {
  Refinancing: {
    text: 'in_principle_approval_result_save_more',
    action: 'in_principle_approval_result_try_refinancing_tool',
    icon: RotateClockwiseRotateOutline,
    route: 'REFINANCING_TOOL_SCREEN',
    textId: 'morvixResultText',
    buttonId: 'tryMorvixButton',
  },
  LoanResults: {
    text: 'in_principle_approval_result_compare_latest_mortgages',
    action: 'in_principle_approval_result_compare_mortgages',
    icon: PercentSalesOutline,
    route: 'LOAN_RESULTS_SCREEN',
    textId: 'compareMortgageResultText',
    buttonId: 'compareMortgageButton',
  },
  AffordabilityCalculator: {
    text: 'in_principle_approval_result_get_affordability',
    action: 'in_principle_approval_result_estimate_affordability',
    icon: DollarCurrencyMoneyCoinUsdOutline,
    route: 'AFFORDABILITY_CALCULATOR_SCREEN',
    textId: 'affordabilityResultText',
    buttonId: 'estimateAffordabilityButton',
  },
} as const

/** What follows from the answers: a tool to use alone, or an expert to ask. */
const InPrincipleApprovalResultScreen = observer(function InPrincipleApprovalResultScreen({
  navigation,
}: ScreenProps<'IN_PRINCIPLE_APPROVAL_RESULT_SCREEN'>) {
  const {t} = useLocale()
  const {ipaScreen: ids} = useAutomationTest()
  // Taken from the model during render, so the observer notes it and the screen follows when the
  // answers change.
  const {enquiryType} = useStore(financeMembers).inPrincipleApprovalLeadModel
  const {sendMortgageWebViewNavigateEvent, sendIpaEnquiryScreenEvent} = useMortgageSegmentEvent()
  // The keys of the table must match the names of the enquiry types exactly. Rates as the next
  // step gives LoanResults and so the mortgage comparison; an offer plan of Yes has no next step,
  // gives Generic and finds no tool. InPrincipleApproval has no entry either, so it too leads to
  // the expert. The cast is needed because the check with "in" does not narrow the key for
  // TypeScript.
  const tool = enquiryType in tools ? tools[enquiryType as keyof typeof tools] : undefined

  // Relies on a tool being there: it is wired up just in the branch that has one, which is what
  // the assertion on the route rests on.
  function openTool() {
    sendMortgageWebViewNavigateEvent()
    navigation.navigate(ROUTES[tool!.route])
  }

  // Serves as the second button beside a tool and as the main one without it.
  function goToInPrincipleApprovalEnquiryScreen() {
    sendIpaEnquiryScreenEvent()
    navigation.navigate(ROUTES.IN_PRINCIPLE_APPROVAL_ENQUIRY_SCREEN)
  }

  // Without a tool the coin icon and the expert's text step in, and the group gets no id. The
  // affordability tool has the same coin icon, so the text is what tells the two apart.
  return (
    <View style={styles.page}>
      <View style={styles.verdict} {...injectGroupId(tool && ids[tool.textId])}>
        <Icon icon={tool?.icon ?? DollarCurrencyMoneyCoinUsdOutline} width={72} height={72} />
        <Text role="heading" aria-level={2} typography="title/xs" style={styles.centred}>
          {t(tool?.text ?? 'ipa_result_expert')}
        </Text>
      </View>
      <Foot>
        {tool ? (
          <BottomShelf
            style={styles.shelf}
            primaryLabel={t(tool.action)}
            onPressPrimary={openTool}
            secondaryLabel={t('in_principle_approval_result_get_advice')}
            onPressSecondary={goToInPrincipleApprovalEnquiryScreen}
            primaryId={ids[tool.buttonId]}
            secondaryId={ids.lookingForAdviceButton}
          />
        ) : (
          <BottomShelf
            primaryLabel={t('in_principle_approval_result_get_advice')}
            onPressPrimary={goToInPrincipleApprovalEnquiryScreen}
            primaryId={ids.lookingForAdviceButton}
          />
        )}
      </Foot>
    </View>
  )
})

/**
 * The verdict takes the height that the foot leaves over, which centres it in the space above the
 * buttons.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  verdict: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32},
  centred: {textAlign: 'center'},
  shelf: {gap: 12},
})
