#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubRankSubmenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

REGISTER(QuestRotatingEventHubRankSubmenuUIModel);

int QuestRotatingEventHubRankSubmenuUIModel::PointsLocalUser() const {
    const Ref<IRankingWidgetUIModel> row = LocalRankingModel();
    return row ? static_cast<int>(row->Points()) : 0;
}

List<Ref<IRankingWidgetUIModel>> QuestRotatingEventHubRankSubmenuUIModel::RankingModels() const {
    return QuestRotatingEventRankingWidgetUIModel::CreateRows(*_diContainer, /*isFinal=*/false);
}

Ref<IRankingWidgetUIModel> QuestRotatingEventHubRankSubmenuUIModel::LocalRankingModel() const {
    return QuestRotatingEventRankingWidgetUIModel::FindLocalRow(RankingModels());
}

DESCRIBE(QuestRotatingEventHubRankSubmenu) {
    FIELDS(_starsAmountLabel);
    PARTS(_ranking);
}

void QuestRotatingEventHubRankSubmenu::RefreshInternal() {
    _starsAmountLabel->SetText(NumberUtils::ToReadableValue(_model->PointsLocalUser()));
    _ranking->Show(_model->RankingModels(), _model->LocalRankingModel());
}

} // namespace game
