/*
 * Shows the current scene of a story over the whole page and turns touches, time and the end of a
 * film into calls to its owner. It does not change the scene itself: onNext and onPrevious ask for
 * that, and the page then draws whatever story.currentScene says. The bars and the film obey one
 * switch, isMoving. The touch handlers and tapped share one ref, by which a tap is told from a
 * hold and from a swipe.
 */
import {observer} from 'mobx-react-lite'
import {useRef, useState} from 'react'
import {type GestureResponderEvent, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {formatUnitPrice} from '@/core/listing/unitTypeWording'
import {headingOf, kindTexts} from '@/core/listing/wording'
import {PriceType} from '@/core/market-data/codes'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Button} from '@/design-system/button/Button'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDoubleUpOutline} from '@/design-system/icons/ChevronDoubleUpOutline'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {ShareOutline} from '@/design-system/icons/ShareOutline'
import {Text} from '@/design-system/text/Text'
import {SilentVideo} from '@/platform/video'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Image} from '@zv/kit/basics/image/Image'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {InteriorInfo} from '@zv/listing-card/facts/InteriorInfo'
import {ListerImage} from '@zv/listing-card/lister/ListerImage'
import {FILM_DURATION, SCENE_DURATION, SceneBars} from './SceneBars'
import type {Story} from './Story'

/** A press that lasts longer stops the story and does nothing else. */
const HOLD_MS = 300
/** How far a finger goes up or down before it means something. */
const SWIPE = 60

interface StoryPageProps {
  story: Story
  /**
   * False stops the bars and the film, whatever the finger and the picture are doing.
   */
  isRunning: boolean
  /**
   * Called after a tap on the wider zone, when SceneBars reports its end, and when a film ends.
   */
  onNext: () => void
  onPrevious: () => void
  onSharePress: () => void
  onViewDetailsPress: () => void
  onCancelPress: () => void
}

