/*
 * Names the chat history as the field of the history call.
 */
#include "game/server/calls/ChatCalls.h"

namespace game::server {

DESCRIBE(CallGetHistory) {
    FIELDS(chat_history);
}

} // namespace game::server
