#pragma once

#include "game/base/server/CallBase.h"
#include "game/base/server/calls/CallWithPrizes.h"

namespace game {

/// Claims the prizes for a completed video campaign.
class CallClaimVideoGacha : public CallWithPrizes {
public:
    CallClaimVideoGacha() : CallWithPrizes("/User/ClaimVideoGacha", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetArena(int arena) { AddParameter("arena", arena); }

protected:
    void OnTerminatedOk() override;
};

/// Claims the prize for a video.
class CallClaimVideoPrize : public CallBase {
public:
    CallClaimVideoPrize() : CallBase("/User/ClaimVideoPrize", Session::WhenMade, FillsPlayer | MovesValue) {}
};

} // namespace game
