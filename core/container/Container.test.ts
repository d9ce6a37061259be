import {Container, ContainerModule} from './Container'
import {inject, injectable, multiInject, type ServiceIdentifier} from './injectable'

const town = Symbol('town') as ServiceIdentifier<string>

@injectable('Singleton')
class Office {
  constructor(@inject(town) readonly town: string) {}
}

@injectable()
class Agent {
  constructor(@inject(Office) readonly office: Office) {}
}

@injectable()
class Trainee extends Agent {}

abstract class Guide {}
@injectable()
class First extends Guide {}
@injectable()
class Second extends Guide {}

@injectable()
class Directory {
  constructor(@multiInject(Guide) readonly guides: Guide[]) {}
}

const guides = new ContainerModule(({bind}) => {
  bind(Guide).to(First)
  bind(Guide).to(Second)
})

test('makes classes with what they need: new ones, but one of each singleton', () => {
  const container = new Container()
  container.bind(town).toConstantValue('Ipoh')
  const [one, other] = [container.get(Agent), container.get(Trainee)]
  expect(other).toBeInstanceOf(Trainee)
  expect(container.get(Agent)).not.toBe(one)
  expect(other.office).toBe(one.office)
  expect(one.office.town).toBe('Ipoh')
})

test('lists everything bound to a token, in order; a rebinding takes the place of all', () => {
  const container = new Container()
  container.load(guides)
  expect(container.get(Directory).guides.map(guide => guide.constructor)).toEqual([First, Second])
  container.rebind(Guide).to(Second)
  expect(container.getAll(Guide)).toHaveLength(1)
})

test('values made from others are made when they are asked for, once if so told', () => {
  const container = new Container()
  const greeting = Symbol('greeting') as ServiceIdentifier<{text: string}>
  container
    .bind(greeting)
    .toResolvedValue(name => ({text: `Hello ${name}`}), [town])
    .inSingletonScope()
  container.bind(town).toConstantValue('Trang')
  expect(container.get(greeting).text).toBe('Hello Trang')
  expect(container.get(greeting)).toBe(container.get(greeting))
})

test('says what is missing', () => {
  @injectable()
  class Forgetful {
    constructor(readonly office: Office) {}
  }
  expect(() => new Container().get(Agent)).toThrow('town')
  expect(() => new Container().get(Forgetful)).toThrow('Forgetful')
})
