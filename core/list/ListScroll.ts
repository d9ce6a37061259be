import {createContext} from 'react'
import type {ScrollPosition} from './ScrollPosition.types'

/** How far the page or list around is scrolled: for a bar over a list that somebody else made, and for what tells that people have come to it. */
export const ListScroll = createContext<ScrollPosition | undefined>(undefined)
