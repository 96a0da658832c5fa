/*
 * Serves the rows of the managers and their rarities from the park's static model, keeping no copy
 * between calls. A manager is looked up by its key in the table, a rarity by searching the rows.
 */
#include "game/features/managers/GeneratorManagersRepository.h"

#include "game/features/managers/GeneratorManagerRarityStaticModel.h"
#include "game/features/managers/GeneratorManagerStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GeneratorManagersRepository) {
    INJECT(_staticModel);
}

List<std::string> GeneratorManagersRepository::GetGeneratorManagerIds() const {
    return _staticModel->generatorManagers.Keys();
}

List<Ref<IGeneratorManagerStaticModel>> GeneratorManagersRepository::GetGeneratorManagersStaticModels() const {
    // The lambda changes nothing in a row: it turns the table's handles into handles to the
    // interface, which the returned list needs.
    return _staticModel->generatorManagers.Values().Select(
        [](const Ref<IGeneratorManagerStaticModel>& row) { return row; });
}

Ref<IGeneratorManagerStaticModel>
GeneratorManagersRepository::GetGeneratorManagerStaticModel(const std::string& id) const {
    return _staticModel->generatorManagers.GetOr(id);
}

List<Ref<IGeneratorManagerRarityStaticModel>> GeneratorManagersRepository::GetRaritiesStaticModel() const {
    return _staticModel->generatorManagersRarities.Values().Select(
        [](const Ref<IGeneratorManagerRarityStaticModel>& row) { return row; });
}

Ref<IGeneratorManagerRarityStaticModel>
GeneratorManagersRepository::GetRarityStaticModel(const std::string& rarity) const {
    // Compares the id inside the row, not the key it is stored under, and gives an empty handle
    // when none matches.
    return GetRaritiesStaticModel().FindOrDefault([&](const auto& row) { return row->Id() == rarity; });
}

} // namespace game
