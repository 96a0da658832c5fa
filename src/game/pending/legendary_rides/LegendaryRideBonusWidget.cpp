// Not built yet: the widgets of a token ride's bonuses. They are empty.

#include "game/features/legendary_rides/ui/LegendaryRideBonusWidget.h"

namespace game {

REGISTER(LegendaryRideBonusWidgetPool);
REGISTER(StatsLegendaryRideBonusWidgetPool);

void LegendaryRideBonusWidgetPool::ShowWidgets(const List<Ref<ISpecialRideBonusUIModel>>& bonuses) {}

void LegendaryRideBonusWidgetPool::RefreshWidgets() {}

} // namespace game
