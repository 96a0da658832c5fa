/*
 * Reads a generator's profit from the market and writes it to a label in readable form.
 */
#include "game/ui/widgets/stats/IncomePerMinuteWidget.h"

#include "engine/render/text/Lettering.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(IncomePerMinuteWidgetUIModel) {
    INJECT(_marketSystem);
}

std::string IncomePerMinuteWidgetUIModel::ShopId() const {
    return _generatorModel->TemplateId();
}

double IncomePerMinuteWidgetUIModel::IncomePerMinute() const {
    // The island model is fetched at each call, so the figure follows the current island and no
    // result is kept here.
    return _marketSystem->CurrentIslandModel()->GetShopProfit(_generatorModel);
}

DESCRIBE(IncomePerMinuteWidget) {
    FIELDS(_label);
}

void IncomePerMinuteWidget::RefreshLabel() {
    _label->SetText(NumberUtils::ToReadableValue(_model->IncomePerMinute()));
}

REGISTER(IncomePerMinuteWidgetPool);

} // namespace game
