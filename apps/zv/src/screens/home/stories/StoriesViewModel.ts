import {action, computed, makeObservable, observable} from 'mobx'
import type {Story} from './Story'
import type {StoryRepository} from './StoryRepository'

interface Shown {
  stories: readonly Story[]
  current: number
  storyRepository: Pick<StoryRepository, 'updateLastSeenPageIndex'>
}

/** Stories one after the other, each where its reader left off. */
export class StoriesViewModel {
  readonly data: readonly Story[]
  currentStoryIndex: number
  /** Where the pages stand; between two stories while they turn. */
  position: number
  private isTurning = false
  private readonly storyRepository: Shown['storyRepository']

  constructor({stories, current, storyRepository}: Shown) {
    this.data = stories
    this.currentStoryIndex = current
    this.position = current
    this.storyRepository = storyRepository
    makeObservable(this, {
      currentStoryIndex: observable,
      position: observable,
      isResting: computed,
      nextMedia: computed,
      moveTo: action,
      setCurrentStoryIndex: action,
    })
  }

  get story() {
    return this.data[this.currentStoryIndex]
  }

  /** The picture that will be wanted next. */
  get nextMedia(): string | undefined {
    const {currentScene, scenes} = this.story
    return (scenes[currentScene + 1] ?? this.data[this.currentStoryIndex + 1]?.scenes[0])?.picture
  }

  get isResting() {
    return this.position === this.currentStoryIndex
  }

  /** The pages have moved. Where a finger leaves them is the story to be told; those that turn by themselves pass others on their way. */
  moveTo(position: number) {
    const nearest = Math.round(position)
    const hasArrived = Math.abs(position - nearest) < 0.01
    this.position = hasArrived ? nearest : position
    if (!hasArrived || (this.isTurning && nearest !== this.currentStoryIndex)) return
    this.isTurning = false
    this.setCurrentStoryIndex(nearest)
  }

  /** A finger has taken the pages over. */
  readonly hold = () => {
    this.isTurning = false
  }

  private turnTo(index: number) {
    this.isTurning = this.data[index] !== undefined
    this.setCurrentStoryIndex(index)
  }

  setCurrentStoryIndex(index: number) {
    if (index === this.currentStoryIndex || !this.data[index]) return
    this.data[index].rewind()
    this.currentStoryIndex = index
  }

  /** The picture on screen has been watched. False at the end of all stories. */
  goOn(): boolean {
    const {story} = this
    const {currentScene, scenes} = story
    void this.storyRepository.updateLastSeenPageIndex(story, currentScene)
    if (currentScene < scenes.length - 1) return true
    const hasNext = this.currentStoryIndex < this.data.length - 1
    this.turnTo(this.currentStoryIndex + 1)
    return hasNext
  }

  /** To the picture before, which may be the story before. */
  goBack() {
    const {story} = this
    if (story.currentScene > 0) void this.storyRepository.updateLastSeenPageIndex(story, story.currentScene - 2)
    else this.turnTo(this.currentStoryIndex - 1)
  }
}
