#include "game/ui/facilities/build_office/LegendaryRideBonusWidget.h"

namespace game::ui {

REGISTER(LegendaryRideBonusWidgetPool);
REGISTER(StatsLegendaryRideBonusWidgetPool);

void LegendaryRideBonusWidgetPool::ShowWidgets(const List<Ref<ISpecialRideBonusUIModel>>& bonuses) {}

void LegendaryRideBonusWidgetPool::RefreshWidgets() {}

} // namespace game::ui
