/*
 * Draws a titled row of cards that scrolls sideways, one for each service that
 * `usePromotionalServices` returns. The hook supplies translated texts, icons and press handlers,
 * so nothing here knows where a button leads. The styles come from the theme.
 */
import {ScrollView, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Button} from '@zv/kit/controls/buttons/vandra-button/Button'
import {usePromotionalServices} from './usePromotionalServices'

/** Stands between two results. */
export function PromotionalServices() {
  const {t} = useLocale()
  const styles = useStyles()
  const services = usePromotionalServices()
  // Comes after the hooks, which React needs to run in the same order on each render. An empty
  // list draws no heading either.
  if (!services.length) return null
  // A description of several lines gets check marks: the valuation has three lines and shows them,
  // the loan has one and stays plain text. The lines serve as their own keys, so two lines of a
  // card must not be the same.
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} typography="title/xs" style={styles.title}>
        {t('promotional_services.title')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {services.map(({id, icon, title, description, action}) => (
          <View key={id} style={styles.card}>
            <View style={styles.header}>
              <View style={styles.icon}>
                <Icon {...icon} width={35} height={35} />
              </View>
              <Text typography="label/m" style={styles.text}>
                {title}
              </Text>
            </View>
            <View style={styles.description}>
              {description.map(text => (
                <View key={text} style={styles.line}>
                  {description.length > 1 ? <Icon icon={CheckSmallCheckmarkOutline} color="icon/active/secondary" /> : null}
                  <Text typography="body/xs" style={styles.text}>
                    {text}
                  </Text>
                </View>
              ))}
            </View>
            <Button type="dark" onPress={action.onPress}>
              <Button.Text>{action.title}</Button.Text>
            </Button>
          </View>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * The side padding is on the title and on the scrolled content, not on the block, so cards can
 * slide up to its edges. The icon's circle is its size of 50 with a radius of 25.
 */
const useStyles = themedStyles(({color, spacing}) => ({
  block: {paddingVertical: 18},
  title: {marginBottom: spacing('x4'), paddingHorizontal: spacing('x4')},
  row: {gap: spacing('x4'), paddingHorizontal: spacing('x4')},
  card: {width: 285, minHeight: 216, padding: spacing('x3'), borderRadius: 16, backgroundColor: color('fill/neutral/primary')},
  header: {flexDirection: 'row', alignItems: 'center', gap: spacing('x3'), marginBottom: spacing('x3')},
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: color('fill/neutral/secondary'),
  },
  text: {flex: 1},
  // The buttons of both cards stand in one line.
  description: {flexGrow: 1, marginBottom: 14},
  line: {flexDirection: 'row', gap: spacing('x2')},
}))
