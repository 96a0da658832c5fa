/*
 * Describes the prizes of a call and sends them out on the message bus as one event.
 */
#include "game/server/calls/CallWithPrizes.h"

#include "game/kernel/bus/IMessageBus.h"

namespace game::server {

DESCRIBE(CallWithPrizes) {
    FIELDS(prizes);
}

void CallWithPrizes::AnnouncePrizes() {
    _messageBus->Notify(EventGachaCallSuccessful{.prizes = prizes});
}

} // namespace game::server
