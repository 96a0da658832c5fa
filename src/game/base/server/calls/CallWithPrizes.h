#pragma once

#include "game/base/server/CallBase.h"
#include "game/base/server/GachaPrizesModel.h"

namespace game {

/// A base for calls whose reply lists what the player has won.
class CallWithPrizes : public CallBase {
public:
    static void Describe(Type<CallWithPrizes>& type);

    /// The server pays the calls that name the same claim once, and tells each what it has brought.
    void SetClaim(const std::string& claim) { AddParameter("claim", claim); }

    GachaPrizes prizes;

protected:
    using CallBase::CallBase;

    /// Publishes the prizes as an `EventGachaCallSuccessful`.
    void AnnouncePrizes();
};

/// A spin, a chest or a video has given its prizes.
struct EventGachaCallSuccessful {
    GachaPrizes prizes;
};

} // namespace game
