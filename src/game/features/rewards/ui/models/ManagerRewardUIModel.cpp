/*
 * Presents fragments of a manager. Injection keeps the manager's model and the settings of its
 * rarity; texts, colours and icons come from these and the managers UI service. Level and
 * fragments are read from the manager when asked, not copied, so they follow its state at that
 * moment.
 */
#include "game/features/rewards/ui/models/ManagerRewardUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/managers/GeneratorManagerStaticModel.h"
#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"

namespace game {

DESCRIBE(ManagerRewardUIModel) {
    INJECT(_managersSystem, _managersUIService, _managersUseCases, _uiSettings);
}

void ManagerRewardUIModel::OnInject() {
    // The id must belong to a manager that the system knows, because the result is used at once.
    // The lines below depend on this model.
    _manager = _managersSystem->Find(_id)->Model();
    _raritySettings = _uiSettings->GetRaritySettings(_manager->StaticModel()->Rarity());
    _name = Localization::Get(_id + "_NAME", "MANAGERS");
    _icon = _assetProvider->ProvideResourceByName(_manager->StaticModel()->Icon());
}

Ref<Sprite> ManagerRewardUIModel::GeneratorIcon() const {
    return _managersUIService->GetGeneratorIcon(_id);
}

std::string ManagerRewardUIModel::GeneratorName() const {
    return _managersUIService->GetRideName(_id);
}

eGeneratorManagerRarity ManagerRewardUIModel::Rarity() const {
    // Turns the id of the rarity's static model into the enum, on which IsFromRide and the tag
    // text rest.
    return GeneratorManagerRarityUtils::ToGeneratorManagerRarity(_manager->RarityStaticModel()->Id());
}

std::string ManagerRewardUIModel::RarityLabel() const {
    // The key is built from the rarity's static id, so a new rarity needs its own text under
    // UI_RARITY_.
    return Localization::Get("UI_RARITY_" + GeneratorManagerRarityUtils::ToStaticId(_raritySettings->Rarity));
}

Color ManagerRewardUIModel::RarityColor() const {
    return _raritySettings->Color1;
}

std::string ManagerRewardUIModel::RarityTagText() const {
    // Two tags cover all rarities: legendary has its own, and any other counts as a ride manager.
    return Localization::Get(IsFromRide() ? "UI_RIDE_MANAGER" : "UI_LEGENDARY_MANAGER");
}

Ref<Sprite> ManagerRewardUIModel::TokenIcon() const {
    // The fragment picture belongs to the rarity, so managers of the same rarity share it.
    return _raritySettings->FragmentIcon;
}

int ManagerRewardUIModel::Level() const {
    return _manager->Level();
}

int ManagerRewardUIModel::Fragments() const {
    return _manager->Fragments();
}

double ManagerRewardUIModel::FragmentsNeeded() const {
    return _manager->FragmentsLevelUpCost();
}

bool ManagerRewardUIModel::IsAtMaxLevel() const {
    return !_manager->CanLevelUp();
}

std::string ManagerRewardUIModel::BonusDescription() const {
    // A manager still at level 0 has not been unlocked by a level yet, so the bonus of the next
    // level is shown in place of the current one. From level 1 on it is the current bonus.
    const float bonus =
        Level() < 1 ? _managersUseCases->GetNextTotalBonus(_id) : _managersUseCases->GetCurrentTotalBonus(_id);
    return Localization::GetFormatted("UI_GENERATOR_MANAGER_BONUS_DESC",
                                      _managersUIService->FormatBonusAsMultiplier(bonus),
                                      _managersUIService->GetEarnerName(_id));
}

} // namespace game
