import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {succeededOr} from '@/core/network/Result'
import type {SectionProps} from '@/core/sections/SectionProps'
import {SectionTitle} from '@/core/sections/SectionTitle'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {offeredOf, useOpenDestination} from '@zv/navigation/destinations'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {sectionTexts} from '../sections/texts/sectionTexts'
import {useDailyLoad} from '../sections/useDailyLoad'
import {LatestProject} from './LatestProject'
import {projectMembers} from './projectMembers'

const GAP = 12
const MARGIN = 16
const WIDE = 700

export async function loadLatestProjects() {
  await sectionTexts.load()
  return LatestProjects
}

/** Homes that are not built yet, two in a row. */
const LatestProjects = observer(function LatestProjects({onSettled}: SectionProps) {
  const {t} = useLocale()
  const {latestProjectLabel, latestProjectCounter, newProjectSeeAllButton} = useAutomationTest().homeScreen
  const navigation = useNavigation<AppNavigation>()
  const openDestination = useOpenDestination()
  const {latestProjects} = useStore(projectMembers)
  const {isLoaded, result} = latestProjects
  const {width} = useWindowDimensions()
  useDailyLoad(latestProjects)
  useEffect(() => {
    if (isLoaded) onSettled()
  }, [isLoaded, onSettled])

  const projects = succeededOr(result, [])
  if (!projects.length) return null

  const columns = width > WIDE ? 4 : 2
  const cardWidth = Math.floor((width - 2 * MARGIN - (columns - 1) * GAP) / columns)
  function open(listing: ListingRecord) {
    const analyticsInfo = {originPage: AnalyticOrigin.HomePage}
    navigation.navigate(ROUTES.LISTING_DETAILS_STACK, {listing, isDeveloperProject: listing.isDeveloperProject, analyticsInfo})
  }
  return (
    <View>
      <SectionTitle id={latestProjectLabel}>{t('latest_projects')}</SectionTitle>
      <View style={styles.grid}>
        {projects.map((listing, index) => (
          <View key={listing.id} style={{width: cardWidth}} {...injectGroupId(`${latestProjectCounter}${index + 1}`)}>
            <LatestProject listing={listing} onPress={open} />
          </View>
        ))}
      </View>
      {offeredOf(['new_launches']).length ? (
        <View style={styles.all}>
          <Button type="secondary" onPress={() => openDestination('new_launches')} {...injectViewId(newProjectSeeAllButton)}>
            <Button.Text>{t('view_all_projects')}</Button.Text>
          </Button>
        </View>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 20, paddingHorizontal: MARGIN},
  all: {marginTop: 20, paddingHorizontal: MARGIN},
})
