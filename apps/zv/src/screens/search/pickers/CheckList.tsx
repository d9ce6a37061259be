/*
 * Lists the districts that the view model holds, with a row for all of them on top, and opens the
 * areas of the chosen one right below it. Presses go to the view model, and the observer draws
 * again from its district and areaCodes. Layout and scroll events leave the visible stretch in a
 * ref, which reveal compares with the chosen block to scroll no further than needed.
 */
import {observer} from 'mobx-react-lite'
import {useRef, type ComponentRef} from 'react'
import {ScrollView, View} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {MinusLargeOutline} from '@/design-system/icons/MinusLargeOutline'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import {MultiselectRow} from '@zv/kit/controls/multiselect/MultiselectRow'
import {PlaceRow} from './PlaceRow'
import type {SelectDistrictsViewModel} from './SelectDistrictsViewModel'

/** The districts of a state, of which one can be chosen, with its areas below it. */
export const CheckList = observer(function CheckList({viewModel}: {viewModel: SelectDistrictsViewModel}) {
  const styles = useStyles()
  const {t} = useLocale()
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  // A ref, since scrolling changes it many times and nothing drawn depends on it. While height is
  // still 0, any block counts as too tall and goes to the top.
  const sight = useRef({top: 0, height: 0})
  const {district: chosen, areaCodes} = viewModel

  /** The chosen district comes into sight with its areas, as far as there is room. */
  function reveal(top: number, height: number) {
    // A block above the visible stretch, or taller than it, is aligned by its top; one that ends
    // below it, by its bottom. With from 500 and room 500, a block at 900 of height 200 ends at
    // 1100, past 1000, so the list scrolls to 600. At height 700 it would scroll to 900.
    const {top: from, height: room} = sight.current
    if (top < from || height > room) list.current?.scrollTo({y: top})
    else if (top + height > from + room) list.current?.scrollTo({y: top + height - room})
  }

  return (
    <ScrollView
      ref={list}
      scrollEventThrottle={16}
      onLayout={({nativeEvent}) => (sight.current.height = nativeEvent.layout.height)}
      onScroll={({nativeEvent}) => (sight.current.top = nativeEvent.contentOffset.y)}
    >
      <PlaceRow name={t('all_district')} isChosen={!chosen} onPress={() => viewModel.toggleDistrictSelection()}>
        {chosen ? null : <Icon icon={CheckSmallCheckmarkOutline} />}
      </PlaceRow>
      <Divider style={styles.divider} />
      {viewModel.all.map(district => {
        // Compared by identity: the view model's district has to be the very object from its list,
        // as a copy with the same code would open no areas.
        const isChosen = district === chosen
        const {code, description, areas = []} = district
        // No area codes at all also means the whole district, so it gets the check mark; the minus
        // stands for some of its areas.
        const isWhole = viewModel.isAllAreasSelected(district) || areaCodes.length === 0
        return (
          <View key={code} onLayout={isChosen ? ({nativeEvent: {layout}}) => reveal(layout.y, layout.height) : undefined}>
            <PlaceRow name={description} isChosen={isChosen} onPress={() => viewModel.toggleDistrictSelection(district)}>
              {isChosen ? <Icon icon={isWhole ? CheckSmallCheckmarkOutline : MinusLargeOutline} /> : null}
            </PlaceRow>
            {isChosen && areas.length > 0 ? (
              <View style={styles.areas}>
                {areas.map(area => (
                  <MultiselectRow
                    key={area.code}
                    item={area}
                    checked={areaCodes.includes(area.code)}
                    onPress={() => viewModel.toggleAreaSelection(area)}
                  />
                ))}
              </View>
            ) : null}
          </View>
        )
      })}
    </ScrollView>
  )
})

const useStyles = themedStyles(({color}) => ({
  divider: {marginHorizontal: 16},
  areas: {paddingStart: 16, backgroundColor: color('fill/neutral/primary')},
}))
