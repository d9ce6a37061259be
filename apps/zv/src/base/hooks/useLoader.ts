import {useContext} from 'react'
import {LoaderContext} from '../providers/LoaderProvider'

export function useLoader() {
  const loader = useContext(LoaderContext)
  if (!loader) throw new Error('useLoader must be used within a LoaderProvider.')
  return loader
}
