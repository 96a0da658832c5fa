/*
 * Shows the ranking of the running event and the local player's points. The model makes the rows
 * on request and finds the player's own row among them; the page hands both to the list widget on
 * each refresh. The list is scrolled to the top before the page shows, and its arrows are updated
 * afterwards.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubRankSubmenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"
#include "game/features/rotating_events/ui/ranking/EventRankingListWidget.h"
#include "game/features/rotating_events/ui/ranking/QuestRotatingEventRankingWidgetUIModel.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {
namespace {

using Row = QuestRotatingEventRankingWidgetUIModel;

} // namespace

REGISTER(QuestRotatingEventHubRankSubmenuUIModel);

int QuestRotatingEventHubRankSubmenuUIModel::PointsLocalUser() const {
    // Without a row for the player, as when there is no ranking, the points read 0.
    const Ref<IRankingWidgetUIModel> row = LocalRankingModel();
    return row ? ToInt(row->Points()) : 0;
}

List<Ref<IRankingWidgetUIModel>> QuestRotatingEventHubRankSubmenuUIModel::RankingModels() const {
    return Row::CreateRows(*_diContainer, Row::Order::Current);
}

// Goes through RankingModels again, so one page refresh asks for the rows three times: for the
// points, the list and the local row.
Ref<IRankingWidgetUIModel> QuestRotatingEventHubRankSubmenuUIModel::LocalRankingModel() const {
    return Row::FindLocalRow(RankingModels());
}

DESCRIBE(QuestRotatingEventHubRankSubmenu) {
    INJECT(_menuService);
    FIELDS(_starsAmountLabel, _firstTimeShowDelay);
    PARTS(_ranking);
}

void QuestRotatingEventHubRankSubmenu::InitializeInternal() {
    EventHubSubmenu::InitializeInternal();
    _ranking->SetPrizeInfoSource(*_menuService);
}

void QuestRotatingEventHubRankSubmenu::RefreshInternal() {
    _starsAmountLabel->SetText(NumberUtils::ToReadableValue(_model->PointsLocalUser()));
    _ranking->Show(_model->RankingModels(), _model->LocalRankingModel());
}

Sequence QuestRotatingEventHubRankSubmenu::ShowFirstTime() {
    return PlayFirstTimeAnimation(_firstTimeShowDelay);
}

void QuestRotatingEventHubRankSubmenu::PreShow() {
    _ranking->ScrollToTop();
}

void QuestRotatingEventHubRankSubmenu::PostShow() {
    _ranking->RefreshArrows();
}

void QuestRotatingEventHubRankSubmenu::PreHide() {
    EventHubSubmenu::PreHide();
    // Closed before the page goes, so that the details of a prize do not stay behind.
    _ranking->HidePrizeInfo();
}

} // namespace game
