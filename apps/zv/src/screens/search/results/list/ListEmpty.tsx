/*
 * Fills the space of the rows while there are none, going by the state of the view model's load: a
 * loader, a failure, or a picture with two lines of text. Once there are results it draws nothing,
 * as the rows themselves belong to the list.
 */
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Loaded} from '@/core/loading/Loaded'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Image} from '@zv/kit/basics/image/Image'
import {Text} from '@zv/kit/basics/text/Text'
import {NoResultImage} from '@zv/kit/images/images'
import {LoadFailure} from '@zv/kit/layouts/error/LoadFailure'
import {useTheme} from '@zv/kit/styles/theme'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {AbsoluteLoader} from './AbsoluteLoader'
import {listStyles} from './listStyles'

/** In place of the results: they are on their way, or why there are none. */
export const ListEmpty = ({viewModel}: {viewModel: SearchResultsViewModel}) => (
  <Loaded load={viewModel} loading={<AbsoluteLoader />} failed={LoadFailure} empty={<NoHomes />}>
    {() => null}
  </Loaded>
)

/**
 * Takes no criteria and so has no buttons, unlike the exported component of the same name in
 * NoHomes.tsx, which can lead on to other filters or places.
 */
function NoHomes() {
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
    </View>
  )
}
