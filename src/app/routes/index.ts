export * from './linkRules'
export * from './names'
export type * from './params'
