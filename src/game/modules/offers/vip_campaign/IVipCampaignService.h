#pragma once

#include "game/Game.h"

namespace game::modules {

/// The power-up of the income that videos keep running.
class IVipCampaignService : public virtual Object {
public:
    virtual bool IsVipCampaignActive() const = 0;
    virtual float GetVideoPowerUpMultiplier() const = 0;
    virtual int FinishVideoPowerUpTimestamp() const = 0;
    virtual void ResetRewards() = 0;
};

/// Binds the VIP campaign.
struct VipCampaignModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::modules
