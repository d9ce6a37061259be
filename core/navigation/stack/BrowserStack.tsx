import {type Descriptor, NavigationProvider, type ParamListBase, type StackNavigationState} from '@react-navigation/native'
import type {StackHeaderProps, StackNavigationOptions} from '@react-navigation/stack'
import {memo, useEffect, useLayoutEffect, useReducer, useRef, useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {afterFirstScreen, isFirstScreenUp} from '@/core/first-screen/firstScreen'
import {whenUncovered} from '@/platform/modal/windows'
import {paced} from '@/platform/pace'
import {cardsToDraw} from './cards'

const MOVE_MS = paced(250)
const MOVE_EASING = 'cubic-bezier(0.32, 0.72, 0, 1)'
const OUTSIDE = 'translateX(100%)'

type CardDescriptor = Descriptor<StackNavigationOptions, any, any>

interface BrowserStackProps {
  state: StackNavigationState<ParamListBase>
  descriptors: Record<string, CardDescriptor>
}

/**
 * Screens as cards that the browser slides by itself, whatever the script is busy with, and turns round when a user changes their mind.
 * A covered card keeps its size and its scroll position.
 */
export function BrowserStack({state, descriptors}: BrowserStackProps) {
  const [initial] = useState(() => state.routes.map(route => route.key))
  const [{routes, stack, drawn}, setCards] = useState({routes: state.routes, stack: initial, drawn: initial})
  if (routes !== state.routes) {
    const keys = state.routes.map(route => route.key)
    setCards({routes: state.routes, stack: keys, drawn: cardsToDraw(drawn, stack, keys)})
  }

  // What an opened page has below it is drawn once that page is there, so that one can go back to it.
  const [isAllDrawn, drawAll] = useReducer(() => true, isFirstScreenUp())
  useEffect(() => {
    if (!isAllDrawn) void afterFirstScreen().then(drawAll)
  }, [isAllDrawn])

  const top = drawn.indexOf(stack.at(-1)!)
  const duration = moveDuration(descriptors[stack.at(-1)!]?.options)

  const someLeave = drawn.length > stack.length
  useEffect(() => {
    if (!someLeave) return
    const timer = setTimeout(() => setCards(cards => ({...cards, drawn: cards.stack})), duration)
    return () => clearTimeout(timer)
  }, [someLeave, drawn, duration])

  return drawn.map((key, index) => (
    <Card
      key={key}
      route={descriptors[key]?.route.name}
      place={Math.sign(index - top)}
      slidesIn={!initial.includes(key)}
      isAllDrawn={isAllDrawn}
      duration={duration}
      title={descriptors[key]?.options.title}
    >
      <Content descriptor={descriptors[key]} />
    </Card>
  ))
}

function moveDuration(options?: StackNavigationOptions) {
  if (options?.animation === 'none' || matchMedia('(prefers-reduced-motion: reduce)').matches) return 0
  const config = options?.transitionSpec?.open.config
  return config && 'duration' in config ? (config.duration ?? MOVE_MS) : MOVE_MS
}

interface CardProps {
  route?: string
  /** -1 is below the top card, 0 on top, 1 on its way out. */
  place: number
  slidesIn: boolean
  isAllDrawn: boolean
  duration: number
  title?: string
  children: ReactNode
}

function Card({route, place, slidesIn, isAllDrawn, duration, title, children}: CardProps) {
  const card = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    if (slidesIn) startOutside(card.current!)
  }, [slidesIn])

  useFocusOnTop(card, place === 0, slidesIn)

  const [wasOnTop, setWasOnTop] = useState(place === 0)
  if (place === 0 && !wasOnTop) setWasOnTop(true)

  const covered = place < 0
  return (
    <div
      ref={card}
      // Names the row of the table of screens for whoever looks at the page's elements.
      data-route={route}
      role={title ? 'group' : undefined}
      aria-label={title}
      tabIndex={-1}
      inert={place !== 0}
      style={{
        position: 'absolute',
        inset: 0,
        display: 'flex',
        flexDirection: 'column',
        outline: 'none',
        // Clips as well, and unlike a hidden overflow it can't be scrolled by a field that takes the focus.
        contain: 'strict',
        boxShadow: '0 0 24px rgba(13, 16, 17, 0.12)',
        transform: covered ? 'translateX(-30%)' : place > 0 ? OUTSIDE : 'none',
        visibility: covered ? 'hidden' : 'inherit',
        transition: `transform ${duration}ms ${MOVE_EASING}, visibility 0s ${covered ? duration : 0}ms`,
      }}
    >
      {(isAllDrawn || wasOnTop) && children}
    </div>
  )
}

/** The browser slides from where it saw a card last, so it has to see a new one outside first. */
function startOutside(card: HTMLElement) {
  const {transform, transition} = card.style
  Object.assign(card.style, {transform: OUTSIDE, transition: 'none'})
  card.getBoundingClientRect()
  Object.assign(card.style, {transform, transition})
}

/** Keyboard and screen reader follow to a new card, and return to where they were. */
function useFocusOnTop(card: {current: HTMLDivElement | null}, isTop: boolean, slidesIn: boolean) {
  const takesFocus = useRef(slidesIn)
  const focusedBefore = useRef<HTMLElement | null>(null)
  useEffect(() => {
    const node = card.current
    // Only the page that an address opened leaves the focus to the browser.
    const isAwaited = takesFocus.current
    takesFocus.current = true
    if (!isTop || !node) return
    const place = focusedBefore.current?.isConnected ? focusedBefore.current : (cardWithin(node) ?? node)
    const forget = whenUncovered(() => {
      if (isAwaited && !node.contains(document.activeElement)) place.focus({preventScroll: true})
    })
    const remember = ({target}: FocusEvent) => {
      // A field would bring the phone's keyboard up again.
      const isField = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement
      focusedBefore.current = isField ? null : (target as HTMLElement)
    }
    node.addEventListener('focusin', remember)
    return () => {
      forget()
      node.removeEventListener('focusin', remember)
    }
  }, [card, isTop])
}

/** A card that holds a stack has no name; the one on top of that stack has. */
const cardWithin = (card: HTMLElement) => [...card.querySelectorAll<HTMLElement>('[data-route]:not([inert])')].at(-1)

/** A card on its way out has no descriptor any more and keeps what it showed. */
const Content = memo(
  ({descriptor}: {descriptor?: CardDescriptor}) => {
    if (!descriptor) return null
    const {options, navigation, route, render} = descriptor
    return (
      <View style={[styles.content, options.cardStyle]}>
        {/* A header belongs to its screen: what it asks for the navigation goes back from there, not from the whole stack. */}
        <NavigationProvider route={route} navigation={navigation}>
          {options.headerShown !== false && options.header?.({options, navigation, route} as StackHeaderProps)}
        </NavigationProvider>
        {render()}
      </View>
    )
  },
  (_, next) => !next.descriptor,
)

const styles = StyleSheet.create({content: {flex: 1}})
