/*
 * Makes a controller from a manager's id. The manager's record names its rarity, both records go
 * into the model, and the record's type picks the class of the controller.
 */
#include "game/features/managers/GeneratorManagerControllerFactory.h"

#include "game/features/managers/GeneratorManagerController.h"
#include "game/features/managers/GeneratorManagersRepository.h"

namespace game {

DESCRIBE(GeneratorManagerControllerFactory) {
    INJECT(_container, _repository);
}

Ref<IGeneratorManagerController> GeneratorManagerControllerFactory::Create(const std::string& staticId) {
    // The id must have a record, since its rarity is read on the next line.
    const Ref<IGeneratorManagerStaticModel> manager = _repository->GetGeneratorManagerStaticModel(staticId);
    const Ref<IGeneratorManagerRarityStaticModel> rarity = _repository->GetRarityStaticModel(manager->Rarity());

    // Without a record of its rarity it has no levels, and can never be hired.
    const auto model = _container->Create<GeneratorManagerModel>(
        manager, rarity ? rarity : Ref<IGeneratorManagerRarityStaticModel>(New<GeneratorManagerRarityStaticModel>()));
    if (manager->Type() == "Independent") {
        // Takes the same model as the other kind, but looks after its own bonus and figure.
        return _container->Create<IndependentManagerController>(model);
    }
    return _container->Create<GeneratorManagerController>(model);
}

} // namespace game
