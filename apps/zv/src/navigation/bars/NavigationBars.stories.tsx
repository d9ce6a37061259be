/*
 * Lists examples of the bars and their buttons, each a title with a function that renders it. The
 * search examples go through a small wrapper that holds the typed text, because the search bar
 * keeps none itself.
 */
import {useState, type ComponentProps} from 'react'
import {View} from 'react-native'
import {getIcons} from '@zv/base/hooks/getIcons'
import {NavigationBar} from './NavigationBar'
import {NavigationBarRightButton} from './NavigationBarRightButton'
import {NavigationSearchBar} from './NavigationSearchBar'
import {VandraNavigationBar} from './VandraNavigationBar'

/**
 * The given props are spread last, so an example can override each default, the value included. No
 * navigation is passed, so going back does nothing here.
 */
function Search(props: Partial<ComponentProps<typeof NavigationSearchBar>>) {
  const [value, setValue] = useState('Orchard')
  return <NavigationSearchBar autoFocus={false} withShadow value={value} onValueChange={setValue} {...props} />
}

/**
 * NavigationBar reads its navigation from context, so the examples have to be shown inside a
 * navigation container.
 */
export const stories = [
  {
    title: 'A page',
    render: () => <NavigationBar titleType="title" options={{title: 'Reef at King’s Dock'}} rightButtonIcon={getIcons().share} />,
  },
  {title: 'A page to close', render: () => <VandraNavigationBar withDropShadow title="Verify your mobile number" />},
  {
    title: 'What people do with a home',
    // The entries come from getIcons itself, so an icon added there appears here without a change.
    // Its key doubles as the label read aloud.
    render: () => (
      <View style={{flexDirection: 'row', gap: 16}}>
        {Object.entries(getIcons()).map(([role, icon]) => (
          <NavigationBarRightButton key={role} icon={icon} accessibilityLabel={role} />
        ))}
      </View>
    ),
  },
  {title: 'Search', render: () => <Search />},
  {title: 'Search, outlined', render: () => <Search isOutlined />},
  {title: 'A search to change elsewhere', render: () => <Search isOutlined type="static-with-reset" title="New launches" />},
  {title: 'The way to the map', render: () => <Search type="static" isLeftButtonVisible={false} rightButtonType="map" />},
]
