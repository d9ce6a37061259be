import {Members} from '@/core/store/Members'
import {useStore} from '@/core/store/useStore'
import {User} from './User'

export const userMembers = new Members().with({user: () => new User()})

/** The person who uses the app; whoever reads them is an `observer`. */
export const useUser = () => useStore(userMembers).user
