/*
 * Describes the reply and delay settings by field name.
 */
#include "game/base/data/settings/WebCallJsonEngineSettings.h"

namespace game {

DESCRIBE(WebCallJsonEngineSettings) {
    FIELDS(SendDelay, ReceiveDelay, ForceCallReply, ForcedCallReplyContent);
}

} // namespace game
