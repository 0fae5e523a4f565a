export * from './control';
export * from './humidity';
export * from './locale';
export * from './schedule';
export * from './temperature';
