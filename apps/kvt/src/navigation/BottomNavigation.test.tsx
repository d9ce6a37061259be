/*
 * Draws the bar within real tabs, presses one, and checks both the screen that opens and the last
 * event told.
 */
import {fireEvent, screen} from '@testing-library/react'
import {createTabs, type TabBarProps} from '@/core/navigation/tabs/createTabs'
import {analyticsSink} from '@/platform/analytics-sink'
import {BottomNavigation} from './BottomNavigation'
import {renderInApp} from './testing/renderInApp'

test('a pressed tab opens, and its event says which it was', async () => {
  const Tabs = createTabs()
  renderInApp(
    <Tabs.Navigator tabBar={(props: TabBarProps) => <BottomNavigation {...props} />}>
      <Tabs.Screen name="Home">{() => null}</Tabs.Screen>
      <Tabs.Screen name="Saved">{() => 'Nothing saved yet'}</Tabs.Screen>
    </Tabs.Navigator>,
  )
  // No label or title is set, so the button goes by the route's name.
  fireEvent.click(screen.getByRole('button', {name: 'Saved'}))
  // The first tab draws nothing, so this text proves that the second one opened.
  await screen.findByText('Nothing saved yet')
  expect(analyticsSink.told.at(-1)).toEqual({
    name: 'navigation',
    facts: expect.objectContaining({event_category: 'navigation', event_source: 'footer', event_label: 'Saved', event_target: 'Saved'}),
  })
})
