import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {NO_NETWORK_MESSAGE} from '@/core/older/network/errorRecords'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Preloader} from '@zv/kit/basics/preloader/Preloader'
import {Text} from '@zv/kit/basics/text/Text'
import {TextButton} from '@zv/kit/controls/buttons/TextButton'
import {useTheme} from '@zv/kit/styles/theme'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {listStyles} from './listStyles'

/** Below the last result: more is on its way, or could not be had. */
export const ListFooter = observer(function ListFooter({viewModel}: {viewModel: SearchResultsViewModel}) {
  const {t} = useLocale()
  const {footer, retry} = useTheme().getCurrentThemeStyle(listStyles)
  const {bottom} = useSafeAreaInsets()
  if (!viewModel.data.length || viewModel.hasReachedEnd) return <View style={{height: bottom}} />
  return (
    <View style={footer}>
      {viewModel.error ? (
        <>
          <Text>{t(viewModel.error === NO_NETWORK_MESSAGE ? 'no_network_error' : 'common_error_message')}</Text>
          <TextButton title={t('retry')} style={retry} onPress={() => void viewModel.loadMore()} />
        </>
      ) : (
        <Preloader size="small" />
      )}
    </View>
  )
})
