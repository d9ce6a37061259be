/*
 * Tells whether the home fits the budget. The state from affordabilityUiAtom chooses the title,
 * the subtitle with its test id, and what stands below: a button to the finance form in the
 * default state, otherwise the details with a way to edit them. Both ways open the same form,
 * whose onUpdateDetails handler writes 'mortgage' to wantedSectionAtom. The component itself
 * remembers only whether the explanation is open.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {AffordabilityState} from '@/core/finance/loanTerms'
import {money} from '@/core/finance/money'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Button} from '@/design-system/button/Button'
import {Icon} from '@/design-system/icon/Icon'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import {ShHomeSparkleOutline} from '@/design-system/icons/ShHomeSparkleOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {withBold} from '@/design-system/text/withBold'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingFactsAtom} from '../../../state/listingUi'
import {wantedSectionAtom} from '../../../state/wantedSectionAtom'
import {LdpScreenTestId, MortgageTestId} from '../../../testIds'
import {listingText} from '../../../texts/listingText'
import {affordabilityUiAtom} from './affordabilityAtoms'
import {FinancialDetailSection} from './FinancialDetailSection'
import {InfoModal} from './InfoModal'

/**
 * A new state needs an entry here, and a title and a subtitle among the texts as well.
 */
const messageIds = {
  [AffordabilityState.Default]: LdpScreenTestId.affordabilityTextDefault,
  [AffordabilityState.InBudget]: LdpScreenTestId.affordabilityTextInBudget,
  [AffordabilityState.OverBudget]: LdpScreenTestId.affordabilityTextOverBudget,
}

export function AffordabilityWidgetContent() {
  // Without a result, the default state with amounts of 0 steps in, so the widget still invites
  // the user to fill in the form. Only null and undefined lead there; a result whose amounts are 0
  // is kept.
  const {
    affordabilityState: state,
    totalMaxLoanSize,
    topUpAmount,
  } = useAtomValue(affordabilityUiAtom) ?? {
    affordabilityState: AffordabilityState.Default,
    totalMaxLoanSize: 0,
    topUpAmount: 0,
  }
  const listing = useAtomValue(listingFactsAtom)
  // Can be empty. openForm is then empty too, which removes the button of the default state and
  // the edit button among the details, while the rest of the widget stays.
  const push = usePush(SHARED_ROUTES.FINANCE_FORM_SCREEN)
  const [isExplained, setExplained] = useState(false)
  const {spacing} = useVandra()
  const want = useSetAtom(wantedSectionAtom)
  // The answer grows above the button that was pressed.
  const openForm = push && (() => push({listing, handlers: {onUpdateDetails: () => want('mortgage')}}))
  // Both sums go along with the subtitle in each state, so its wording may use either of them.
  const amounts = {loan: money(totalMaxLoanSize), missing: money(topUpAmount)}
  // The state's value is itself a part of the text keys, so changing a value means renaming its
  // texts too. InfoModal stays in the tree while it is closed and learns from isVisible when to
  // show.
  return (
    <Surface
      borderWidth={1}
      borderRadius="large"
      testID={LdpScreenTestId.affordabilityWidget}
      style={{padding: spacing('x4'), gap: spacing('x3')}}
    >
      <View style={[styles.row, {gap: spacing('x3')}]}>
        <Icon icon={ShHomeSparkleOutline} width={32} height={32} />
        <View style={[styles.wide, {gap: spacing('x2')}]}>
          <View style={[styles.row, {gap: spacing('x2')}]}>
            <Text typography="label/m" style={styles.wide}>
              {listingText(`affordability_widget.${state}.title`)}
            </Text>
            <Surface.Pressable
              role="button"
              aria-label={listingText('affordability_widget.info_modal.title')}
              hitSlop={12}
              onPress={() => setExplained(true)}
            >
              <Icon icon={InfoCircleTooltipOutline} color="icon/active/secondary" width={24} height={24} />
            </Surface.Pressable>
          </View>
          <Text typography="body/s" testID={messageIds[state]}>
            {withBold(listingText(`affordability_widget.${state}.subtitle`, amounts))}
          </Text>
        </View>
      </View>
      {state === AffordabilityState.Default ? (
        openForm && (
          <Button type="secondary" size="medium" testID={MortgageTestId.checkAffordabilityButton} onPress={openForm}>
            <Button.Text>{listingText('affordability_widget.default.button_text')}</Button.Text>
          </Button>
        )
      ) : (
        <FinancialDetailSection handleEditFinancialDetails={openForm} />
      )}
      <InfoModal isVisible={isExplained} onClose={() => setExplained(false)} />
    </Surface>
  )
}

/**
 * wide gives the text column what the house icon leaves, and the title what the info button
 * leaves, so long texts wrap beside them.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'flex-start'}, wide: {flex: 1}})
