#include "game/features/prizes/ui/PrizeGoalWidgetUIModel.h"

#include "game/features/prizes/ui/PrizeUIModel.h"

namespace game {

DESCRIBE(PrizeGoalWidgetUIModel) {
    INJECT(_container);
}

void PrizeGoalWidgetUIModel::OnInject() {
    const PrizeData prize = _data->Prize();
    // The chests to choose from belong to the ranking; a track has no picture for them.
    if (prize.Type == ePrizeType::SELECTABLE) {
        _prize = _container->Create<GenericPrizeUIModel>(prize, false);
    } else {
        _prize = PrizeUIModel::Create(*_container, prize, false);
    }
}

} // namespace game
