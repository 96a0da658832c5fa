#pragma once

// The calls of the player's inbox.

#include "game/base/server/calls/CallWithPrizes.h"

namespace game {

/// Fetches the messages.
class CallInBoxRefresh : public CallBase {
public:
    CallInBoxRefresh() : CallBase("/InBox/Refresh", Session::WhenMade, FillsPlayerAndDynamicData) {}
};

/// Takes the rewards of a message.
class CallInBoxClaim : public CallWithPrizes {
public:
    CallInBoxClaim() : CallWithPrizes("/InBox/Claim", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetMessageId(const std::string& messageId) { AddParameter("message_id", messageId); }
};

/// Deletes a message.
class CallInBoxDelete : public CallBase {
public:
    CallInBoxDelete() : CallBase("/InBox/Delete", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetMessageId(const std::string& messageId) { AddParameter("message_id", messageId); }
};

} // namespace game
