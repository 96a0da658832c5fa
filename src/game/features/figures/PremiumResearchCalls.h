#pragma once

#include "game/base/server/CallBase.h"

namespace game {

/// Raises a premium research by a level.
class CallLevelUpPremium : public CallBase {
public:
    CallLevelUpPremium()
        : CallBase("/Research/LevelUpPremium", Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}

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

} // namespace game
