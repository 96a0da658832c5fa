#pragma once

#include "game/features/legendary_rides/ui/SpecialRideWidgets.h"

namespace game {

/// The rows of a token ride's bonuses.
class LegendaryRideBonusWidgetPool : public BaseWidget {
public:
    void ShowWidgets(const List<Ref<ISpecialRideBonusUIModel>>& bonuses);
    void RefreshWidgets();
};

/// The same with a look for an active bonus and one for an inactive one.
class StatsLegendaryRideBonusWidgetPool : public LegendaryRideBonusWidgetPool {};

} // namespace game
