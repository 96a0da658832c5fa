/*
 * Offers the campaign's video as a callable shortcut, which takes the ordinary use case and so
 * gives the ordinary rewards for watching.
 */
#include "game/features/offers/vip_campaign/VipCampaignUseCases.h"

namespace game {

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
