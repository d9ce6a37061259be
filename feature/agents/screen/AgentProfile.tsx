/*
 * Lays out an agent's profile: header, scrolling page, contact bar and a message for a failed
 * refresh. Cover and details stand outside the loader, so they are drawn before the profile has
 * come, while the sections wait inside it behind placeholder lines. Scrolling is noted in an atom,
 * which the map box waits for.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {type ComponentRef, useRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {RefreshError} from '@/core/result-views/RefreshError'
import {Placeholder} from '@/design-system/placeholder/Placeholder'
import {useVandra} from '@/design-system/theme/useVandra'
import {ContactBar} from '../contact/ContactBar'
import {CoverMediaSection} from '../sections/cover/CoverMediaSection'
import {ProfileDetails} from '../sections/identity/ProfileDetails'
import {hasScrolledAtom} from '../state/hasScrolledAtom'
import {agentProfileAtom, RefreshAgentProfileAction, refreshActionAtom, refreshResultAtom} from '../state/profileResults'
import {agentText} from '../texts/agentText'
import {AgentProfileRefreshControl} from './AgentProfileRefreshControl'
import {ProfileHeader} from './ProfileHeader'
import {ProfileLoader} from './ProfileLoader'
import {Sections} from './Sections'

/** Who it is stands there at once, as the card knew them; what they tell of themselves follows. */
export function AgentProfile() {
  // While this is undefined the cover gets an empty list and there is no contact bar.
  const agent = useAtomValue(agentProfileAtom)
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  // Where the sections begin within the scrolled content, renewed on layout. Sections give offsets
  // from their own top: with 600 here, an offset of 150 scrolls to 750. A ref will do, as nothing
  // drawn depends on it.
  const beginning = useRef(0)
  const setScrolled = useSetAtom(hasScrolledAtom)
  const refresh = useSetAtom(refreshActionAtom)
  return (
    <View style={styles.page}>
      <ProfileHeader />
      <ScrollView
        ref={scroller}
        refreshControl={<AgentProfileRefreshControl />}
        scrollEventThrottle={100}
        onScroll={() => setScrolled(true)}
      >
        <CoverMediaSection medias={agent?.backgroundMedia ?? []} />
        <ProfileDetails />
        <View onLayout={({nativeEvent}) => (beginning.current = nativeEvent.layout.y)}>
          <ProfileLoader LoadingComponent={SectionsToCome}>
            <Sections onScrollTo={offset => scroller.current?.scrollTo({y: beginning.current + offset, animated: true})} />
          </ProfileLoader>
        </View>
      </ScrollView>
      {agent && <ContactBar />}
      <RefreshError
        atom={refreshResultAtom}
        title={agentText('refresh_error')}
        onDismiss={() => refresh(RefreshAgentProfileAction.Reset)}
      />
    </View>
  )
}

/**
 * Each width is also the key of its line, so no two may be equal.
 */
const WIDTHS = ['45%', '80%', '65%', '75%', '55%'] as const

function SectionsToCome() {
  const {spacing} = useVandra()
  return (
    <View aria-hidden style={{padding: spacing('x4'), gap: spacing('x5')}}>
      {WIDTHS.map(width => (
        <Placeholder key={width} style={{width, height: 20}} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
