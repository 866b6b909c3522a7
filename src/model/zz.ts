import { bench } from './bench.ts';
bench();
