import {createContext, useContext} from 'react'
import {Vandra} from './Vandra'

/** The light base theme: what a component outside every provider draws with. */
const baseVandra = Vandra.create()

export const VandraContext = createContext(baseVandra)

export const useVandra = () => useContext(VandraContext)
