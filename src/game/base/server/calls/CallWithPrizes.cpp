/*
 * Reads the prizes from a reply and publishes them on the message bus when a derived call asks.
 */
#include "game/base/server/calls/CallWithPrizes.h"

#include "game/base/kernel/bus/IMessageBus.h"

namespace game {

DESCRIBE(CallWithPrizes) {
    FIELDS(prizes);
}

void CallWithPrizes::AnnouncePrizes() {
    _messageBus->Notify(EventGachaCallSuccessful{.prizes = prizes});
}

} // namespace game
