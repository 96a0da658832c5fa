/*
 * Turns a weekday event's reward into an icon, a short text and info models. One switch on the
 * reward's type yields a single model for a resource or an item, and one per known sale item for a
 * gacha. The icon and the text are read from the first of these models, except that a gacha's text
 * is its own amount.
 */
#include "game/features/weekday_events/ui/WeekdayEventUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rotating_events/RotatingEventRewardType.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/resources/RewardInfoWidgetModel.h"

namespace game {

DESCRIBE(WeekdayEventUIService) {
    INJECT(_container, _assetProvider, _staticModel);
}

Ref<Sprite> WeekdayEventUIService::GetHeaderSprite() const {
    return _assetProvider->ProvideResourceByName("Galvora/Illustrations/banner_managers");
}

Ref<Sprite> WeekdayEventUIService::GetRewardIcon(const IWeekdayEventRewardStaticModel& reward) const {
    // The whole list is built for its first entry, so a gacha is pictured by the first of its
    // items that is found.
    const auto infos = GetRewardInfoModel(reward);
    return infos.IsEmpty() ? nullptr : infos.First()->MiniIcon();
}

std::string WeekdayEventUIService::GetRewardDescription(const IWeekdayEventRewardStaticModel& reward) const {
    // The info models know nothing of the gacha's own amount. For 3 of a gacha whose first item
    // comes 50 at a time, this text is made from the 3, where the first model would speak of the
    // 50.
    if (ToRewardType(reward.Type()) == RotatingEventRewardType::Gacha) {
        return NumberUtils::ToReadableValue(reward.Amount());
    }
    const auto infos = GetRewardInfoModel(reward);
    return infos.IsEmpty() ? "" : infos.First()->Value();
}

List<Ref<IRewardInfoWidgetModel>>
WeekdayEventUIService::GetRewardInfoModel(const IWeekdayEventRewardStaticModel& reward) const {
    switch (ToRewardType(reward.Type())) {
    case RotatingEventRewardType::RESOURCES:
        return {_container->Create<RewardInfoWidgetResourceModel>(reward.Reward(), reward.Amount())};
    case RotatingEventRewardType::Item:
        return {_container->Create<RewardInfoWidgetItemModel>(reward.Reward(), reward.Amount())};
    case RotatingEventRewardType::Gacha:
        return GetGachaInfoModels(reward.Reward());
    // A type without a case is logged and gives an empty list, which the callers above turn into a
    // null icon or an empty text.
    default:
        Debug::LogError("Not implemented type " + reward.Type());
        return {};
    }
}

List<Ref<IRewardInfoWidgetModel>> WeekdayEventUIService::GetGachaInfoModels(const std::string& gachaId) const {
    List<Ref<IRewardInfoWidgetModel>> infos;
    if (const Ref<GachaViewStaticModel> view = _staticModel->GetGachaView(gachaId)) {
        for (const auto& [itemId, quantity] : view->ItemsQuantity()) {
            // Items missing from the table are left out: a view with three ids, one of them
            // unknown, gives two models.
            if (const auto item = _staticModel->salesItems.GetOr(itemId)) {
                infos.Add(_container->Create<RewardInfoWidgetSaleItemModel>(item, quantity));
            }
        }
    }
    return infos;
}

BIND_UI_SERVICE(IWeekdayEventUIService, WeekdayEventUIService);

} // namespace game
