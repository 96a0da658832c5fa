#pragma once

// The calls for the park's own rewards.

#include "engine/scene/Scene.h"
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
    CallClaimVideoPrize() : CallBase("/User/ClaimVideoPrize", Session::WhenMade, FillsPlayer) {}
};

/// Asks how many gems a flying visitor brings.
class CallDroneKill : public CallBase {
public:
    static void Describe(Type<CallDroneKill>& type);
    CallDroneKill() : CallBase("/User/DroneKill", Session::WhenMade) {}

    int prizeGems = 0;
};

/// Asks how many gems the investor in the helicopter brings.
class CallCalculateVIPGems : public CallDroneKill {};

/// Takes the investor's gems.
class CallVIPGemsClaim : public CallBase {
public:
    CallVIPGemsClaim() : CallBase("/User/DroneClaim", Session::WhenMade, FillsPlayer) {}
};

/// Uses a boost up.
class CallConsumeBoost : public CallBase {
public:
    CallConsumeBoost() : CallBase("/User/ConsumeBoost", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetBoostId(const std::string& boostId) { AddParameter("boostId", boostId); }
};

/// Pays for multiplied earnings.
class CallMultiplyEarnings : public CallBase {
public:
    CallMultiplyEarnings() : CallBase("/User/MultiplyEarnings", Session::WhenMade, FillsPlayer) {}
};

/// Raises a premium research by a level.
class CallLevelUpPremium : public CallBase {
public:
    CallLevelUpPremium() : CallBase("/Research/LevelUpPremium", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetTime(int time) { AddParameter("time", std::to_string(time)); }
    void SetTemplateId(const std::string& templateId) { AddParameter("templateId", templateId); }
};

/// For developers: sets the levels of premium researches, given as a JSON text.
class CallForceLevelHack : public CallBase {
public:
    CallForceLevelHack()
        : CallBase("/PremiumResearches/ForceLevelHack", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetDict(const std::string& dict) { AddParameter("dict", dict); }
};

/// Grants a gift of items that each player can have once.
class CallGiveItemOnce : public CallBase {
public:
    CallGiveItemOnce() : CallBase("User/GiveItemOnce", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetToken(const std::string& token) { AddParameter("token", token); }
    void SetData(const Map<std::string, int>& amountsByItem);
    void OnInject() override;
};

/// Binds the park's calls that outlast its scene.
class DIServerCallsInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
