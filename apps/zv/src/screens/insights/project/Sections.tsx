/*
 * Draws a column of accordions of which one at most is open; sections marked empty are plain
 * headers that can't be pressed. A press goes through toggle, which sets the open section, notes
 * it as visited and tells the caller. Layout callbacks keep the positions of the column and its
 * accordions in refs, and an effect reads them to scroll to a section that was opened below
 * another.
 */
import {type ComponentRef, type ReactNode, type RefObject, useEffect, useRef, useState} from 'react'
import {type ScrollView, StyleSheet, View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Accordion} from '@/design-system/accordion/Accordion'
import {Divider} from '@/design-system/divider/Divider'
import {AnimateDuration} from '@/design-system/internal/ExpandingHeight'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {PictureSource} from '@/platform/picture'
import {Image} from '@zv/kit/basics/image/Image'
import type {Section} from './Section'

export interface SectionContent {
  /**
   * Must be unique among the sections: it is the React key, the mark of what is open and the key
   * of the stored offset.
   */
  id: Section
  title: string
  image: PictureSource
  /** The answer in short. */
  headerTitle: string
  description?: string
  /** There is no more to it than its header says. */
  isEmpty?: boolean
  /**
   * The caller makes these elements up front, but they are not mounted before the section is first
   * opened.
   */
  children: ReactNode
}

interface SectionsProps {
  sections: readonly SectionContent[]
  /** Open at first. */
  initialSection?: Section
  /** Brings what is opened into sight. */
  scroller: RefObject<ComponentRef<typeof ScrollView> | null>
  onOpen: (section: Section) => void
  onClose?: () => void
}

/** Each section says the most important thing in its header and the rest once it is open. One is open at a time. */
export function Sections({sections, initialSection, scroller, onOpen, onClose}: SectionsProps) {
  const {spacing} = useVandra()
  // The initial section is read on the first render only; a later change of the prop does nothing.
  // onOpen isn't called for it either.
  const [open, setOpen] = useState(initialSection)
  // This only grows, so a panel keeps its children after it closes. Opening a section again adds
  // its id twice, which does no harm as the list is only asked whether it includes an id.
  const [visited, setVisited] = useState([initialSection])
  // Positions are refs because a new layout needs no new render, and because the timer below must
  // read the latest values when it fires.
  const top = useRef(0)
  const offsets = useRef<Partial<Record<Section, number>>>({})

  const positionOf = (section?: Section) => sections.findIndex(({id}) => id === section)
  // What opens below an open section moves up with it.
  const [moved, setMoved] = useState<Section>()

  // Scrolling waits until the animation has had its time, as the closing section above is still
  // changing the offsets. With the column at 120 and the section at 300 inside it, the target is
  // 420. That sum is only right while the column's parent is the content of the scroller, since a
  // layout's y counts from the parent.
  useEffect(() => {
    if (!moved) return
    const timer = setTimeout(
      () => scroller.current?.scrollTo({y: top.current + (offsets.current[moved] ?? 0), animated: true}),
      AnimateDuration.Enter,
    )
    // Drops a scroll that is still waiting when another one takes its place or the screen goes
    // away.
    return () => clearTimeout(timer)
  }, [moved, scroller])

  function toggle(id: Section) {
    // Only a press on the open section itself calls onClose. Switching to another one calls onOpen
    // alone.
    if (id === open) {
      onClose?.()
      return setOpen(undefined)
    }
    setOpen(id)
    // Of three sections, going from the first to the third compares 0 with 2 and scrolls; going
    // back compares 2 with 0 and doesn't, as nothing above the first one shrinks. With none open
    // there is nothing to make up for.
    setMoved(open && positionOf(open) < positionOf(id) ? id : undefined)
    setVisited([...visited, id])
    onOpen(id)
  }

  return (
    <View onLayout={({nativeEvent}) => (top.current = nativeEvent.layout.y)}>
      {sections.map(({id, children, isEmpty, ...header}) =>
        isEmpty ? (
          <View key={id} {...injectGroupId(id)}>
            <View style={{paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3')}} {...injectGroupId(`empty-accordion-${id}`)}>
              <SectionHeader {...header} id={id} isEmpty />
            </View>
            <Divider />
          </View>
        ) : (
          <Accordion
            key={id}
            hasDivider
            expanded={id === open}
            onLayout={({nativeEvent}) => (offsets.current[id] = nativeEvent.layout.y)}
            {...injectGroupId(id)}
          >
            <Accordion.Header onPress={() => toggle(id)} {...injectViewId(`accordion-header-${id}`)}>
              <SectionHeader {...header} id={id} />
            </Accordion.Header>
            {/* Maps and tables are only made for those who want them. */}
            <Accordion.Panel style={styles.panel} {...injectGroupId(`accordion-content-${id}`)}>
              {visited.includes(id) ? children : null}
            </Accordion.Panel>
          </Accordion>
        ),
      )}
    </View>
  )
}

function SectionHeader({id, title, image, headerTitle, description, isEmpty}: Omit<SectionContent, 'children'>) {
  const {spacing} = useVandra()
  // For the trend section the title's id is "accordion-title-trend", or
  // "empty-accordion-title-trend" when it is empty.
  const idOf = (part: string) => `${isEmpty ? 'empty-accordion' : 'accordion'}-${part}-${id}`
  return (
    <View style={[styles.header, {gap: spacing('x3')}]} {...injectGroupId(isEmpty && idOf('header'))}>
      <Image id={idOf('image')} source={image} contentFit="contain" style={styles.image} />
      <View style={styles.texts}>
        <Text typography="caption/xs" color="text/active/secondary" {...injectViewId(idOf('title'))}>
          {title}
        </Text>
        <Text typography="label/m" {...injectViewId(idOf('header-title'))}>
          {headerTitle}
        </Text>
        {description ? (
          <Text typography="body/xs" color="text/active/secondary" {...injectViewId(idOf('header-description'))}>
            {description}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {paddingTop: 0},
  header: {flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
  image: {width: 48, height: 48},
  texts: {flex: 1, gap: 2},
})
