/*
 * Registers the delays and the forced reply of web calls.
 */
#include "game/data/settings/WebCallJsonEngineSettings.h"

namespace game::data {

DESCRIBE(WebCallJsonEngineSettings) {
    FIELDS(SendDelay, ReceiveDelay, ForceCallReply, ForcedCallReplyContent);
}

} // namespace game::data
