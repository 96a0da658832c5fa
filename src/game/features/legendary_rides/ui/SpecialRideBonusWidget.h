#pragma once

#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/legendary_rides/ui/SpecialRideCard.h"

namespace game {

/// The card of a bonus: of the ride's present level, of a later one, or of one that it has passed.
class SpecialRideBonusWidget : public SpecialRideCardOf<ISpecialRideBonusUIModel> {};

class SpecialRideBonusWidgetsPool : public SpecialRideCardsPoolOf<SpecialRideBonusWidget, ISpecialRideBonusUIModel> {};

} // namespace game
