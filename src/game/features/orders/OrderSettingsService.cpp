#include "game/features/orders/OrderSettingsService.h"

#include "game/features/orders/OrderStaticModelsRepository.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

constexpr const char* SecondIsland = "water";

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
    if (!_marketSystem->CurrentIslandModel()) {
        return false;
    }
    if (_marketSystem->HasReachedIsland(SecondIsland)) {
        return true;
    }
    const Ref<IslandModel> island = _marketSystem->GetIslandModel(_marketSystem->GetLastNonEventIslandUnlockedId());
    return island && island->evolution >= GetMinEvolutionNeeded();
}

} // namespace game
