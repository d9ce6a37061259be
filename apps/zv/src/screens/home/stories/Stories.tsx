import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import type {SectionProps} from '@/core/sections/SectionProps'
import {SectionSkeleton} from '@/core/sections/SectionSkeleton'
import {SectionTitle} from '@/core/sections/SectionTitle'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {usePreload} from '@zv/navigation/usePreload'
import {useVisit} from '../sections/useVisit'
import {StoriesViewModel} from './StoriesViewModel'
import type {Story} from './Story'
import {StoryCard} from './StoryCard'
import {storyMembers} from './storyMembers'
import {storyTexts} from './texts/storyTexts'

export async function loadStories() {
  await storyTexts.load()
  return Stories
}

/** Homes like those that the user has looked at, each a story in pictures. */
const Stories = observer(function Stories({onSettled}: SectionProps) {
  const {t} = useLocale()
  const {recommendationsWidgetTitle, recommendedListing} = useAutomationTest().homeScreen
  const navigation = useNavigation<AppNavigation>()
  const {appState, todayStories, storyRepository, viewedListingsRepository} = useStore(storyMembers)
  const {isStoriesEnabled} = appState
  const {isComing, load, recommendations: stories} = todayStories
  const visit = useVisit()
  const lastViewed = viewedListingsRepository.ids.at(-1)

  useEffect(() => {
    // A home may count as looked at a moment after people have come back from it.
    if (visit && isStoriesEnabled) afterInteractions(() => void todayStories.fetchTodayRecommendations())
  }, [visit, isStoriesEnabled, todayStories, lastViewed])
  useEffect(() => {
    if (load.isLoaded || isComing || !isStoriesEnabled) onSettled()
  }, [load.isLoaded, isComing, isStoriesEnabled, onSettled])

  if (!isStoriesEnabled) return null
  if (!stories.length) return isComing ? <SectionSkeleton /> : null

  function open(story: Story) {
    story.rewind()
    // A list of its own: the row may be put in another order while the stories are watched.
    const viewModel = new StoriesViewModel({stories: [...stories], current: stories.indexOf(story), storyRepository})
    navigation.navigate(ROUTES.STORIES_SCREEN, {viewModel})
  }
  return (
    <View>
      <Preload />
      <SectionTitle id={recommendationsWidgetTitle} description={t('based_on_recent_searches')}>
        {t('today_recommendations')}
      </SectionTitle>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {stories.map((story, index) => (
          <StoryCard key={story.id} id={`${recommendedListing}-${index}`} story={story} onPress={open} />
        ))}
      </ScrollView>
    </View>
  )
})

/** Who sees stories may open one. */
function Preload() {
  usePreload('STORIES_SCREEN')
  return null
}

const styles = StyleSheet.create({row: {gap: 8, paddingHorizontal: 16}})
