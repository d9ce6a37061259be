/*
 * Shows the slides that are still due on this device in a modal, or nothing when there are none.
 * The version kept in `FirstSteps`, a toggle and the phone's answer about notifications decide
 * what is due, and the first set that isn't empty is held in state while it is read. The buttons
 * lead through the carousel, and the last one calls `passOnboarding`. That raises the version, so
 * nothing is due any more and the modal goes.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {buttonRow} from '@/design-system/button/buttonRow'
import {Carousel} from '@/design-system/carousel/Carousel'
import {useCarousel} from '@/design-system/carousel/CarouselContext'
import {Modal} from '@/design-system/modal/Modal'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {canAskFor, PermissionType, requestPermission} from '@/platform/permissions'
import {textsFrom} from '@kvt/base/texts'
import {useToggles} from '@kvt/base/Toggles'
import {IconDisc} from '@kvt/kit/IconDisc'
import {welcomeMembers} from './FirstSteps'
import {type Slide, slidesDue} from './slides'

const t = textsFrom({
  introduction: 'What Kelmora can do',
  continue: 'Continue',
  start_searching: 'Start searching',
  allow: 'Allow',
  not_now: 'Not now',
})

/** Nothing until the phone has said it. */
function useCanNotify() {
  // Undefined and false differ: the first keeps all slides back, the second shows them without the
  // one about notifications.
  const [canNotify, setCanNotify] = useState<boolean>()
  useEffect(() => void canAskFor(PermissionType.Notifications).then(setCanNotify), [])
  return canNotify
}

/** A few slides for those who are new here, and once for the others when there is news. */
export const OnBoarding = observer(function OnBoarding() {
  const {firstSteps} = useStore(welcomeMembers)
  const {transactionData} = useToggles()
  const canNotify = useCanNotify()
  // Waiting for the phone's answer matters because the set is fixed once it has slides: taken too
  // early, it would lack the notification slide for good. At version 0, without past sales but
  // with `canNotify`, three are due: two of the introduction and that one.
  const due = canNotify === undefined ? [] : slidesDue(firstSteps.version, {transactionData, canNotify})
  // A newcomer who has begun with two slides keeps two, even if `transactionData` turns true
  // meanwhile and `due` grows to three.
  const [slides, setSlides] = useState(due)
  // Zero until the first layout has measured the room inside the card.
  const [width, setWidth] = useState(0)
  const styles = useStyles()
  // What the service offers is known a little later. Slides that are being read don't change any more.
  if (!slides.length && due.length) setSlides(due)
  // Asks `due` and not `slides`: the state still holds its slides after `passOnboarding`, and the
  // modal would stay open.
  if (!due.length) return null
  // A request to close counts as having read everything, as it calls the same method as the last
  // slide's button.
  return (
    <Modal isOfPage position="center" aria-label={t('introduction')} pressMaskToDismiss={false} onRequestClose={firstSteps.passOnboarding}>
      <Modal.Body style={styles.card}>
        <View onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
          <Carousel data={slides} width={width} renderItem={renderSlide} role="group" aria-label={t('introduction')} tabIndex={0}>
            <Carousel.DotPagination isDark style={styles.dots} />
            <MoveOn slides={slides} onEnd={firstSteps.passOnboarding} />
          </Carousel>
        </View>
      </Modal.Body>
    </Modal>
  )
})

/**
 * Has to be rendered inside the `Carousel`, whose position it reads. With three slides, index 2 is
 * the last and ends the introduction; 0 and 1 go on to the next slide.
 */
function MoveOn({slides, onEnd}: {slides: readonly Slide[]; onEnd: () => void}) {
  const {currentIndex, totalCount, goToNext} = useCarousel()
  const [isAsking, setAsking] = useState(false)
  const isLast = currentIndex === totalCount - 1
  const moveOn = isLast ? onEnd : goToNext
  if (slides[currentIndex]?.action !== 'notification') {
    return (
      <Button style={wide.button} onPress={moveOn}>
        <Button.Text>{t(isLast ? 'start_searching' : 'continue')}</Button.Text>
      </Button>
    )
  }
  // Goes on whatever the answer was, as the result isn't looked at. `slidesDue` puts this slide
  // last, so going on means ending the introduction here.
  async function allow() {
    setAsking(true)
    await requestPermission(PermissionType.Notifications)
    moveOn()
  }
  return (
    <View style={buttonRow.row}>
      <Button type="secondary" style={buttonRow.button} onPress={moveOn}>
        <Button.Text>{t('not_now')}</Button.Text>
      </Button>
      <Button style={buttonRow.button} loading={isAsking} onPress={() => void allow()}>
        <Button.Text>{t('allow')}</Button.Text>
      </Button>
    </View>
  )
}

const renderSlide = ({item}: {item: Slide}) => <SlidePage {...item} />

function SlidePage({icon, title, description}: Slide) {
  const styles = useStyles()
  // On its side a phone has room for the words and the button alone.
  const isLow = useWindowDimensions().height < 440
  return (
    <View style={styles.slide}>
      {!isLow && (
        <View style={styles.picture}>
          <IconDisc isOnColor icon={icon} />
        </View>
      )}
      <Text role="heading" typography="title/xs" style={styles.words}>
        {title}
      </Text>
      <Text typography="body/s" color="text/active/secondary" style={styles.words}>
        {description}
      </Text>
    </View>
  )
}

const wide = StyleSheet.create({button: {alignSelf: 'stretch'}})

const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  card: {padding: spacing('x5')},
  slide: {alignItems: 'center', gap: spacing('x2')},
  picture: {
    alignSelf: 'stretch',
    height: 168,
    marginBottom: spacing('x3'),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius('small-medium'),
    backgroundColor: color('fill/active/secondary'),
  },
  words: {textAlign: 'center'},
  dots: {alignSelf: 'center', marginVertical: spacing('x4')},
}))
