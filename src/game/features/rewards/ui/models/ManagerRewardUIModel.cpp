#include "game/features/rewards/ui/models/ManagerRewardUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/managers/GeneratorManagerStaticModel.h"
#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(ManagerRewardUIModel) {
    INJECT(_managersSystem, _staticModel, _managersUseCases, _uiSettings);
}

void ManagerRewardUIModel::OnInject() {
    _manager = _managersSystem->Find(_id)->Model();
    _raritySettings = _uiSettings->GetRaritySettings(_manager->StaticModel()->Rarity());
    _name = Localization::Get(_id + "_NAME", "MANAGERS");
    _icon = _assetProvider->ProvideResourceByName(_manager->StaticModel()->Icon());
}

std::string ManagerRewardUIModel::RideId() const {
    for (const auto& [id, ride] : _staticModel->generatorStaticModelsCommon) {
        if (ride->generator_manager_associated == _id) {
            return ride->override_id.empty() ? ride->id : ride->override_id;
        }
    }
    return {};
}

Ref<Sprite> ManagerRewardUIModel::GeneratorIcon() const {
    return _assetProvider->ProvideResourceByName(RideId().empty() ? _manager->StaticModel()->BonusIcon()
                                                                  : "icon_" + ToLower(RideId()));
}

std::string ManagerRewardUIModel::GeneratorName() const {
    return RideId().empty() ? std::string() : Localization::Get(RideId(), "SHOPS");
}

eGeneratorManagerRarity ManagerRewardUIModel::Rarity() const {
    return GeneratorManagerRarityUtils::ToGeneratorManagerRarity(_manager->RarityStaticModel()->Id());
}

std::string ManagerRewardUIModel::RarityLabel() const {
    return Localization::Get("UI_RARITY_" + GeneratorManagerRarityUtils::ToStaticId(_raritySettings->Rarity));
}

Color ManagerRewardUIModel::RarityColor() const {
    return _raritySettings->Color1;
}

std::string ManagerRewardUIModel::RarityTagText() const {
    return Localization::Get(IsFromRide() ? "UI_RIDE_MANAGER" : "UI_LEGENDARY_MANAGER");
}

Ref<Sprite> ManagerRewardUIModel::TokenIcon() const {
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
    const float bonus =
        Level() < 1 ? _managersUseCases->GetNextTotalBonus(_id) : _managersUseCases->GetCurrentTotalBonus(_id);
    return Localization::GetFormatted("UI_GENERATOR_MANAGER_BONUS_DESC", "x" + NumberUtils::ToReadableValue(bonus + 1),
                                      GeneratorName());
}

} // namespace game
