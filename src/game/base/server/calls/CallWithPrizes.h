#pragma once

#include "game/base/server/CallBase.h"
#include "game/base/server/GachaPrizesModel.h"

namespace game {

/// A base for calls whose reply lists what the player has won, and which therefore move value.
class CallWithPrizes : public CallBase {
public:
    static void Describe(Type<CallWithPrizes>& type);

    GachaPrizes prizes;

protected:
    CallWithPrizes(std::string command, Session session, unsigned fills)
        : CallBase(std::move(command), session, fills | MovesValue) {}

    /// Publishes the prizes as an `EventGachaCallSuccessful`.
    void AnnouncePrizes();
};

/// A spin, a chest or a video has given its prizes.
struct EventGachaCallSuccessful {
    GachaPrizes prizes;
};

} // namespace game
