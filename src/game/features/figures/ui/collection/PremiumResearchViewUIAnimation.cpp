/*
 * Registers the animation that swaps its parent's show and hide steps.
 */
#include "game/features/figures/ui/collection/PremiumResearchViewUIAnimation.h"

namespace game {

REGISTER(PremiumResearchViewUIAnimation);

} // namespace game
