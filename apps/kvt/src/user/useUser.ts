import {Members} from '@/core/store/Members'
import {useStore} from '@/core/store/useStore'
import {Authenticator} from './Authenticator'
import {Gate} from './Gate'
import {User} from './User'

export const userMembers = new Members().with({user: () => new User(), gate: () => new Gate(), authenticator: () => new Authenticator()})

/** The person who uses the app; whoever reads them is an `observer`. */
export const useUser = () => useStore(userMembers).user
