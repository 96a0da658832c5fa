#include "game/features/managers/GeneratorManagerControllerFactory.h"

#include "game/features/managers/GeneratorManagerController.h"
#include "game/features/managers/GeneratorManagersRepository.h"

namespace game {

DESCRIBE(GeneratorManagerControllerFactory) {
    INJECT(_container, _repository);
}

Ref<IGeneratorManagerController> GeneratorManagerControllerFactory::Create(const std::string& staticId) {
    const Ref<GeneratorManagerStaticModel> manager = _repository->GetGeneratorManagerStaticModel(staticId);
    const Ref<GeneratorManagerRarityStaticModel> rarity = _repository->GetRarityStaticModel(manager->rarity);

    // Without a record of its rarity it has no levels, and can never be hired.
    const auto model =
        _container->Create<GeneratorManagerModel>(manager, rarity ? rarity : New<GeneratorManagerRarityStaticModel>());
    if (manager->type == "Independent") {
        return _container->Create<IndependentManagerController>(model);
    }
    return _container->Create<GeneratorManagerController>(model);
}

} // namespace game
