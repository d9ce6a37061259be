/*
 * Shows a menu of help pages with the app's version below it. The rows are a fixed table, from
 * which those that can't be opened here are left out before the menu is built. One store object
 * decides whether the rating row appears, opens the store's page, and is handed to the version
 * part for its update check.
 */
import {useState} from 'react'
import {Platform, ScrollView, StyleSheet, View} from 'react-native'
import {DeeplinkAppStore} from '@/core/app-store/DeeplinkAppStore'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {isOffered} from '@/core/navigation/offeredRoutes'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {Menu} from '@zv/kit/layouts/menu/Menu'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {AppVersion} from './AppVersion'
import {helpTexts} from './texts/helpTexts'

/**
 * Waits for the texts first, so that the menu has its titles on the first render.
 */
export async function loadHelpAndSupportScreen() {
  await helpTexts.load()
  return HelpAndSupportScreen
}

/**
 * The order here is the order on screen. A null route marks the row that leads to the app store
 * instead of a screen. The const assertion keeps the literal names, which lets the compiler check
 * them as text keys, routes and ids.
 */
const rows = [
  {titleId: 'property_guides', route: 'PROPERTY_GUIDES_SCREEN', testId: 'propertyGuides'},
  {titleId: 'terms_of_service', route: 'TERMS_OF_SERVICE_SCREEN', testId: 'termsService'},
  {titleId: 'about_us', route: 'ABOUT_US_SCREEN', testId: 'aboutUs'},
  {titleId: 'feedback', route: 'FEEDBACK_SCREEN', testId: 'feedback'},
  {titleId: 'rate_us', route: null, testId: 'rateUs'},
  {titleId: 'privacy_policy', route: 'VIEW_PRIVACY_POLICY_SCREEN', testId: 'privacyPolicy'},
] as const

function HelpAndSupportScreen({navigation}: Pick<ScreenProps<'HELP_AND_SUPPORT_SCREEN'>, 'navigation'>) {
  const {t} = useLocale()
  const {supportScreen} = useAutomationTest()
  // Created once and kept across renders, as the update service below holds on to the one it was
  // first given.
  const [store] = useState(() => new DeeplinkAppStore({platform: Platform}))
  // A row with a route needs that route to be on offer; the row without one needs a store page to
  // link to.
  const items = rows
    .filter(({route}) => (route ? isOffered(ROUTES[route]) : store.hasPage))
    .map(({titleId, route, testId}) => ({code: titleId, description: t(titleId), id: supportScreen[testId], route}))

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View>
        <Menu items={items} onPress={({route}) => (route ? navigation.navigate(ROUTES[route]) : void store.link())} />
      </View>
      <AppVersion store={store} />
    </ScrollView>
  )
}

/**
 * The content grows to at least the height of the page, so with few rows the version is pushed to
 * the bottom; with many it follows after a gap of 48.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  content: {flexGrow: 1, justifyContent: 'space-between', gap: 48},
})
