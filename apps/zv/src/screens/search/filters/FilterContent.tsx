import {observer} from 'mobx-react-lite'
import {type ComponentRef, useDeferredValue, useRef} from 'react'
import {ScrollView, View} from 'react-native'
import {dismissMode} from '@/core/keyboard/dismissMode'
import {showField} from '@/core/keyboard/showField'
import {AnimateDuration} from '@/design-system/internal/ExpandingHeight'
import {mapQuickFilterCode} from '@zv/criteria/filters/mapQuickFilterCode'
import {FilterField} from './fields/FilterField'
import type {FilterViewModel} from './FilterViewModel'

/** So many fill the page; the others are drawn once it stands. */
const FIRST_ROWS = 7

interface FilterContentProps {
  viewModel: FilterViewModel
  quickFilterCode?: string
}

export const FilterContent = observer(function FilterContent({viewModel, quickFilterCode}: FilterContentProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const view = useRef({top: 0, height: 0})
  const tops = useRef<Record<string, number>>({})
  const isWhole = useDeferredValue(true, false)

  const wanted = quickFilterCode && mapQuickFilterCode(quickFilterCode)
  const rows = viewModel.filterComponentList.filter(row => viewModel.isVisible(row))

  /** What opens near the lower edge comes up, so that there is something to see of it. */
  function bringUp(id: string) {
    const {top, height} = view.current
    if (tops.current[id] > top + height * 0.6) scroller.current?.scrollTo({y: tops.current[id] - height * 0.3})
  }

  return (
    <ScrollView
      ref={scroller}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissMode}
      scrollEventThrottle={100}
      onLayout={({nativeEvent: {layout}}) => {
        // With the first letter the foot tells what is chosen, and leaves less room.
        if (layout.height < view.current.height) showField()
        view.current.height = layout.height
      }}
      onScroll={({nativeEvent}) => void (view.current.top = nativeEvent.contentOffset.y)}
    >
      {(isWhole || wanted ? rows : rows.slice(0, FIRST_ROWS)).map(row => {
        const [id] = row.id
        const isWanted = row.id.some(filter => filter === wanted)
        return (
          <View
            key={id}
            onLayout={({nativeEvent}) => {
              tops.current[id] = nativeEvent.layout.y
              if (isWanted) bringUp(id)
            }}
          >
            <FilterField
              row={row}
              viewModel={viewModel}
              isExpand={row.viewAttributes.isExpand || isWanted}
              // The content has grown by then.
              onExpand={() => setTimeout(() => bringUp(id), AnimateDuration.Enter)}
            />
          </View>
        )
      })}
    </ScrollView>
  )
})
