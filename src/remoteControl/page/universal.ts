import { universal } from './dialects';
import { start } from './start';

start(universal);
