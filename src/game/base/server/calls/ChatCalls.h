#pragma once

// The calls of the chat.

#include "game/base/server/CallBase.h"

namespace game {

/// Writes to a channel.
class CallAddMessage : public CallBase {
public:
    CallAddMessage() : CallBase("/ChatService/AddMessage", Session::WhenMade) {}

    void SetChannel(const std::string& channel) { AddParameter("channel", channel); }
    void SetMessage(const std::string& message) { AddParameter("message", message); }
};

/// Fetches what was written to a channel.
class CallGetHistory : public CallBase {
public:
    static void Describe(Type<CallGetHistory>& type);
    CallGetHistory() : CallBase("/ChatService/GetHistory", Session::WhenMade) {}

    void SetChannel(const std::string& channel) { AddParameter("channel", channel); }

    Array<std::string> chat_history;
};

} // namespace game
