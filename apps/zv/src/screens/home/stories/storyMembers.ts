/*
 * Adds the repository first, then the day's stories, because TodayStories takes the store with
 * that repository in it.
 */
import {markMembers} from '@zv/actions/marks/markMembers'
import {ofTheUser} from '@zv/base/account/ofTheUser'
import {StoryRepository} from './StoryRepository'
import {TodayStories} from './TodayStories'

export const storyMembers = markMembers.with({storyRepository: store => new StoryRepository(store)}).with({
  todayStories: store => ofTheUser(new TodayStories(store), store.authModel),
})
