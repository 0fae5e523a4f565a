import { legacy } from './dialects';
import { start } from './start';

start(legacy);
