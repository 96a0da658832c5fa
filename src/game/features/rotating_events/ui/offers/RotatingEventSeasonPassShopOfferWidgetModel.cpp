/*
 * Presents the pass as a shop offer whose tiles are drawn from the event's premium rewards.
 * Rewards() makes one tile for each distinct reward id, and a tile's Quantity() adds up the
 * amounts for its id, so a thing granted at several steps appears once with its total. Nothing is
 * cached: the list is walked again at each call.
 */
#include "game/features/rotating_events/ui/offers/RotatingEventSeasonPassShopOfferWidgetModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/ui/RotatingEventsRewardsUIService.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

REGISTER(RotatingEventSeasonPassShopOfferWidgetModel);
REGISTER(RotatingEventRewardShopOfferWidgetModel);

Ref<Sprite> RotatingEventSeasonPassShopOfferWidgetModel::Icon() const {
    return _uiService->GetEventRideSprite(CurrentRideId());
}

std::string RotatingEventSeasonPassShopOfferWidgetModel::Price() const {
    // Resolved on use, since these models have no injected fields of their own.
    return _diContainer->Resolve<IInAppsUIService>()->GetInAppPrice(InAppId());
}

std::string RotatingEventSeasonPassShopOfferWidgetModel::InAppId() const {
    return RotatingEventConstants::PREMIUM_PASS_IN_APP_ID;
}

List<Ref<IRewardShopOfferWidgetModel>> RotatingEventSeasonPassShopOfferWidgetModel::Rewards() const {
    if (!_controller) {
        return {};
    }
    // Ids already given a tile. Rewards with the ids A, B, A give two tiles, A and then B, in
    // order of first appearance.
    List<std::string> kinds;
    List<Ref<IRewardShopOfferWidgetModel>> tiles;
    for (const auto& reward : _controller->model->rewardsPremium) {
        // Compares the id alone, just as Quantity() does, so the tile and its sum cover the same
        // rewards. The type passed on is that of the first reward with the id.
        if (!reward->IsNone() && !kinds.Contains(reward->internalId)) {
            kinds.Add(reward->internalId);
            tiles.Add(_uiService->GetRewardShopOfferWidgetModel(reward->type, reward->internalId));
        }
    }
    return tiles;
}

IRewardShopOfferWidgetModel::eTemplateType RotatingEventRewardShopOfferWidgetModel::TemplateType() const {
    return _type == TOKEN_ENTITY_REWARD ? eTemplateType::BIG : eTemplateType::REGULAR;
}

Ref<Sprite> RotatingEventRewardShopOfferWidgetModel::Icon() const {
    if (_type == TOKEN_ENTITY_REWARD) {
        return _uiService->GetEventTokenRewardSprite(_uiService->TryGetTokenGeneratorId(_internalId).value_or(""));
    }
    // Upper-case names are enough here, because the constructor has upper-cased the type.
    if (_type == "RESOURCES" || _type == "GEMS") {
        return _diContainer->Resolve<IResourcesUIService>()->GetResourceGroupIcon(
            ResourceUtils::ToResource(_internalId));
    }
    if (_type == "GACHA") {
        const Ref<ShopPackSettings> pack =
            _diContainer->Resolve<GeneratorManagersUISettings>()->GetShopPackSettings(_internalId);
        // Without settings for the pack the tile simply has no icon.
        return pack ? pack->packIconSingle : nullptr;
    }
    if (_type == "ITEM" || _type == "PREMIUMRESEARCH") {
        return _diContainer->Resolve<RotatingEventsRewardsUIService>()->GetRewardSprite(_type, _internalId);
    }
    return nullptr;
}

std::string RotatingEventRewardShopOfferWidgetModel::Quantity() const {
    int sum = 0;
    if (_controller) {
        for (const auto& reward : _controller->model->rewardsPremium) {
            // Only this tile's id counts: amounts of 5 and 3 for it and 10 for another give 8,
            // which a token tile shows as "x8". Without a controller the sum stays 0.
            sum += reward->internalId == _internalId ? reward->amount : 0;
        }
    }
    return _type == TOKEN_ENTITY_REWARD ? "x" + ToDotSeparated(sum) : NumberUtils::ToReadableValue(sum);
}

} // namespace game
