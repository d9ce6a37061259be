import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {NO_NETWORK_MESSAGE} from '@/core/older/network/errorRecords'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Image} from '@zv/kit/basics/image/Image'
import {Text} from '@zv/kit/basics/text/Text'
import {NoResultImage} from '@zv/kit/images/images'
import {CommonError} from '@zv/kit/layouts/error/CommonError'
import {NetworkError} from '@zv/kit/layouts/error/NetworkError'
import {useTheme} from '@zv/kit/styles/theme'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {AbsoluteLoader} from './AbsoluteLoader'
import {listStyles} from './listStyles'

/** In place of the results: they are on their way, or why there are none. */
export const ListEmpty = observer(function ListEmpty({viewModel}: {viewModel: SearchResultsViewModel}) {
  const {t} = useLocale()
  const {colors, getCurrentThemeStyle} = useTheme()
  const {searchResultScreen} = useAutomationTest()
  const styles = getCurrentThemeStyle(listStyles)

  if (viewModel.error) {
    const Failure = viewModel.error === NO_NETWORK_MESSAGE ? NetworkError : CommonError
    return <Failure onRetry={() => void viewModel.loadFirst()} />
  }
  if (!viewModel.isFinishedLoading) return <AbsoluteLoader />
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
})
