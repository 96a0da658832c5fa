/*
 * Maps the chat history in a reply onto the call's field.
 */
#include "game/base/server/calls/ChatCalls.h"

namespace game {

DESCRIBE(CallGetHistory) {
    FIELDS(chat_history);
}

} // namespace game
