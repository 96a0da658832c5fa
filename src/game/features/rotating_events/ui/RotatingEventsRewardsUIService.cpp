/*
 * Picks the sprite for a reward of the rotating event from its type and id. The overloads that
 * take a reward or a type's name both end in the one that takes the enum, whose switch builds an
 * asset name, asks another UI service or looks the id up in the static model. A quest event
 * changes the look of gems and of some items. An unknown item or gacha id gives an empty
 * reference, not the icon of the default case.
 */
#include "game/features/rotating_events/ui/RotatingEventsRewardsUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(RotatingEventsRewardsUIService) {
    INJECT(_assetProvider, _staticModel, _rotatingEventsService, _resourcesUIService, _managersUIService);
}

Ref<Sprite> RotatingEventsRewardsUIService::GetRewardSprite(RotatingEventRewardType rewardType,
                                                            const std::string& id) const {
    switch (rewardType) {
    case RotatingEventRewardType::Gacha:
        return GetGachaSprite(id);
    case RotatingEventRewardType::Gems:
        return _assetProvider->ProvideResourceByName(_rotatingEventsService->IsQuestEvent() ? "icon_reward_gems"
                                                                                            : "icon_premium");
    case RotatingEventRewardType::PremiumResearch:
        // The id becomes part of the asset name in lower case, so "Fox" asks for "figure_fox".
        return _assetProvider->ProvideResourceByName("figure_" + ToLower(id));
    case RotatingEventRewardType::Item:
        return GetItemSprite(id);
    case RotatingEventRewardType::TOKEN_ENTITY:
        return _assetProvider->ProvideResourceByName("diorama_" + ToLower(id));
    case RotatingEventRewardType::RESOURCES:
        // Here the id names a resource, and the icon is that of its group.
        return _resourcesUIService->GetResourceGroupIcon(ResourceUtils::ToResource(id));
    case RotatingEventRewardType::PERK:
        return _assetProvider->ProvideResourceByName("icon_perks");
    case RotatingEventRewardType::GENERATOR_MANAGER:
        return _managersUIService->GetManagerPortrait(id);
    // A type without a case of its own still gets an icon, so a new enum value lands here until
    // one is added.
    default:
        return _assetProvider->ProvideResourceByName("FairyEvent_Icon_NotifExclamation256");
    }
}

Ref<Sprite> RotatingEventsRewardsUIService::GetRewardSprite(const RotatingEventRewardStaticModel& reward) const {
    return GetRewardSprite(reward.Type(), reward.internalId);
}

Ref<Sprite> RotatingEventsRewardsUIService::GetRewardSprite(const std::string& rewardType,
                                                            const std::string& id) const {
    return GetRewardSprite(ToRewardType(rewardType), id);
}

int RotatingEventsRewardsUIService::GetItemTimeAmount(const std::string& itemId) const {
    const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(itemId);
    // An unknown item gives 0, the same as an item whose time amount is 0.
    return item ? item->timeAmount : 0;
}

Ref<Sprite> RotatingEventsRewardsUIService::GetItemSecondarySprite(const std::string& itemId) const {
    // The icon is the same whatever the item.
    return _assetProvider->ProvideResourceByName("icon_shop_clock");
}

Ref<Sprite> RotatingEventsRewardsUIService::GetGachaSprite(const std::string& gachaId) const {
    const Ref<GachaViewStaticModel> gacha = _staticModel->GetGachaView(gachaId);
    return gacha ? _assetProvider->ProvideResourceByName(gacha->icon_gacha_small) : nullptr;
}

Ref<Sprite> RotatingEventsRewardsUIService::GetItemSprite(const std::string& itemId) const {
    const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(itemId);
    if (!item) {
        return nullptr;
    }
    // Only this item type can change its look, and only during a quest event.
    const bool mayHaveEventLook = item->type == "DraftBooster" && _rotatingEventsService->IsQuestEvent();
    const std::string eventLook = item->iconName + "_quest_event";
    // The event look also has to exist: an iconName of "boost" gives "boost_quest_event" if that
    // sprite is found, and plain "boost" otherwise.
    return _assetProvider->ProvideResourceByName(mayHaveEventLook && Sprite::Find(eventLook) ? eventLook
                                                                                             : item->iconName);
}

} // namespace game
