#pragma once

// The calls of the chests that take time to open.

#include "game/base/server/calls/CallWithPrizes.h"

namespace game {

/// A base for the calls about one chest.
class CallChestsBase : public CallWithPrizes {
public:
    void SetTime(int time) { AddParameter("time", std::to_string(time)); }
    void SetId(const std::string& id) { AddParameter("id", id); }

protected:
    explicit CallChestsBase(std::string command)
        : CallWithPrizes(std::move(command), Session::WhenMade, FillsPlayerAndDynamicData | FillsGameData) {}
};

/// Starts a chest's timer.
class CallStartOpen : public CallChestsBase {
public:
    CallStartOpen() : CallChestsBase("/ChestsService/StartOpen") {}
};

/// A base for the calls that open a chest and announce its prizes.
class CallChestOpening : public CallChestsBase {
protected:
    using CallChestsBase::CallChestsBase;

    void OnTerminatedOk() override;
};

/// Pays to open a chest whose timer has not started.
class CallOpenInstantly : public CallChestOpening {
public:
    CallOpenInstantly() : CallChestOpening("/ChestsService/OpenInstantly") {}
};

/// Opens a chest whose time is up.
class CallFinishOpen : public CallChestOpening {
public:
    CallFinishOpen() : CallChestOpening("/ChestsService/FinishOpen") {}
};

/// Opens a free chest whose time is up.
class CallFinishOpenFree : public CallChestOpening {
public:
    CallFinishOpenFree() : CallChestOpening("/FreeChestsService/FinishOpen") {}
};

/// Pays for the rest of a chest's time.
class CallFinishOpenInstantly : public CallChestOpening {
public:
    CallFinishOpenInstantly() : CallChestOpening("/ChestsService/FinishOpenInstantly") {}
};

} // namespace game
