import {useNavigation} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import {capitalize} from '@/core/text/words'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {isDeveloperBuild} from '@zv/base/developer-options/isDeveloperBuild'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'

/** Names a page that is still to come. */
export function UnbuiltScreen({name}: {name: string}) {
  const navigation = useNavigation()
  const {t} = useLocale()
  return (
    <View style={styles.page}>
      <Text typography="label/l">{readable(name)}</Text>
      <Text typography="body/s" color="text/neutral/primary">
        {t('page_in_progress')}
      </Text>
      {isDeveloperBuild && (
        <Button type="tertiary" onPress={() => navigation.navigate(ROUTES.DEVELOPER_OPTIONS)}>
          <Button.Text>Developers’ page</Button.Text>
        </Button>
      )}
    </View>
  )
}

/** "My activities" for MY_ACTIVITIES_TAB. */
const readable = (name: string) =>
  capitalize(
    name
      .replace(/(_(SCREEN|TAB|STACK|NAVIGATOR))+$/, '')
      .replaceAll('_', ' ')
      .toLowerCase(),
  )

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24},
})
