/*
 * Works out what the player's final place has won and how it is described. The player's row is
 * searched for among rows created at each call, and nothing is cached here. Its position leads to
 * the rewards, its rank to the texts and the colour.
 */
#include "game/features/rotating_events/ui/end/RotatingEventScoreboardMenuUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/features/rotating_events/ui/ranking/QuestRotatingEventRankingWidgetUIModel.h"

namespace game {
namespace {

using Row = QuestRotatingEventRankingWidgetUIModel;

} // namespace

DESCRIBE(RotatingEventScoreboardMenuUIModel) {
    INJECT(_rankingUISettings, _rotatingEventRankingService);
}

std::string RotatingEventScoreboardMenuUIModel::EventID() const {
    // The ids come from the ranked event, so the claim and the reward lookups concern the same
    // event as the ranking.
    return _rotatingEventsService->RankedEventId();
}

bool RotatingEventScoreboardMenuUIModel::HasLocalUserRewards() const {
    return !_rotatingEventRankingService->GetRewardsForPosition(StaticId(), Place()).IsEmpty();
}

bool RotatingEventScoreboardMenuUIModel::HasSelectableReward() const {
    return !_rotatingEventRankingService->GetSelectableRewardsForPosition(StaticId(), Place()).IsEmpty();
}

Color RotatingEventScoreboardMenuUIModel::PositionTitleColor() const {
    return _rankingUISettings->GetRankSettings(Rank())->LabelsColor;
}

List<Ref<IRankingWidgetUIModel>> RotatingEventScoreboardMenuUIModel::RankingModels() const {
    return Row::CreateRows(*_diContainer, Row::Order::Final);
}

Ref<IRankingWidgetUIModel> RotatingEventScoreboardMenuUIModel::LocalRankingModel() const {
    return Row::FindLocalRow(RankingModels());
}

std::string RotatingEventScoreboardMenuUIModel::StaticId() const {
    return _rotatingEventsService->RankedEventStaticId();
}

std::string RotatingEventScoreboardMenuUIModel::RankText(const char* keyFormat) const {
    // With the title's format, the rank STANDARD gives the key "UI_SCOREBOARD_STANDARD_TITLE".
    return Localization::Get(Format(keyFormat, EnumName(Rank())));
}

int RotatingEventScoreboardMenuUIModel::Place() const {
    const Ref<IRankingWidgetUIModel> row = LocalRankingModel();
    // Rows count from 1 and the reward lookups from 0: position 3 becomes place 2. Without a row
    // the place is -1, which no position yields.
    return row ? row->Position() - 1 : -1;
}

eRankingRank RotatingEventScoreboardMenuUIModel::Rank() const {
    const Ref<IRankingWidgetUIModel> row = LocalRankingModel();
    // The fallback keeps the title, info and colour defined for a player without a row.
    return row ? row->Rank() : eRankingRank::STANDARD;
}

} // namespace game
