#pragma once

#include "game/base/server/CallBase.h"

namespace game {

/// Asks the server to find out which campaign brought this install.
class CallResolveAttribution : public CallBase {
public:
    CallResolveAttribution() : CallBase("User/ResolveAttribution", Session::WhenMade) {}

    void SetAppsFlyerId(const std::string& id) { AddParameter("appsflyer_id", id); }
};

} // namespace game
