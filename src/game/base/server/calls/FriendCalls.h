#pragma once

// The calls of the friend list.

#include "engine/core/JsonMapper.h"
#include "game/base/server/CallBase.h"

namespace game {

/// Asks another player to be friends.
class CallInvite : public CallBase {
public:
    CallInvite() : CallBase("Friends/Invite", Session::WhenMade) {}

    void SetFullNick(const std::string& fullNick) { AppendParameter("nick", fullNick); }
};

/// Accepts the invitation in a message.
class CallAccept : public CallBase {
public:
    CallAccept() : CallBase("Friends/Accept", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetMessageId(const std::string& messageId) { AddParameter("message_id", messageId); }
    void SetFullNick(const std::string& fullNick) { AppendParameter("nick", fullNick); }
};

/// Declines the invitation in a message.
class CallCancel : public CallBase {
public:
    CallCancel() : CallBase("Friends/Cancel", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetMessageId(const std::string& messageId) { AddParameter("message_id", messageId); }
    void SetFullNick(const std::string& fullNick) { AppendParameter("nick", fullNick); }
};

/// Fetches the friend list.
class CallRefresh : public CallBase {
public:
    CallRefresh() : CallBase("Friends/Refresh", Session::WhenMade, FillsPlayerAndDynamicData) {}
};

/// Sends a friend the daily gift.
class CallSendGift : public CallBase {
public:
    CallSendGift() : CallBase("Friends/SendGift", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetFullNick(const std::string& fullNick) { AppendParameter("nick", fullNick); }
};

namespace friend_calls {

/// Ends friendships.
class CallRemove : public CallBase {
public:
    CallRemove() : CallBase("Friends/Delete", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetFriendsNicks(const List<std::string>& nicks) { AddParameter("nicks", ToJson(nicks)); }
};

} // namespace friend_calls

} // namespace game
