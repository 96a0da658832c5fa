#include "game/features/boosters/X2BoosterSystem.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/boosters/BoosterEvents.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"

namespace game {

DESCRIBE(X2BoosterSystem) {
    INJECT(_vipCampaignService);
}

void X2BoosterSystem::Initialize() {
    _record = FindFirstRecord();
    PrepareForNextBoost();
}

void X2BoosterSystem::Boost() {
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

} // namespace game
