import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Image} from '@zv/kit/basics/image/Image'
import {Text} from '@zv/kit/basics/text/Text'
import {NoResultImage} from '@zv/kit/images/images'
import {useTheme} from '@zv/kit/styles/theme'
import {listStyles} from './listStyles'

/** Stands in place of the results. */
export function NoHomes({onChangePlace}: {onChangePlace?: () => void}) {
  const {t} = useLocale()
  const {colors, getCurrentThemeStyle} = useTheme()
  const {searchResultScreen} = useAutomationTest()
  const styles = getCurrentThemeStyle(listStyles)
  return (
    <View style={styles.emptyContainer}>
      <Image source={NoResultImage} contentFit="contain" style={styles.illustration} />
      <Text type={Text.types.Title1} color={colors.zv_black} style={styles.emptyMessage} id={searchResultScreen.noSearchResult}>
        {t('common_empty_result_message')}
      </Text>
      <Text color={colors.zv_black} style={styles.emptyDescription}>
        {t('srp_empty_result_description')}
      </Text>
      {onChangePlace ? (
        <Button style={styles.anotherPlace} onPress={onChangePlace}>
          <Button.Text>{t('try_another_place')}</Button.Text>
        </Button>
      ) : null}
    </View>
  )
}
