/*
 * Lets the shop's menus use time warps and boosters and read facts about them. Using an item is
 * passed on to the time warp service or the boosters system, while the questions are answered from
 * the static model. Those lookups accept unknown ids and answer false or an empty text.
 */
#include "game/ui/shop/boosters/IBoostersUIService.h"

#include "game/modules/offers/sales/SaleItemStaticModel.h"
#include "game/modules/shared/drafts/DraftBoosterStaticModel.h"
#include "game/modules/shared/tables/GalvoraItemStaticModel.h"
#include "game/park/generators/boosters/BoostersSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/time_warps/TimeWarpService.h"
#include "game/ui/core/installers/UIServices.h"
#include "game/ui/core/models/UIItemModel.h"
#include "game/ui/hud/HudParts.h"

namespace game::ui {

BIND_UI_SERVICE(IBoostersUIService, BoostersUIService);

DESCRIBE(BoostersUIService) {
    INJECT(_timeWarpService, _boostersSystem, _staticModel);
}

void BoostersUIService::TryUseTimeWarp(const UITimeWarpModel& timeWarpModel, const Action<>& onConsumeTimeWarpSuccess) {
    // The callback is handed on with the item's id and money; it is not called here.
    _timeWarpService->ConsumeTimeWarpItem(timeWarpModel.Id(), timeWarpModel.MoneyGenerated(), onConsumeTimeWarpSuccess);
}

void BoostersUIService::TryUseBooster(const UIGalvoraBoosterModel& boosterModel) {
    _boostersSystem->ConsumeBooster(boosterModel.Id());
}

bool BoostersUIService::IsBooster(const std::string& saleItemStaticId) const {
    // An id that is not among the sale items is no error: it just isn't a booster.
    const Ref<SaleItemStaticModel> item = _staticModel->salesItems.GetOr(saleItemStaticId);
    return item && item->Type() == SaleItemType::booster;
}

std::string BoostersUIService::GetBoosterMuliplier(const std::string& boosterStaticId) const {
    const Ref<DraftBoosterStaticModel> booster = _staticModel->draftBoostersConfig.GetOr(boosterStaticId);
    return booster ? ToText(booster->booster_multiplier) : "";
}

std::string BoostersUIService::GetBoosterDuration(const std::string& boosterStaticId) const {
    // The duration comes from the general item, whereas the multiplier is read from the booster's
    // own config.
    const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(boosterStaticId);
    return item ? ToCountdown(item->timeAmount) : "";
}

} // namespace game::ui
