/*
 * Shows an agent's events as a row of cards, with one sheet shared by all of them. A press on a
 * card tracks the click, remembers the event, opens the sheet and asks for the event's listing.
 * That listing comes back through an atom that isn't tied to an event, so its name is handed to
 * the sheet only when the IDs agree. A press on the link in the sheet closes it and passes the
 * link to useOutsideLink.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import type {AgentEvent} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {VideoCameraOutline} from '@/design-system/icons/VideoCameraOutline'
import {Text} from '@/design-system/text/Text'
import {useOutsideLink} from '../../links/OutsideLinks'
import {getListingActionAtom, getListingResultAtom} from '../../state/profileResults'
import {agentText} from '../../texts/agentText'
import {AGENT_PROFILE_CATEGORY} from '../../trackedAs'
import {BaseCard} from '../../ui/BaseCard'
import {CardRow} from '../../ui/CardRow'
import {PageSection} from '../../ui/PageSection'
import {DefaultEvent} from './DefaultEvent'
import {EventCardModal} from './EventCardModal'
import {formatEventDateAndTime} from './eventDates'
import {getEventFormatLabel} from './eventFormats'

/** Where people can meet the agent. */
export function EventDetails({events}: {events: readonly AgentEvent[]}) {
  const track = useScreenEventTracker()
  const openLink = useOutsideLink()
  // Kept apart from isOpen: closing only lowers the flag, and the last event remains until another
  // card is pressed.
  const [selected, select] = useState<AgentEvent>()
  const [isOpen, setOpen] = useState(false)
  const loadListing = useSetAtom(getListingActionAtom)
  const result = useAtomValue(getListingResultAtom)
  const listing = result?.status === 'success' ? result.data : undefined
  // After an event with listing 7, one with listing 9 may open while the result still holds 7; the
  // name stays hidden until 9 is there. Both sides become strings, so 9 matches "9". Without the
  // check for undefined, an event with no listing would match a result with none, as both would
  // read "undefined".
  const isItsListing = selected?.listingId !== undefined && String(listing?.id) === String(selected.listingId)

  function open(event: AgentEvent) {
    track(AGENT_PROFILE_CATEGORY, {action: 'click_events_event'})
    select(event)
    setOpen(true)
    // An event without a listing asks with an empty text, not with the word "undefined".
    loadListing(String(event.listingId ?? ''))
  }
  // Stands after every hook, so a list that empties or fills between renders doesn't change their
  // order.
  if (!events.length) return null
  return (
    <PageSection testID="event-details" title={agentText('events')}>
      <CardRow testID="event-card-list" items={events} renderCard={event => <EventCard event={event} onPress={() => open(event)} />} />
      <EventCardModal
        event={selected}
        listingName={isItsListing ? listing?.title?.en : undefined}
        isVisible={isOpen}
        onClosePress={() => setOpen(false)}
        onEventLinkPress={link => {
          // Lowered before the link opens, so the sheet isn't still up when the user returns to
          // the profile.
          setOpen(false)
          openLink(link)
        }}
      />
    </PageSection>
  )
}

function EventCard({event, onPress}: {event: AgentEvent; onPress: () => void}) {
  // "Online" and "ONLINE" count alike; an event without a type is treated as one at a place.
  const isOnline = event.eventType?.toLowerCase() === 'online'
  const format = getEventFormatLabel(event.eventFormat)
  // An online event shows the fixed wording even if it also has a location. With neither, the row
  // and its icon are left out.
  const place = isOnline ? agentText('event_details_online_event') : event.eventLocation
  return (
    <BaseCard testID={`event-card-${event.id}`} image={event.featuredMedia?.[0]?.mediaUrl} FallbackImage={DefaultEvent} onPress={onPress}>
      {format ? (
        <BadgeSmall type="primary" color="lightNeutral" testID="event-format">
          <BadgeSmall.Text>{format}</BadgeSmall.Text>
        </BadgeSmall>
      ) : null}
      <Text typography="caption/m" numberOfLines={2} testID="event-title">
        {event.eventName}
      </Text>
      <Text typography="body/xs" numberOfLines={2} testID="event-description">
        {formatEventDateAndTime(event, false)}
      </Text>
      {place ? (
        <View style={styles.row}>
          <Icon icon={isOnline ? VideoCameraOutline : MapPinLocationOutline} width={16} height={16} />
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={2} testID="event-type" style={styles.text}>
            {place}
          </Text>
        </View>
      ) : null}
    </BaseCard>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: 4}, text: {flexShrink: 1}})
