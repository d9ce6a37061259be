import {observable} from 'mobx'
import {Members} from '@/core/store/Members'

/** Which picture of a home somebody has swiped to, so that its card and its page agree, also once the card has left the screen. */
export const cardMembers = new Members().with({shownPictures: () => observable.map<string, number>()})
