/*
 * Gives menus one place to use boosters and time warps and to get their texts. Uses are forwarded
 * to the services that carry them out, while questions are answered from the static tables. An
 * unknown id is an ordinary case and yields false or an empty text.
 */
#include "game/features/boosters/ui/IBoostersUIService.h"

#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(IBoostersUIService, BoostersUIService);

DESCRIBE(BoostersUIService) {
    INJECT(_timeWarpService, _boostersSystem, _staticModel);
}

void BoostersUIService::TryUseTimeWarp(const UITimeWarpModel& timeWarpModel, const Action<>& onConsumeTimeWarpSuccess) {
    // The success callback is handed on and not called here, so the caller must not take the
    // return of this method as success.
    _timeWarpService->ConsumeTimeWarpItem(timeWarpModel.Id(), timeWarpModel.MoneyGenerated(), onConsumeTimeWarpSuccess);
}

void BoostersUIService::TryUseBooster(const UIGalvoraBoosterModel& boosterModel) {
    _boostersSystem->ConsumeBooster(boosterModel.Id());
}

bool BoostersUIService::IsBooster(const std::string& saleItemStaticId) const {
    const Ref<SaleItemStaticModel> item = _staticModel->salesItems.GetOr(saleItemStaticId);
    // The null check comes first, so an id missing from the sales table counts as no booster.
    return item && item->Type() == SaleItemType::booster;
}

std::string BoostersUIService::GetBoosterMuliplier(const std::string& boosterStaticId) const {
    const Ref<DraftBoosterStaticModel> booster = _staticModel->draftBoostersConfig.GetOr(boosterStaticId);
    return booster ? ToText(booster->booster_multiplier) : "";
}

std::string BoostersUIService::GetBoosterDuration(const std::string& boosterStaticId) const {
    const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(boosterStaticId);
    // Formats the item's full duration from the table, not the time left on a running booster.
    return item ? ToCountdown(item->timeAmount) : "";
}

} // namespace game
