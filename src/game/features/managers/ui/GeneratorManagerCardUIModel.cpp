/*
 * Works out what one card in the list of managers shows, afresh at each call. Level and state come
 * from the live manager, names, icons and formatted texts from the UI service, and the bonus from
 * the use cases. The workplace is searched for among the rides of the current island. Nothing is
 * stored between calls, so a card has to ask again after a change.
 */
#include "game/features/managers/ui/GeneratorManagerCardUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationUIModels.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(GeneratorManagerCardUIModel) {
    INJECT(_marketSystem);
}

IGeneratorManagerCardUIModel::eState GeneratorManagerCardUIModel::State() const {
    // Tested before the unlock, so an unlocked manager at level 5 of 5 is MAX_LEVEL and not
    // UNLOCKED.
    if (Level() >= MaxLevel()) {
        return eState::MAX_LEVEL;
    }
    if (Manager().IsUnlocked()) {
        return eState::UNLOCKED;
    }
    // Still to be unlocked at this point: 0 fragments give LOCKED, and 1 or more give NEW.
    return Manager().Fragments() < 1 ? eState::LOCKED : eState::NEW;
}

std::string GeneratorManagerCardUIModel::Name() const {
    return _service->GetManagerName(_id);
}

Ref<Sprite> GeneratorManagerCardUIModel::Icon() const {
    return _service->GetManagerIcon(_id);
}

Ref<GeneratorManagerRaritySettings> GeneratorManagerCardUIModel::RaritySettings() const {
    return _service->GetRaritySettings(_id);
}

int GeneratorManagerCardUIModel::Level() const {
    return Manager().Level();
}

int GeneratorManagerCardUIModel::MaxLevel() const {
    return Manager().CurrentMaxLevel();
}

bool GeneratorManagerCardUIModel::CanUpgrade() const {
    // Both must hold: a manager who could be levelled but is of no use on the current island does
    // not count as upgradable.
    return _useCases->CanLevelUp(_id) && _service->CanBeUsedInCurrentIsland(_id);
}

Ref<Sprite> GeneratorManagerCardUIModel::TokenIcon() const {
    return _service->GetTokenIcon(_id);
}

float GeneratorManagerCardUIModel::Bonus() const {
    return _useCases->GetCurrentTotalBonus(_id);
}

std::string GeneratorManagerCardUIModel::BonusLabel() const {
    return _service->FormatBonusAsMultiplier(Bonus());
}

bool GeneratorManagerCardUIModel::HasGeneratorAssociated() const {
    return _service->HasGeneratorAssociated(_id);
}

Ref<Sprite> GeneratorManagerCardUIModel::GeneratorIcon() const {
    return _service->GetGeneratorIcon(_id);
}

std::string GeneratorManagerCardUIModel::BusyGeneratorName() const {
    for (const auto& [generatorId, generator] : _marketSystem->CurrentIslandModel()->generatorControllers) {
        // A ride may have no manager controller, and one whose manager is not unlocked does not
        // count as busy, even if the ids match.
        const Ref<IGeneratorManagerSubController>& manager = generator->Manager();
        if (manager && manager->HasManagerUnlocked() && manager->ManagerId() == _id) {
            // The ride's id doubles as the key of its name in the SHOPS table. The first match
            // ends the search.
            return Localization::Get(generatorId, "SHOPS");
        }
    }
    return {};
}

bool GeneratorManagerCardUIModel::IsAutomatizationWidgetActive() const {
    return _service->CanBeAutomated(_id);
}

Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel>
GeneratorManagerCardUIModel::AutomatizationArrowWidgetModel() const {
    return _container->Create<GeneratorManagerAutomatizationArrowWidgetUIModel>(_id);
}

} // namespace game
