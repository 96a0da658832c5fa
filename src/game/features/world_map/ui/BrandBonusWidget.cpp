/*
 * Writes the market's multiplier into a label: a refresh asks the model, which asks MarketSystem
 * at that moment, so no copy of the figure is kept here.
 */
#include "game/features/world_map/ui/BrandBonusWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(BrandBonusWidgetUIModel) {
    INJECT(_marketSystem);
}

double BrandBonusWidgetUIModel::MultiplierAmount() const {
    return _marketSystem->GetMarketMultiplier();
}

DESCRIBE(BrandBonusWidget) {
    FIELDS(_multiplierLabel);
}

void BrandBonusWidget::RefreshInternal() {
    _multiplierLabel->SetText(NumberUtils::ToReadableValue(_model->MultiplierAmount()));
}

} // namespace game
