import { plantsFrom } from './garden';

export default plantsFrom(1);
