/*
 * Answers questions about the order rules from the settings table, which is read anew at each
 * call, and compares the player's progress in the market with the required evolution.
 */
#include "game/features/orders/OrderSettingsService.h"

#include "game/features/orders/OrderStaticModelsRepository.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

constexpr const char* FirstIsland = "main";

} // namespace

DESCRIBE(OrderSettingsService) {
    INJECT(_repository, _marketSystem);
}

float OrderSettingsService::GetCooldown() const {
    return _repository->GetOrderSettingsStaticModel()->OrderSystemCooldown();
}

int OrderSettingsService::GetMinEvolutionNeeded() const {
    return _repository->GetOrderSettingsStaticModel()->EvolutionStartIndex();
}

bool OrderSettingsService::IsEvolutionMinAchieved() const {
    // Without a current island the answer is false, and progress is not asked for.
    return _marketSystem->CurrentIslandModel() && _marketSystem->HasComeAsFarAs(FirstIsland, GetMinEvolutionNeeded());
}

} // namespace game
