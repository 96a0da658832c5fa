#include "game/features/offers/vip_campaign/VipCampaignUseCases.h"

#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/videos/IVideoService.h"

namespace game {

DESCRIBE(VipCampaignUseCases) {
    INJECT(_videoService, _vipCampaignService);
}

void VipCampaignUseCases::PlayVipCampaignVideo(const Action<>& onDone) {
    const auto onShown = [this, onDone](bool wasWatched) {
        if (wasWatched) {
            _vipCampaignService->ClaimReward();
            _vipCampaignService->AddVideoPowerUpTime();
        }
        onDone();
    };
    _videoService->ShowVideo("VipCampaign", {this, onShown});
}

void VipCampaignUseCasesInstaller::InstallBindings(Container& container) {
    container.Bind<VipCampaignUseCases>();
}

/// For developers.
class VipCampaignShortcuts : public Component {
public:
    static void Describe(Type<VipCampaignShortcuts>& type);

    void PlayVipCampaignVideo() { _useCases->PlayVipCampaignVideo({}); }

private:
    Inject<VipCampaignUseCases> _useCases;
};

DESCRIBE(VipCampaignShortcuts) {
    INJECT(_useCases);
    METHODS(PlayVipCampaignVideo);
}

} // namespace game
