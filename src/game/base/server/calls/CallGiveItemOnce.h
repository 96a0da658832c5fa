#pragma once

#include "game/base/server/CallBase.h"

namespace game {

/// Grants a gift of items that each player can have once.
class CallGiveItemOnce : public CallBase {
public:
    CallGiveItemOnce() : CallBase("User/GiveItemOnce", Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}

    void SetToken(const std::string& token) { AddParameter("token", token); }
    void SetData(const Map<std::string, int>& amountsByItem);
    void OnInject() override;
};

} // namespace game
