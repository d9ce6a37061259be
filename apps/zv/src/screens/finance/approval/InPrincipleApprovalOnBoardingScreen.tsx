/*
 * Asks the loan questions one below the other and lets each answer decide what appears next. The
 * screen holds no answers itself: a choice goes through the question's answer function to the
 * shared lead model, and as an observer the screen renders again from what the model then says.
 * Once the model counts as answered, a button leads to the result screen, which reads the same
 * model and so gets no answers as parameters.
 */
import {observer} from 'mobx-react-lite'
import {useRef, type ComponentRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {BottomShelf} from '@zv/kit/controls/buttons/BottomShelf'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {financeMembers} from '../financeMembers'
import {questions} from './questions'
import {approvalTexts} from './texts/approvalTexts'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    IN_PRINCIPLE_APPROVAL_ON_BOARDING_SCREEN: {isFromListings?: boolean}
  }
}

/**
 * The component is handed out after its texts have loaded; if loading fails, the promise rejects
 * and there is no screen to show.
 */
export async function loadInPrincipleApprovalOnBoardingScreen() {
  await approvalTexts.load()
  return InPrincipleApprovalOnBoardingScreen
}

/** A few questions about a loan, each following from the answer before. */
const InPrincipleApprovalOnBoardingScreen = observer(function InPrincipleApprovalOnBoardingScreen({
  navigation,
}: ScreenProps<'IN_PRINCIPLE_APPROVAL_ON_BOARDING_SCREEN'>) {
  const {t} = useLocale()
  const {ipaScreen: ids} = useAutomationTest()
  const {inPrincipleApprovalLeadModel: lead} = useStore(financeMembers)
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const showLast = () => list.current?.scrollToEnd()
  // Filtering keeps the order of the questions list. The last condition matters when an earlier
  // answer changes: with Searching and a purchase time given, a switch to Viewing makes the
  // purchase time active again and empties the next step, which would otherwise vanish with no way
  // on.
  const asked = questions.filter(
    ({name, index}) => lead.answers[name] !== '' || index === lead.activeQuestionIndex || (name === 'nextStep' && lead.asksNextStep),
  )
  // The button can go away again. An offer plan of Yes completes the questions, but changing it to
  // No opens the next step and hides the button until that is answered.
  return (
    <View style={styles.page}>
      {/* The next question comes into sight by itself, and stays there when the button comes. */}
      <ScrollView ref={list} contentContainerStyle={styles.content} onContentSizeChange={showLast} onLayout={showLast}>
        {asked.map(({name, title, id, options, answer}) => (
          <View key={name} role="radiogroup" aria-label={t(title)} {...injectGroupId(ids[id])}>
            <Text role="heading" aria-level={2} typography="label/l">
              {t(title)}
            </Text>
            <RadioGroup value={lead.answers[name]} onValueChange={value => answer(lead, value)}>
              {options.map(({label, value}) => (
                <RadioGroup.Radio key={value} value={value} style={styles.option} {...injectViewId(label)}>
                  <RadioGroup.Radio.Label>{t(label)}</RadioGroup.Radio.Label>
                </RadioGroup.Radio>
              ))}
            </RadioGroup>
          </View>
        ))}
      </ScrollView>
      {lead.isAnswered ? (
        <BottomShelf
          primaryLabel={t('in_principle_approval_lets_go')}
          onPressPrimary={() => navigation.navigate(ROUTES.IN_PRINCIPLE_APPROVAL_RESULT_SCREEN, {})}
          primaryId={ids.letsGoButton}
        />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {gap: 24, padding: 16, paddingBottom: 32},
  option: {paddingHorizontal: 0, paddingVertical: 12},
})
