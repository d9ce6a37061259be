import {useIsFocused} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {type ReactNode, useEffect, useRef} from 'react'
import {StatusBar, StyleSheet, View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {usePageTitle} from '@/core/navigation/usePageTitle'
import {Pager, type PagerHandle, PagerPage} from '@/core/pictures/pages/Pager'
import {pictures} from '@/platform/picture'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {pictureHeaders} from '@zv/kit/basics/image/pictureHeaders'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {StoriesOverlay} from './StoriesOverlay'
import type {StoriesViewModel} from './StoriesViewModel'
import {storyMembers} from './storyMembers'
import {StoryPage} from './StoryPage'
import {storyTexts} from './texts/storyTexts'
import {useStoryKeys} from './useStoryKeys'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    STORIES_SCREEN: {viewModel: StoriesViewModel}
  }
}

export async function loadStoriesScreen() {
  await Promise.all([storyTexts.load(), cardTexts.load()])
  return StoriesScreen
}

/** Homes in pictures that go on by themselves. */
const StoriesScreen = observer(function StoriesScreen({route, navigation}: ScreenProps<'STORIES_SCREEN'>) {
  const {viewModel} = route.params
  const {data, currentStoryIndex, nextMedia} = viewModel
  const {appState, listingsRepository} = useStore(storyMembers)
  const isFocused = useIsFocused()
  usePageTitle(useLocale().t('on_boarding_stories_title'))
  const isIntroduced = appState.wasStoriesOnBoardingShown
  const pager = useRef<PagerHandle>(null)
  const first = useRef(true)

  useEffect(() => {
    pager.current?.showPage(currentStoryIndex, !first.current)
    first.current = false
  }, [currentStoryIndex])
  useEffect(() => {
    if (nextMedia) void pictures.prefetch(nextMedia, {headers: pictureHeaders})
  }, [nextMedia])

  const close = () => {
    if (navigation.isFocused()) navigation.goBack()
  }
  const goOn = () => {
    if (!viewModel.goOn()) close()
  }
  const goBack = () => viewModel.goBack()
  useStoryKeys(isFocused && isIntroduced ? {ArrowRight: goOn, ArrowLeft: goBack, Escape: close} : {}, currentStoryIndex)

  return (
    <View style={styles.screen}>
      {isFocused ? <StatusBar barStyle="light-content" /> : null}
      <Pager ref={pager} count={data.length} onMove={position => viewModel.moveTo(position)} onTouch={viewModel.hold}>
        {data.map((story, page) =>
          Math.abs(page - currentStoryIndex) > 1 ? null : (
            <PagerPage key={story.id} page={page} count={data.length} isInert={page !== currentStoryIndex}>
              <CubeFace page={page} viewModel={viewModel}>
                <StoryPage
                  story={story}
                  isRunning={isFocused && isIntroduced && page === currentStoryIndex && viewModel.isResting}
                  onNext={goOn}
                  onPrevious={goBack}
                  onCancelPress={close}
                  onSharePress={() => void listingsRepository.shareListing(story.listing)}
                  onViewDetailsPress={() => {
                    if (!navigation.isFocused()) return
                    const {listing} = story
                    const analyticsInfo = {originPage: AnalyticOrigin.HomePage}
                    navigation.push(ROUTES.LISTING_DETAILS_STACK, {listing, isDeveloperProject: listing.isDeveloperProject, analyticsInfo})
                  }}
                />
              </CubeFace>
            </PagerPage>
          ),
        )}
      </Pager>
      {isIntroduced ? null : <StoriesOverlay onPress={() => (appState.wasStoriesOnBoardingShown = true)} />}
    </View>
  )
})

/** Stories lie on the sides of a cube that turns with the finger. */
const CubeFace = observer(function CubeFace({page, viewModel, children}: {page: number; viewModel: StoriesViewModel; children: ReactNode}) {
  const offset = page - viewModel.position
  const turned = offset !== 0 && {
    transform: [{perspective: 1000}, {rotateY: `${offset * 60}deg`}],
    transformOrigin: offset > 0 ? 'left' : 'right',
  }
  return <View style={[StyleSheet.absoluteFill, turned]}>{children}</View>
})

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: '#000000'}})
