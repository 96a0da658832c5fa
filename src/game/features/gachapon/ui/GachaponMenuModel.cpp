/*
 * Answers the menu's questions by passing them to the services. It keeps no copy of any figure, so
 * a model that the menu holds for a while still reports current counts and times. The offer and
 * machine models are created at each request, the offers with the in-app ids that the event's
 * static model gives at that moment.
 */
#include "game/features/gachapon/ui/GachaponMenuModel.h"

#include "game/features/gachapon/GachaponCurrencyService.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/gachapon/ui/GachaponOfferUIModel.h"
#include "game/features/gachapon/ui/machine/GachaponMachineUIModel.h"
#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/managers_event/ManagersEventStaticModel.h"

namespace game {

DESCRIBE(GachaponMenuModel) {
    INJECT(_container, _gachaponService, _currencyService, _managersEventsService);
}

bool GachaponMenuModel::HasRewardsMultiplier() const {
    return _gachaponService->HasRewardsMultiplierBonus();
}

int GachaponMenuModel::CostTickets() const {
    return _gachaponService->GetLaunchCost();
}

Ref<IGachaponOfferUIModel> GachaponMenuModel::GachaponDoubleRewardModel() const {
    // Relies on the static model of a managers event; ShowGachaponMenu opens the menu only while
    // one is active.
    const std::string inAppId = _managersEventsService->StaticModel()->DoubleGachaponInApp();
    // The first id prices and buys the offer, the second tells whether the player owns it.
    return _container->Create<GachaponOfferUIModel>(inAppId, DOUBLE_REWARD_RESEARCH);
}

Ref<IGachaponOfferUIModel> GachaponMenuModel::GachaponFastTicketsModel() const {
    const std::string inAppId = _managersEventsService->StaticModel()->FastTicketsInApp();
    return _container->Create<GachaponOfferUIModel>(inAppId, FAST_TICKET_RESEARCH);
}

Ref<IGachaponMachineUIModel> GachaponMenuModel::GachaponMachineModel() const {
    return _container->Create<GachaponMachineUIModel>();
}

int GachaponMenuModel::CurrentTickets() const {
    return _currencyService->GachaponTickets();
}

int GachaponMenuModel::MaxTickets() const {
    return _gachaponService->MaxGachaponTickets();
}

float GachaponMenuModel::TimeLeftNewTickets() const {
    return _gachaponService->TimeLeftTicketsGeneration();
}

int GachaponMenuModel::NewTicketsAmount() const {
    return _gachaponService->GachaponTicketsGeneratedNext();
}

} // namespace game