/** One home, picture after picture. */
export const StoryPage = observer(function StoryPage({story, isRunning, onNext, onPrevious, ...actions}: StoryPageProps) {
  const {onSharePress, onViewDetailsPress, onCancelPress} = actions
  const {t} = useLocale()
  const insets = useSafeAreaInsets()
  const ids = useAutomationTest().storiesScreen
  const {listing, scenes, currentScene} = story
  // A scene with a film still needs its picture: the film lies over it and stays paused until the
  // picture has arrived.
  const {picture, film} = scenes[currentScene]
  // Holds the picture that has arrived, not a mere yes or no. Once the scene changes, it no longer
  // equals the new picture, so isMoving turns false in that same render. A flag would let the time
  // of the next scene run before its picture is there, unless somebody reset it.
  const [arrived, setArrived] = useState<string>()
  const [isHeld, setHeld] = useState(false)
  // Kept in a ref because nothing drawn depends on it. The time is 0 until the first touch, which
  // tapped takes for a press without a finger.
  const touch = useRef({x: 0, y: 0, at: 0, isSwipe: false})
  const isMoving = isRunning && !isHeld && arrived === picture
  // With five scenes this is true at index 4. The foot then shows the details button in place of
  // the hint and the share icon.
  const isLastScene = currentScene === scenes.length - 1
  const {title, address} = headingOf(listing)
  const [kind] = kindTexts(listing, t)
  // A developer's project is priced by its first unit type. If it has none, the listing's own
  // price and price type are used, as for other homes.
  const unit = listing.isDeveloperProject ? listing.unitTypes?.[0] : undefined
  const price = unit ? formatUnitPrice(unit, t) : listing.prettyPrice
  // May be false or undefined as well as a text. The foot puts it in the price's place when there
  // is no price, and beside the price only when the two differ, so the same words do not stand
  // there twice.
  const priceType = unit ? unit.priceType === PriceType.Start && t('starting_from') : listing.priceType

  // A new touch starts a new measurement and clears the swipe mark of the one before. The story
  // stands still from here until touchEnd or a cancelled touch lets it go on.
  function touchStart({nativeEvent: {changedTouches}}: GestureResponderEvent) {
    const [{pageX: x, pageY: y}] = changedTouches
    touch.current = {x, y, at: Date.now(), isSwipe: false}
    setHeld(true)
  }
  function touchEnd({nativeEvent: {changedTouches}}: GestureResponderEvent) {
    // Comes first, so that the early return below cannot leave the story held.
    setHeld(false)
    const [{pageX, pageY}] = changedTouches
    const down = pageY - touch.current.y
    // A swipe must go at least 60 up or down and at least twice as far as it goes sideways. With
    // 80 up and 30 across it counts, as 80 is not below 60 in either test; with 80 up and 50
    // across it does not, as 80 is below 100.
    if (Math.abs(down) < SWIPE || Math.abs(down) < 2 * Math.abs(pageX - touch.current.x)) return
    // The same finger may still cause a press on the zone under it. The mark makes tapped drop
    // that press, so a swipe does not turn the scene too.
    touch.current.isSwipe = true
    if (down < 0) onViewDetailsPress()
    else onCancelPress()
  }
  // Wraps the action of a zone so that it runs for a short tap only. A finger put down at 1000 and
  // a press at 1200 make 200, which acts; a press at 1400 makes 400, more than HOLD_MS, and only
  // ends the pause.
  const tapped = (act: () => void) => () => {
    const {at, isSwipe} = touch.current
    // The keyboard has touched nothing.
    if (isSwipe || (at && Date.now() - at > HOLD_MS)) touch.current.at = 0
    else act()
  }

  // The order of the children is their order in depth. The zones come after the picture and the
  // film to receive the taps, and before the top and the foot, whose buttons must lie above them.
  return (
    <View
      style={styles.page}
      onTouchStart={touchStart}
      onTouchEnd={touchEnd}
      onTouchCancel={() => setHeld(false)}
      {...injectGroupId(ids.storyContainer)}
    >
      {/* The picture's own colours around it. */}
      <Image source={picture} contentFit="cover" transition={300} blurRadius={56} style={styles.glow} />
      <Image
        source={picture}
        contentFit="contain"
        priority="high"
        accessibilityLabel={t('story_progress', {current: currentScene + 1, count: scenes.length})}
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setArrived(picture)}
        {...injectViewId(ids.storyImage)}
      />
      {film ? (
        <SilentVideo key={film} source={film} isPaused={!isMoving} contentFit="contain" onEnd={onNext} style={StyleSheet.absoluteFill} />
      ) : null}
      <View style={styles.zones}>
        <Touchable aria-label={t('previous_picture')} activeOpacity={1} style={styles.back} onPress={tapped(onPrevious)} />
        <Touchable aria-label={t('next_picture')} activeOpacity={1} style={styles.on} onPress={tapped(onNext)} />
      </View>

      <View style={[styles.top, {paddingTop: insets.top + 12}]}>
        <SceneBars
          count={scenes.length}
          current={currentScene}
          isRunning={isMoving}
          duration={film ? FILM_DURATION : SCENE_DURATION}
          onEnd={onNext}
        />
        <View style={styles.lister}>
          <ListerImage listing={listing} size={40} withShadow={false} id={{image: ids.profilePic}} />
          <View style={styles.title}>
            <Text numberOfLines={1} role="heading" typography="label/m" style={styles.white} {...injectViewId(ids.listingHeadlineText)}>
              {title}
            </Text>
            <Text numberOfLines={1} typography="body/xs" style={styles.white} {...injectViewId(ids.listingAddressText)}>
              {address}
            </Text>
            {listing.agent?.name ? (
              <Text numberOfLines={1} typography="caption/xs" style={styles.white} {...injectViewId(ids.listedByText)}>
                {t('listed_by')} {listing.agent.name}
              </Text>
            ) : null}
          </View>
          <Touchable id={ids.crossIcon} aria-label={t('close')} hitSlop={12} onPress={onCancelPress}>
            <Icon icon={CrossedSmallDeleteRemoveOutline} width={28} height={28} color="icon/active/tertiary" />
          </Touchable>
        </View>
      </View>

      <View style={[styles.foot, {paddingBottom: insets.bottom + 16}]}>
        <View style={styles.price}>
          <Text typography="title/xs" style={styles.white} {...injectViewId(ids.priceText)}>
            {price ?? priceType}
          </Text>
          {price && priceType && priceType !== price ? (
            <Text typography="body/xs" style={styles.white} {...injectViewId(ids.priceType)}>
              {priceType}
            </Text>
          ) : null}
        </View>
        <View {...injectGroupId(ids.details)}>
          <InteriorInfo
            listing={listing}
            color="#FFFFFF"
            withDeveloperInfo
            withPSF={false}
            listingTestIds={{
              listingBedroomCount: ids.bedroomsCount,
              listingBathroomCount: ids.bathroomsCount,
              listingSqftSize: ids.sqftText,
            }}
          />
        </View>
        {kind ? (
          <BadgeSmall color="lightNeutral" style={styles.kind}>
            <BadgeSmall.Text {...injectViewId(ids.pillText)}>{kind}</BadgeSmall.Text>
          </BadgeSmall>
        ) : null}
        <View style={styles.actions}>
          {isLastScene ? (
            <View style={styles.view}>
              <Button type="secondary" onPress={onViewDetailsPress} {...injectViewId(ids.viewDetailsButton)}>
                <Button.Text>{t('view_ldp_button_text')}</Button.Text>
              </Button>
            </View>
          ) : (
            <>
              <Touchable style={styles.hint} onPress={onViewDetailsPress}>
                <Icon icon={ChevronDoubleUpOutline} color="icon/active/tertiary" />
                <Text typography="label/xs" style={styles.white} {...injectViewId(ids.swipeUpText)}>
                  {t('goto_ldp_button_text')}
                </Text>
              </Touchable>
              <Touchable id={ids.shareIcon} aria-label={t('share_listing')} hitSlop={12} onPress={onSharePress}>
                <Icon icon={ShareOutline} color="icon/active/tertiary" />
              </Touchable>
            </>
          )}
        </View>
      </View>
    </View>
  )
})

