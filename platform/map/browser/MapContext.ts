import type Leaflet from 'leaflet'
import {createContext} from 'react'

export interface OpenMap {
  library: typeof Leaflet
  map: Leaflet.Map
}

/** For what is drawn on the map. */
export const MapContext = createContext<OpenMap | null>(null)
