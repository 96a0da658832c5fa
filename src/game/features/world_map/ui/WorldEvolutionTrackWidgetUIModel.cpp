/*
 * Works out what the track shows from the market and the evolution services. Nearly every answer
 * turns on IsIslandNext, which tells whether the next step is another island or another evolution
 * of this one. State picks the face, and the other methods supply its texts, pictures and figures.
 * Nothing is cached, so each call reflects the game at that moment, and two calls may differ if
 * the game moves on between them.
 */
#include "game/features/world_map/ui/WorldEvolutionTrackWidgetUIModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/world_map/ui/BrandBonusWidget.h"
#include "game/features/world_map/ui/WorldMapUIService.h"
#include "game/features/world_map/ui/WorldMapUISettings.h"
#include "game/features/world_map/ui/page/WorldMapProgressBarUIModels.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

DESCRIBE(WorldEvolutionTrackWidgetUIModel) {
    INJECT(_diContainer, _marketSystem, _evolutionUIService, _worldMapUIService, _settings);
}

// The order of the tests matters. Islands that offer no next step are sorted out first, then a
// step that can be taken now, and only then is the missing part named: the money if the goals are
// met, otherwise the goals.
WorldEvolutionTrackWidgetUIModel::eState WorldEvolutionTrackWidgetUIModel::State() const {
    const int island = _evolutionUIService->CurrentIslandIndex();
    // Holds at the last evolution of the last island, or on an island behind the furthest one
    // reached: standing on 1 with 3 reached shows a PREV face, whatever could be bought.
    if ((_evolutionUIService->IsLastIsland() && IsIslandNext()) ||
        island < _evolutionUIService->MaxIslandReachedIndex()) {
        return PrevProgress() < 1 ? eState::PREV_UNCOMPLETED : eState::PREV_COMPLETED;
    }
    if (IsIslandNext() ? _marketSystem->CanChangePark() : _marketSystem->CanEvolveMarket()) {
        return eState::INAUGURABLE;
    }
    // For a change of island it is the island after this one that has to be unlocked, so on index
    // 2 the question is about 3.
    const bool isUnlocked = IsIslandNext() ? _marketSystem->IsIslandUnlockedByIslandParkIndex(island + 1)
                                           : _marketSystem->NextEvolutionMeetParameterGoals();
    return isUnlocked ? eState::PRICE : eState::REQUIREMENT;
}

Ref<IBrandBonusWidgetUIModel> WorldEvolutionTrackWidgetUIModel::BrandBonusModel() const {
    // Makes a new model on each call, with its market injected by the container.
    return _diContainer->Create<BrandBonusWidgetUIModel>();
}

std::string WorldEvolutionTrackWidgetUIModel::InaugurationTitle() const {
    // Puts the same name into the title that the price face shows, so both faces call the next
    // franchise alike.
    return Localization::GetFormatted("UI_NEW_FRANCHISE_NAME", PriceRequirementTitle());
}

double WorldEvolutionTrackWidgetUIModel::NextPrestigeMultiplier() const {
    return IsIslandNext() ? _marketSystem->GetEvolutionMultiplier(NextIslandId(), 0)
                          : _evolutionUIService->GetNextEvolutionMultiplier();
}

Ref<Sprite> WorldEvolutionTrackWidgetUIModel::NextPrestigeIcon() const {
    return IsIslandNext() ? _settings->GetIslandSettings(NextIslandId())->brandIcon
                          : _evolutionUIService->GetNextEvolutionIcon();
}

Color WorldEvolutionTrackWidgetUIModel::NextPrestigeBackgroundColor() const {
    // Only islands have a colour of their own; the next evolution of the same island gets plain
    // opaque white.
    return IsIslandNext() ? _settings->GetIslandSettings(NextIslandId())->islandTabColor : Color{1, 1, 1, 1};
}

double WorldEvolutionTrackWidgetUIModel::NextPrestigeCost() const {
    // Only the first currency of the cost is shown, so the cost needs at least one entry.
    return _evolutionUIService->GetNextEvolutionCost().First().Amount;
}

float WorldEvolutionTrackWidgetUIModel::PrestigeProgress() const {
    return _evolutionUIService->GetCurrentRequirementProgress();
}

Ref<IProgressBarLabelModel> WorldEvolutionTrackWidgetUIModel::MoneyProgressBarModel() const {
    if (IsIslandNext()) {
        return _diContainer->Create<WorldMapInaugurateIslandProgressBarUIModel>();
    }
    return _diContainer->Create<WorldMapInaugurateEvolutionProgressBarUIModel>();
}

std::string WorldEvolutionTrackWidgetUIModel::PrevTitle() const {
    return _evolutionUIService->GetIslandName(_marketSystem->CurrentIslandModel()->id);
}

float WorldEvolutionTrackWidgetUIModel::PrevProgress() const {
    // A fraction, where 1 means complete: State compares it with 1 to choose between the two PREV
    // faces.
    return _worldMapUIService->GetLastEvolutionProgress(_marketSystem->CurrentIslandModel()->id);
}

bool WorldEvolutionTrackWidgetUIModel::HasClaimIslandCompletedReward() const {
    return _marketSystem->CurrentIslandModel()->claimedFinishReward;
}

std::string WorldEvolutionTrackWidgetUIModel::PriceRequirementTitle() const {
    const std::string islandId = IsIslandNext() ? NextIslandId() : _marketSystem->CurrentIslandModel()->id;
    // A new island begins at its own evolution_start_index, which need not be 0. On the same
    // island it is simply the next one: from index 2 the title names evolution 3.
    const int evolution = IsIslandNext() ? _marketSystem->GetIslandStaticModel(islandId)->evolution_start_index
                                         : _evolutionUIService->CurrentEvolutionIndex() + 1;
    return _evolutionUIService->GetIslandName(islandId) + " " +
           _evolutionUIService->GetEvolutionName(islandId, evolution);
}

std::string WorldEvolutionTrackWidgetUIModel::ConditionRequirementPrize() const {
    // The wording follows the same choice as the title, so that it speaks of an island only when
    // one comes next.
    return Localization::Get(IsIslandNext() ? "UI_HUD_TO_UNLOCK_ISLAND" : "UI_HUD_TO_UNLOCK");
}

std::string WorldEvolutionTrackWidgetUIModel::ConditionRequirementTitle() const {
    return _evolutionUIService->GetNextRequirementGeneratorName();
}

std::string WorldEvolutionTrackWidgetUIModel::ConditionRequirementGoal() const {
    return NumberUtils::ToReadableLevel(_evolutionUIService->GetCurrentRequirementGoal(), 1);
}

int WorldEvolutionTrackWidgetUIModel::PresentLevel() const {
    return _evolutionUIService->GetCurrentRequirementProgressAmount();
}

bool WorldEvolutionTrackWidgetUIModel::IsIslandNext() const {
    // At the last evolution of the park there is nothing more to evolve to here, so the next step
    // leads to another island.
    return _evolutionUIService->IsLastEvolutionFromCurrentPark();
}

std::string WorldEvolutionTrackWidgetUIModel::NextIslandId() const {
    // Needs an island after the current one. At the end of the last island State gives a PREV
    // face, but one with a next-prestige image or multiplier label would still lead here through
    // the base Refresh.
    return _evolutionUIService->GetIslandId(_evolutionUIService->CurrentIslandIndex() + 1);
}

} // namespace game
