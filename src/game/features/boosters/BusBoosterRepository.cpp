/*
 * Treats the boosters of type Visitors as the kinds of bus, and finds a single one by searching
 * that list, which is asked of the provider on each call.
 */
#include "game/features/boosters/BusBoosterRepository.h"

#include "game/park/tables/GalvoraGameStaticModelProvider.h"

namespace game {

DESCRIBE(BusBoosterRepository) {
    INJECT(_staticModelProvider);
}

List<Ref<BoosterStaticModel>> BusBoosterRepository::GetBusBoosterStaticModels() const {
    return _staticModelProvider->GetBoostersByType(BoosterType::Visitors);
}

Ref<BoosterStaticModel> BusBoosterRepository::GetBusBoosterStaticModel(const std::string& id) const {
    return GetBusBoosterStaticModels().FindOrDefault([&](const auto& record) { return record->id == id; });
}

} // namespace game
