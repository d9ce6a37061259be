/*
 * Fills a route whose page is still to come with a centred notice. Developer builds also show the
 * name handed in and a button that leads to the developers' options; other builds get the notice
 * alone.
 */
import {useNavigation} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {isDeveloperBuild} from '@/core/developer/isDeveloperBuild'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'

/** Stands in for a page that is still to come; developers read its name. */
export function UnbuiltScreen({name}: {name: string}) {
  // Read from context, as the component is handed a name and no navigation prop.
  const navigation = useNavigation()
  const {t} = useLocale()
  return (
    <View style={styles.page}>
      <Text typography="label/l">{t('page_in_progress')}</Text>
      {isDeveloperBuild && (
        <>
          <Text color="text/active/secondary">{name}</Text>
          <Button type="tertiary" onPress={() => navigation.navigate(ROUTES.DEVELOPER_OPTIONS)}>
            <Button.Text>Developers’ page</Button.Text>
          </Button>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24},
})
