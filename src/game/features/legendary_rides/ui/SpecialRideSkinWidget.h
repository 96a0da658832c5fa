#pragma once

#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/legendary_rides/ui/SpecialRideCard.h"

namespace game {

/// The card of a skin: of the ride's present level, of a later one, or of one that it has passed.
class SpecialRideSkinWidget : public SpecialRideCardOf<ISpecialRideSkinUIModel> {};

class SpecialRideSkinWidgetsPool : public SpecialRideCardsPoolOf<SpecialRideSkinWidget, ISpecialRideSkinUIModel> {};

} // namespace game
