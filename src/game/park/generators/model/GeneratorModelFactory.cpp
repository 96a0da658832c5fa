/*
 * Turns a template id into a live model. The static model provider supplies the record, the
 * record's type picks the model class, and the container builds that model with the typed record
 * and the island.
 */
#include "game/park/generators/model/GeneratorModelFactory.h"

#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/generators/model/GeneratorModelToken.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"

namespace game {

DESCRIBE(GeneratorModelFactory) {
    INJECT(_container, _staticModelProvider);
}

Ref<GeneratorModelBase> GeneratorModelFactory::Create(const std::string& templateId,
                                                      const Ref<IslandModel>& island) const {
    const Ref<GeneratorStaticModelBase> record = _staticModelProvider->GetGeneratorStaticModel(templateId);
    // Tried before the common type, because GeneratorModelToken is itself a GeneratorModelCommon
    // and a token record must not end up as a plain common model.
    if (const auto token = record.As<GeneratorStaticModelToken>()) {
        return _container->Create<GeneratorModelToken>(token, island);
    }
    if (const auto premium = record.As<GeneratorStaticModelPremium>()) {
        return _container->Create<GeneratorModelPremium>(premium, island);
    }
    if (const auto common = record.As<GeneratorStaticModelCommon>()) {
        return _container->Create<GeneratorModelCommon>(common, island);
    }
    return nullptr;
}

} // namespace game