/**
 * The zones split the width one to two, so 390 gives 130 for going back and 260 for going on. The
 * top and the foot cover parts of both zones; box-none lets touches between their buttons through,
 * and none does so for plain texts. The glow reaches 40 beyond the page, which cuts it off, so its
 * blurred edges stay out of sight.
 */
const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden', backgroundColor: '#000000'},
  glow: {position: 'absolute', inset: -40, opacity: 0.45},
  zones: {...StyleSheet.absoluteFill, flexDirection: 'row'},
  back: {flex: 1, outlineOffset: -4},
  on: {flex: 2, outlineOffset: -4},
  top: {
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 40,
    backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0.7), rgba(0, 0, 0, 0))',
    pointerEvents: 'box-none',
  },
  lister: {flexDirection: 'row', alignItems: 'center', gap: 12, pointerEvents: 'box-none'},
  title: {flex: 1, pointerEvents: 'none'},
  white: {color: '#FFFFFF'},
  foot: {
    gap: 8,
    marginTop: 'auto',
    paddingTop: 48,
    paddingHorizontal: 16,
    backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0), rgba(0, 0, 0, 0.8))',
    pointerEvents: 'box-none',
  },
  price: {flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', columnGap: 8, pointerEvents: 'none'},
  kind: {alignSelf: 'flex-start'},
  actions: {flexDirection: 'row', alignItems: 'center', height: 56, marginTop: 8, pointerEvents: 'box-none'},
  view: {flex: 1},
  hint: {flex: 1, alignItems: 'center', paddingLeft: 24},
})
