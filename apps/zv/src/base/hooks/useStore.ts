import type {Members} from '@/core/store/Members'
import {useStore as useAnyStore} from '@/core/store/useStore'
import type {AppStore} from '../store/AppStore'

/** The root store. Members beyond the core ones are there for those who name them: `useStore(searchMembers)`. */
export const useStore = useAnyStore as <Known extends object = AppStore>(members?: Members<Known>) => Known
