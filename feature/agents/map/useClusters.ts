import {useAtom, useAtomValue} from 'jotai'
import {useCallback, useEffect, useRef, useState, type RefObject} from 'react'
import type {MapHandle} from '@/platform/map'
import type {Cluster} from '../data/AgentProfileRepository'
import {activeListingsClustersParamsResultAtom, mapAreaAtom} from '../state/profileResults'

/** All our countries: the agent's own homes tell where to look. A little closer than the map will be, so that none is left at its edge. */
const EVERYWHERE = {sw: '-2,95', ne: '21,120', zoom: 12}
const ROOM = {top: 80, right: 60, bottom: 60, left: 60}
const SINGLE_ZOOM = 14

/** The agent's homes in sight. The map first goes where there are any; afterwards those of before stay until the next have come. */
export function useClusters(map: RefObject<MapHandle | null>) {
  const result = useAtomValue(activeListingsClustersParamsResultAtom)
  const [area, setArea] = useAtom(mapAreaAtom)
  const [{all, answers}, take] = useState<{all: readonly Cluster[]; answers?: typeof area}>({all: []})
  const hasLooked = useRef(false)
  const found = result?.status === 'success' ? result.data : undefined
  if (found && found !== all) take({all: found, answers: area})
  useEffect(() => setArea(EVERYWHERE), [setArea])

  /** Asks for what the map shows now. */
  const readArea = useCallback(async () => {
    if (!hasLooked.current || !map.current) return
    const [{northEast, southWest}, {zoom}] = await Promise.all([map.current.getMapBoundaries(), map.current.getCamera()])
    const seen = {
      sw: `${southWest.latitude},${southWest.longitude}`,
      ne: `${northEast.latitude},${northEast.longitude}`,
      zoom: Math.round(zoom),
    }
    setArea(known => (known?.sw === seen.sw && known.ne === seen.ne ? known : seen))
  }, [map, setArea])
  const look = useCallback(() => {
    if (!all.length || !map.current) return
    hasLooked.current = true
    const places = all.map(({lat, lng}) => ({latitude: lat, longitude: lng}))
    if (places.length === 1) map.current.animateCamera({center: places[0], zoom: SINGLE_ZOOM}, {duration: 0})
    else map.current.fitToCoordinates(places, {edgePadding: ROOM, animated: false})
    // A map that is there already doesn't move.
    void readArea()
  }, [all, map, readArea])
  useEffect(() => {
    if (!hasLooked.current) look()
  }, [look])

  // Those that only told where to look stand too close to each other.
  const clusters = answers === EVERYWHERE ? [] : all
  const retry = () => setArea(area => area && {...area})
  return {clusters, isEmpty: found?.length === 0, failure: result?.status === 'failure' ? result : undefined, retry, look, readArea}
}
