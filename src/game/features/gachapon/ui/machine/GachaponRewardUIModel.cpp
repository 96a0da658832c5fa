/*
 * Turns a prize from the server into what its card displays. The prize's kind decides which
 * service looks up its id for the icon and the name, and the manager-only values all go through
 * one rarity lookup, which is empty for other kinds. Apart from the ball's picture, values are
 * looked up on each call, so they follow the player's state.
 */
#include "game/features/gachapon/ui/machine/GachaponRewardUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/collections/ui/CollectionBannerUIModel.h"
#include "game/features/collections/ui/CollectionsUIService.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/gachapon/ui/GachaponMenu.h"
#include "game/features/gachapon/ui/GachaponUISettings.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/park/common/StatisticsConstants.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/effects/FigureWidget.h"

namespace game {

DESCRIBE(GachaponRewardUIModel) {
    INJECT(_settings, _gachaponService, _collectionsSystem, _collectionsUIService, _managersUIService, _marketSystem,
           _uiSystem);
}

void GachaponRewardUIModel::OnInject() {
    // Drawn once per prize, so that the ball keeps its look however often the card asks for it.
    _ballIcon = _settings->GetRandomBallSettings()->ballIcon;
}

std::optional<eResource> GachaponRewardUIModel::Resource() const {
    // The id names a resource only for this kind, so it is not converted for others.
    return GachaType() == GachaType::RESOURCES ? std::optional(ResourceUtils::ToResource(Id())) : std::nullopt;
}

Ref<Sprite> GachaponRewardUIModel::RewardIcon() const {
    switch (GachaType()) {
    case GachaType::COLLECTIBLE:
        return _collectionsUIService->GetCollectibleIcon(Id());
    case GachaType::GENERATOR_MANAGER:
        return _managersUIService->GetManagerIcon(Id());
    case GachaType::RESOURCES: {
        const Ref<GachaponResourceUISettings> look = _settings->FindResourceSettings(Id());
        // A resource that has no settings gets no icon, and its card then hides the image.
        return look ? look->icon : nullptr;
    }
    default:
        return nullptr;
    }
}

std::string GachaponRewardUIModel::RewardName() const {
    switch (GachaType()) {
    case GachaType::COLLECTIBLE:
        return _collectionsUIService->GetCollectibleName(Id());
    case GachaType::GENERATOR_MANAGER:
        return _managersUIService->GetManagerName(Id());
    default:
        // Resources and unexpected kinds have no name looked up, so the bare id is returned.
        return Id();
    }
}

std::string GachaponRewardUIModel::RarityName() const {
    return Rarity() ? Rarity()->Name() : "";
}

Ref<Sprite> GachaponRewardUIModel::ManagerTokenIcon() const {
    return Rarity() ? Rarity()->FragmentIcon : nullptr;
}

Color GachaponRewardUIModel::RarityColor() const {
    // White for a prize without a rarity.
    return Rarity() ? Rarity()->Color1 : Color{1, 1, 1, 1};
}

Ref<IFigureUIModel> GachaponRewardUIModel::CollectibleFigure() const {
    // Passes the id on without checking the kind, so ask only for a collectible, as its card does.
    return _collectionsUIService->GetCollectibleFigureUIModel(Id());
}

bool GachaponRewardUIModel::HasPremium() const {
    // The bonus alone is not enough: the mark also needs the gachapon menu to be visible, so the
    // same prize shown elsewhere appears unmarked.
    return _gachaponService->HasRewardsMultiplierBonus() && _uiSystem->FindVisibleMenu<GachaponMenu>();
}

bool GachaponRewardUIModel::IsNew() const {
    // Takes this prize off the total to get what the player had before. A total of 5 after winning
    // 5 leaves 0, so it is new; 12 leaves 7, so it is not. Asked too early, an old total of 3
    // would give -2 and pass as new.
    return _marketSystem->GetStatistic(StatisticsConstants::TOTAL_ACHIEVED_PREFIX + Id()) - RewardAmount() <= 0;
}

Ref<ICollectionBannerUIModel> GachaponRewardUIModel::CollectionUIModel() const {
    const Ref<ICollectionController> collection = _collectionsSystem->FindByCollectible(Id());
    // A figure that belongs to no collection has no banner.
    return collection ? _collectionsUIService->GetCollectionBannerUIModel(collection->StaticId()) : nullptr;
}

Ref<GeneratorManagerRaritySettings> GachaponRewardUIModel::Rarity() const {
    return GachaType() == GachaType::GENERATOR_MANAGER ? _managersUIService->GetRaritySettings(Id()) : nullptr;
}

} // namespace game
