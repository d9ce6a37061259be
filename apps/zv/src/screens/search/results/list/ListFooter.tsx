/*
 * Closes the list with a small loader, a failure that can be retried, or bare room for the safe
 * area.
 */
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Preloader} from '@zv/kit/basics/preloader/Preloader'
import {LoadFailure} from '@zv/kit/layouts/error/LoadFailure'
import {useTheme} from '@zv/kit/styles/theme'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {listStyles} from './listStyles'

/** Below the last result: more is on its way, or could not be had. */
export const ListFooter = observer(function ListFooter({viewModel}: {viewModel: SearchResultsViewModel}) {
  const {footer} = useTheme().getCurrentThemeStyle(listStyles)
  const {bottom} = useSafeAreaInsets()
  // This comes first: with no rows, loading and failure are left to whatever stands in their
  // place, and after the last page a loader would never go away.
  if (!viewModel.data.length || viewModel.hasReachedEnd) return <View style={{height: bottom}} />
  if (viewModel.failure) return <LoadFailure failure={viewModel.failure} isRow onRetry={() => void viewModel.loadMore()} />
  return (
    <View style={footer}>
      <Preloader size="small" />
    </View>
  )
})
