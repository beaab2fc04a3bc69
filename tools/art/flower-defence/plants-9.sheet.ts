/*
 * Sheet of the plants from 9 on; its sister starts at 1.
 */
import { plantsFrom } from './garden';

export default plantsFrom(9, 8);
