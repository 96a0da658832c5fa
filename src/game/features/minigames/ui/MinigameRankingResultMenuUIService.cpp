/*
 * Builds the data behind the ranking result popup. The service makes one model for a minigame's
 * id, and the model looks up its answers on request: the rank picks gradient and trophy, the id
 * picks icon, illustration and name. The row itself comes from the ranking list's sample model.
 */
#include "game/features/minigames/ui/MinigameRankingResultMenuUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/ui/MinigameRankingListWidget.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/minigames/ui/MinigamesUISettings.h"
#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/features/rotating_events/ui/RankingUISettings.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(MinigameRankingResultMenuUIModel) {
    INJECT(_rankingSettings, _minigamesSettings, _uiService);
}

MinigameRankingResultMenuUIModel::MinigameRankingResultMenuUIModel(std::string minigameId)
    : _minigameId(std::move(minigameId)) {}

Ref<IRankingWidgetUIModel> MinigameRankingResultMenuUIModel::RankingPositionModel() const {
    // A new row on every call. The getters below can each ask for their own and still agree,
    // because the sample's values are fixed.
    return New<MinigameRankingWidgetUIModel>();
}

Ref<Sprite> MinigameRankingResultMenuUIModel::BackgroundGradient() const {
    // The settings entry is dereferenced without a check, so the row's rank needs one.
    return _rankingSettings->GetRankSettings(RankingPositionModel()->Rank())->gradient;
}

Ref<Sprite> MinigameRankingResultMenuUIModel::TrophyIcon() const {
    return _rankingSettings->GetRankSettings(RankingPositionModel()->Rank())->trophyIcon;
}

Ref<Sprite> MinigameRankingResultMenuUIModel::MinigameIcon() const {
    return _minigamesSettings->GetSettings(_minigameId)->cutIcon;
}

Ref<Sprite> MinigameRankingResultMenuUIModel::MinigameIllustration() const {
    return _uiService->GetMinigameIllustration(_minigameId);
}

std::string MinigameRankingResultMenuUIModel::MinigameName() const {
    return _uiService->GetName(_minigameId);
}

bool MinigameRankingResultMenuUIModel::HasRewards() const {
    // Derived from the row's prizes. The sample row has an empty list, so this gives false, and
    // the menu then picks its no-prize text and hides the victory visual.
    return !RankingPositionModel()->Prizes().IsEmpty();
}

DESCRIBE(MinigameRankingResultMenuUIService) {
    INJECT(_container);
}

Ref<IMinigameRankingResultMenuUIModel>
MinigameRankingResultMenuUIService::GetMenuUIModel(const std::string& minigameId) const {
    // Made by the container and not with New, because the model has injected fields. The id goes
    // on to its constructor.
    return _container->Create<MinigameRankingResultMenuUIModel>(minigameId);
}

void MinigameRankingResultMenuUIService::ClaimRewards() {
    Debug::Log("TODO: Claim rewards");
}

BIND_UI_SERVICE(IMinigameRankingResultMenuUIService, MinigameRankingResultMenuUIService);

} // namespace game
