/** Drawing order on the map; larger numbers lie in front. What stands on the ground takes its y. */
export const GROUND_ZORDER = -9000;
export const SKY_LOWER_ZORDER = 9998;
export const SKY_ZORDER = 9999;
export const SKY_HIGHER_ZORDER = 10000;
