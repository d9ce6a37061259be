/*
 * Turns the format of an event into a badge label or a sheet title, both empty for a format that
 * is missing or unknown.
 */
import {type AgentTextKey, agentText} from '../../texts/agentText'

export const EventFormats = {OpenHouse: 'open_house', Seminar: 'seminar', Others: 'others', Webinar: 'webinar'} as const
type EventFormat = (typeof EventFormats)[keyof typeof EventFormats]

/**
 * Matches exactly, capitals included. Narrowing the type lets the text keys be built from it:
 * "seminar" gives "event_details_seminar".
 */
const isKnown = (format?: string): format is EventFormat => Object.values(EventFormats).includes(format as EventFormat)

export const getEventFormatLabel = (format?: string) => (isKnown(format) ? agentText(`event_details_${format}` satisfies AgentTextKey) : '')
export const getEventFormatModalTitle = (format?: string) =>
  isKnown(format) ? agentText(`event_details_modal_title_${format}` satisfies AgentTextKey) : ''
