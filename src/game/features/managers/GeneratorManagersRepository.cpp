#include "game/features/managers/GeneratorManagersRepository.h"

#include "game/features/managers/GeneratorManagerRarityStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GeneratorManagersRepository) {
    INJECT(_staticModel);
}

List<std::string> GeneratorManagersRepository::GetGeneratorManagerIds() const {
    return _staticModel->generatorManagers.Keys();
}

List<Ref<GeneratorManagerStaticModel>> GeneratorManagersRepository::GetGeneratorManagersStaticModels() const {
    return _staticModel->generatorManagers.Values();
}

Ref<GeneratorManagerStaticModel>
GeneratorManagersRepository::GetGeneratorManagerStaticModel(const std::string& id) const {
    return _staticModel->generatorManagers.GetOr(id);
}

List<Ref<GeneratorManagerRarityStaticModel>> GeneratorManagersRepository::GetRaritiesStaticModel() const {
    return _staticModel->generatorManagersRarities.Values();
}

Ref<GeneratorManagerRarityStaticModel>
GeneratorManagersRepository::GetRarityStaticModel(const std::string& rarity) const {
    return GetRaritiesStaticModel().FindOrDefault([&](const auto& row) { return row->id == rarity; });
}

} // namespace game
