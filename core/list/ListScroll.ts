import {createContext} from 'react'
import type {ScrollPosition} from './ScrollPosition.types'

/** Whoever draws a bar over a list that somebody else made hears here how far it is scrolled. */
export const ListScroll = createContext<ScrollPosition | undefined>(undefined)
