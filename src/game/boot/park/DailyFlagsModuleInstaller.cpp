/*
 * Binds the daily flags service, the emitter of its events and the use cases of the videos. The
 * emitter is defined here, since other code needs only its interface; when the flags are reset, it
 * renews the VIP campaign's rewards and saves the game.
 */
#include "game/boot/park/DailyFlagsModuleInstaller.h"

#include "game/base/services/daily/DailyFlagsService.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/videos/VideoDailyFlagsUseCases.h"

namespace game {

/// A new day also renews the rewards of the VIP campaign.
class DailyFlagsEventsEmitter : public IDailyFlagsEventsEmitter {
public:
    static void Describe(Type<DailyFlagsEventsEmitter>& type);

    void OnDailyFlagsReset() override {
        _vipCampaignService->ResetRewards();
        // Saving comes after the reset, so that the save is not asked for while the old rewards
        // still stand.
        _saveSystem->Save(false);
    }

private:
    Inject<IVipCampaignService> _vipCampaignService;
    Inject<SaveSystem> _saveSystem;
};

DESCRIBE(DailyFlagsEventsEmitter) {
    INJECT(_vipCampaignService, _saveSystem);
}

void DailyFlagsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IDailyFlagsService>().To<DailyFlagsService>();
    container.Bind<IDailyFlagsEventsEmitter>().To<DailyFlagsEventsEmitter>();
    container.Bind<VideoDailyFlagsUseCases>();
}

} // namespace game
