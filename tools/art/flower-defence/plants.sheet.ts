import { plantsFrom } from './garden';

// Newcomers wait for these alone.
export default plantsFrom(1, 8);
