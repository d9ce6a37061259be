/*
 * Shows an agent's services as small labels, the first few at once and the others on demand. One
 * piece of local state drives the number of labels, the text of the button and what a screen
 * reader is told. The choice isn't stored, so a page opened anew starts folded.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Section} from '../Section'

/**
 * This bounds both the labels and the button: 4 services show in full without a button, 5 show 4
 * of them and the button.
 */
const FIRST = 4

/** What the agent does for people. */
export function SpecialitiesServices({services}: {services: readonly string[]}) {
  const {t} = useLocale()
  const styles = useStyles()
  const {agentProfileScreen: ids} = useAutomationTest()
  // The setter serves both ways, as the button passes the opposite of the present state. When
  // expanded, slice gets undefined as its end and so runs to the end of the list.
  const [isExpanded, expand] = useState(false)
  // Stands after the hooks, which React needs to be called in the same order on each render. The
  // services are their own keys below, so a text should occur only once in the list.
  if (!services.length) return null
  return (
    <Section id={ids.specialitiesAndServices} title={t('agent_about_services')}>
      <View style={styles.services}>
        {services.slice(0, isExpanded ? undefined : FIRST).map((service, index) => (
          <View key={service} style={styles.service}>
            <Text typography="body/xs" {...injectViewId(`${ids.service}-${index}`)}>
              {service}
            </Text>
          </View>
        ))}
      </View>
      {services.length > FIRST ? (
        <Button
          type="secondary"
          size="medium"
          aria-expanded={isExpanded}
          style={{alignSelf: 'flex-start'}}
          onPress={() => expand(!isExpanded)}
          {...injectViewId(isExpanded ? ids.showLessButton : ids.showMoreButton)}
        >
          <Button.Text>{t(isExpanded ? 'show_less' : 'show_more')}</Button.Text>
        </Button>
      ) : null}
    </Section>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  services: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing('x2')},
  service: {
    paddingHorizontal: spacing('x3'),
    paddingVertical: spacing('x2'),
    borderRadius: borderRadius('full'),
    backgroundColor: color('fill/neutral/primary'),
  },
}))
