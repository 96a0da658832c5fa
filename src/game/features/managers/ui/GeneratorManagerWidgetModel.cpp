/*
 * Supplies the card of one manager with texts, colours and sprites that are ready to show.
 * IsWidgetActive() settles whether the card appears at all, and State() which of its three forms
 * it takes. The figures are read from the live manager and the use cases at each call, so a
 * refresh after a level-up is enough to bring the card up to date.
 */
#include "game/features/managers/ui/GeneratorManagerWidgetModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationUIModels.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

// Find() is tested first, so an unknown id gives false here. The search covers all managers: one
// with 0 fragments still gets a card once another has 1.
bool GeneratorManagerWidgetModel::IsWidgetActive() const {
    // The cards appear with the player's first fragment of anyone.
    return _managersSystem->Find(_id) && _managersSystem->Managers().Any([](const auto& manager) {
        return manager->Model()->IsUnlocked() || manager->Model()->Fragments() > 0;
    });
}

IGeneratorManagerWidgetModel::eState GeneratorManagerWidgetModel::State() const {
    // Goes before the unlock test, so HIRE and UPGRADE both imply that the manager has a further
    // level to reach.
    if (!Manager().CanLevelUp()) {
        return eState::MAX;
    }
    return Manager().IsUnlocked() ? eState::UPGRADE : eState::HIRE;
}

Ref<Sprite> GeneratorManagerWidgetModel::Icon() const {
    return _service->GetManagerIcon(_id);
}

Color GeneratorManagerWidgetModel::RarityColor() const {
    return _service->GetRaritySettings(_id)->Color1;
}

std::string GeneratorManagerWidgetModel::Rarity() const {
    return _service->GetRaritySettings(_id)->Name();
}

std::string GeneratorManagerWidgetModel::Level() const {
    return Localization::GetFormatted("UI_LEVEL_SHORT_FORMAT", ToDotSeparated(Manager().Level()));
}

std::string GeneratorManagerWidgetModel::Bonus() const {
    return _service->FormatBonusAsMultiplier(_useCases->GetCurrentTotalBonus(_id));
}

std::string GeneratorManagerWidgetModel::NextBonus() const {
    // What the total would be after the next level; the card sets it beside Bonus(), in the same
    // format.
    return _service->FormatBonusAsMultiplier(_useCases->GetNextTotalBonus(_id));
}

Ref<Sprite> GeneratorManagerWidgetModel::TokenIcon() const {
    return _service->GetTokenIcon(_id);
}

std::string GeneratorManagerWidgetModel::LevelUpCost() const {
    return NumberUtils::ToReadableValue(Manager().DiscoveryPointsLevelUpCost());
}

bool GeneratorManagerWidgetModel::CanLevelUp() const {
    // Not the test that State() makes. In HIRE or UPGRADE this may still be false, and then the
    // card turns its button blue.
    return _useCases->CanLevelUp(_id);
}

bool GeneratorManagerWidgetModel::HasEnoughtFragmentsToLevelUp() const {
    // Looks at fragments alone; the card uses it for managers without a ride, to choose their
    // panel.
    return _useCases->HasEnoughtFragmentsToLevelUp(_id);
}

Ref<Sprite> GeneratorManagerWidgetModel::GeneratorIcon() const {
    return _service->GetGeneratorIcon(_id);
}

bool GeneratorManagerWidgetModel::IsAutomatizationWidgetActive() const {
    return _service->CanBeAutomated(_id);
}

Ref<IGeneratorManagerAutomatizationWidgetUIModel> GeneratorManagerWidgetModel::AutomatizationWidgetModel() const {
    // Built from the id, so it looks up the same manager by itself and does not depend on this
    // model.
    return _container->Create<GeneratorManagerAutomatizationWidgetUIModel>(_id);
}

} // namespace game
