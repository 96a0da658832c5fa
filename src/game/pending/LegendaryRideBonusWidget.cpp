// Not built yet: the widgets of a token ride's bonuses. They are empty.

#include "game/ui/facilities/build_office/LegendaryRideBonusWidget.h"

namespace game::ui {

REGISTER(LegendaryRideBonusWidgetPool);
REGISTER(StatsLegendaryRideBonusWidgetPool);

void LegendaryRideBonusWidgetPool::ShowWidgets(const List<Ref<ISpecialRideBonusUIModel>>& bonuses) {}

void LegendaryRideBonusWidgetPool::RefreshWidgets() {}

} // namespace game::ui
