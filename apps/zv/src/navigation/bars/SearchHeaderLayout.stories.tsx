/*
 * Shows the search header above a list long enough to scroll, to try by hand how the two move
 * together. The selected tab is held here and handed back to the layout, which reports a choice
 * through onTabSelect.
 */
import {useState} from 'react'
import {searchOptions} from '@/core/automation/tables/search'
import {StoreContext} from '@/core/store/StoreContext'
import type {FilterTypeCode} from '@zv/criteria/config/filterCodes'
import {Text} from '@zv/kit/basics/text/Text'
import {View} from '@zv/kit/basics/view/View'
import {SearchBar} from '@zv/kit/controls/search/SearchBar'
import {SearchHeaderLayout} from './SearchHeaderLayout'

/**
 * The frame is 400 high, and 30 rows with 16 of padding above and below need at least 30 * 32 =
 * 960, so there is something to scroll.
 */
function Live() {
  const [tab, setTab] = useState<FilterTypeCode>('sale')
  // Holds just the one flag, and the cast to never gets it past the type of the full store. A
  // component in this tree that reads another part of the store finds undefined, so extend this
  // object when one does.
  const store = {appState: {isSellTabInSearchBarEnabled: true}}
  return (
    <StoreContext value={store as never}>
      <View style={{height: 400, marginHorizontal: -16}}>
        <SearchHeaderLayout
          id={searchOptions}
          selectedTab={tab}
          onTabSelect={setTab}
          renderNavBar={() => (
            <Text type={Text.types.Headline4} style={{padding: 16}}>
              Zorvani
            </Text>
          )}
          renderSearchBar={() => (
            <View style={{flexDirection: 'row'}}>
              <SearchBar isOutlined editable={false} value="" placeholder="Search Location" />
            </View>
          )}
        >
          {Array.from({length: 30}, (_, row) => (
            <Text key={row} style={{padding: 16}}>
              Listing {row + 1}
            </Text>
          ))}
        </SearchHeaderLayout>
      </View>
    </StoreContext>
  )
}

/**
 * Live is rendered as an element and not called, because it uses state.
 */
export const stories = [{title: 'Scroll it', render: () => <Live />}]
