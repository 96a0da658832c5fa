/*
 * Announces a boost and starts the wait for the next one when `Boost` is called, while whether the
 * booster counts as active is answered by the VIP campaign service alone.
 */
#include "game/park/generators/boosters/X2BoosterSystem.h"

#include "game/kernel/bus/IMessageBus.h"
#include "game/modules/offers/vip_campaign/IVipCampaignService.h"
#include "game/park/generators/boosters/BoosterEvents.h"

namespace game::park {

DESCRIBE(X2BoosterSystem) {
    INJECT(_vipCampaignService);
}

void X2BoosterSystem::Initialize() {
    _record = FindFirstRecord();
    PrepareForNextBoost();
}

void X2BoosterSystem::Boost() {
    // Without a record nothing starts: no wait, no event and no analytics.
    if (_record) {
        StartWaiting(DelayBetweenBoosts());
        _messageBus->Notify(BoosterStartedEvent{BoosterType()});
        SendAnalytics("Video Watched");
    }
}

bool X2BoosterSystem::IsBoosterActive() const {
    return _vipCampaignService->IsVipCampaignActive();
}

void X2BoosterInstaller::InstallBindings(Container& container) {
    container.Bind<IX2BoosterSystem>().To<X2BoosterSystem>();
}

} // namespace game::park
