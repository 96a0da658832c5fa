/*
 * Runs a discount that opens once and whose only running state is its end time. Initialize stores
 * the configuration and sets that time if the island matches, so it must come before the discount
 * is asked for. IsDiscountActive compares the end with the server's time, and the pack id and the
 * share taken off follow from its answer.
 */
#include "game/features/offers/no_ads/TimedOfferController.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/server/ServerTimeController.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(TimedOfferController) {
    INJECT(_marketSystem, _staticModel, _dynamicModel, _serverTime);
}

void TimedOfferController::Initialize() {
    _config = ReadConfig();
    // A nonzero end time bars a second opening, even after the discount has run out.
    if (!TimedHasBeenSetup() && CanOpen() && _config.OpensOn(*_marketSystem->CurrentIslandModel())) {
        SetupTimed();
    }
}

void TimedOfferController::SetupTimed() {
    // At time 1000 with a duration of 600 the end is 1600; at 1600 nothing remains and the
    // discount is off.
    finishOfferTimeStamp = _serverTime->Time() + _config.duration;
}

bool TimedOfferController::IsDiscountActive() const {
    return GetLimitOfferRemainingTime() > 0 && CurrentIsland().id == _config.island && !IsOwned();
}

int TimedOfferController::GetLimitOfferRemainingTime() const {
    return finishOfferTimeStamp - _serverTime->Time();
}

float TimedOfferController::GetDiscountForCurrent() const {
    const Ref<InAppStaticModel> current = GetInAppStaticModel();
    const Ref<InAppStaticModel> regular = _staticModel->GetInApp(RegularInAppId());
    if (!IsDiscountActive() || !current || !regular || regular->pseudoprice == 0) {
        return 0;
    }
    // Prices of 300 now and 500 regularly give 1 - 0.6 = 0.4.
    return 1 - static_cast<float>(current->pseudoprice) / static_cast<float>(regular->pseudoprice);
}

std::string TimedOfferController::GetInAppId() const {
    // An event island keeps its regular pack even during the discount, so GetDiscountForCurrent
    // compares that pack with itself and gives 0.
    return IsDiscountActive() && !CurrentIsland().is_event_island ? _config.inAppId : RegularInAppId();
}

Ref<InAppStaticModel> TimedOfferController::GetInAppStaticModel() const {
    return _staticModel->GetInApp(GetInAppId());
}

const IslandStaticModel& TimedOfferController::CurrentIsland() const {
    return *_marketSystem->CurrentIslandModel()->staticModel;
}

std::string TimedOfferController::Variable(const std::string& name) const {
    return _dynamicModel->GetVariableString(name);
}

} // namespace game
