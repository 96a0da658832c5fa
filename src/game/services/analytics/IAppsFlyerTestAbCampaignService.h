#pragma once

#include "game/Game.h"

namespace game::services {

/// Tells the server which advertising campaign brought this player.
class IAppsFlyerTestAbCampaignService : public virtual Object {
public:
    /// Does nothing before the login has brought the user's statistics.
    virtual void TrySendCampaignData() = 0;
};

} // namespace game::services
