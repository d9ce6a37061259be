import type {LegacySavedLocation} from '@/core/change-streams/changeStreams'

/** Devices keep places of earlier versions, too. Without a point there is no way to them, and no map could show them. */
export function isSavedPlace(kept: unknown): kept is LegacySavedLocation {
  const {id, name, latitude, longitude} = (kept ?? {}) as Partial<LegacySavedLocation>
  return Boolean(id && name) && Number.isFinite(latitude) && Number.isFinite(longitude)
}
