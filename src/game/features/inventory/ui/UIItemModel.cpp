/*
 * Turns the static records of items into the values and texts that the shop and the inventory
 * print. Ids, durations and prices are read from the record on each call, and a price or bonus
 * without its record is 0. The money of a time warp is stored instead: `RefreshMoneyGenerated`
 * asks the service, and `MoneyText` prints the last answer.
 */
#include "game/features/inventory/ui/UIItemModel.h"

#include "engine/core/locale/Format.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/store/GalvoraInGameStaticModel.h"

namespace game {

std::string UIItemModel::Id() const {
    return itemStaticModel->id;
}

std::string UIItemModel::Type() const {
    return itemStaticModel->type;
}

std::string UIItemModel::Icon() const {
    return itemStaticModel->iconName;
}

int UIItemModel::Duration() const {
    return itemStaticModel->timeAmount;
}

int UIIngameItemModel::IngamePrice() const {
    return ingame ? ingame->amount : 0;
}

int UIGalvoraBoosterModel::BonusMinValue() const {
    return _boosterStaticModel ? _boosterStaticModel->min_value : 0;
}

int UIGalvoraBoosterModel::BonusMaxValue() const {
    return _boosterStaticModel ? _boosterStaticModel->max_value : 0;
}

std::string UIGalvoraBoosterModel::BonusRangeText() const {
    // A minimum of 2 and a maximum of 5 give "+2~5".
    return Format(QUANTITY_FORMAT_TEMPLATE, BonusMinValue(), BonusMaxValue());
}

REGISTER(UITimeWarpModel);

void UITimeWarpModel::Describe(engine::Type<UITimeWarpModel>& type) {
    INJECT(_timeWarpService);
}

// Has to run before the money is shown, which is 0 until then, and again when the service's answer
// may have changed.
void UITimeWarpModel::RefreshMoneyGenerated() {
    moneyGenerated = _timeWarpService->GetAmountOfMoneyGeneratedByTimeWarp(static_cast<float>(Duration()));
}

int UINoAdsItemModel::InAppPrice() const {
    return inapp ? inapp->pseudoprice : 0;
}

std::string UIItemModel::DurationText() const {
    return ToShortReadableTime(Duration(), 2, TIME_UNIT::MINUTE);
}

std::string UITimeWarpModel::MoneyText() const {
    std::string unit;
    // The call hands back the unit through its argument, so it needs a statement of its own before
    // the two are joined.
    const std::string number = ToShortNoDecimalsInUnit(moneyGenerated, unit);
    return number + unit;
}

} // namespace game
