/*
 * Draws a fixed card with a heading and three lines of advantages, each with a check mark. It
 * loads nothing and reacts to nothing; only the texts depend on the locale.
 */
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'

/**
 * The order here is the order on the page, and the position also ends up in the test id of each
 * line, so moving an entry changes the ids.
 */
const benefits = ['loan_result_benefits_1', 'loan_result_benefits_2', 'loan_result_benefits_3'] as const

export function Benefits() {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  return (
    <Surface backgroundColor="fill/neutral/primary" borderRadius="medium" style={styles.band} {...injectGroupId(ids.zvFinanceBenefits)}>
      <Text role="heading" aria-level={2} typography="label/l" {...injectViewId(ids.whyZvFinanceText)}>
        {t('why_zorvani_finance')}
      </Text>
      {benefits.map((benefit, index) => (
        <View key={benefit} style={styles.line}>
          <Icon icon={CheckSmallCheckmarkOutline} color="icon/success/primary" />
          <Text typography="body/s" style={styles.text} {...injectViewId(`${ids.zvFinanceBenefitsText}-${index}`)}>
            {t(benefit)}
          </Text>
        </View>
      ))}
    </Surface>
  )
}

/**
 * The text takes the width left beside the icon, so that a long line wraps instead of running out
 * of the row.
 */
const styles = StyleSheet.create({band: {gap: 8, padding: 16}, line: {flexDirection: 'row', gap: 8}, text: {flex: 1}})
