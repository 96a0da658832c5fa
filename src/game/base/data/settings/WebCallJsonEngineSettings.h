#pragma once

#include "game/Game.h"

namespace game {

/// Delays and a fixed reply for trying out a slow or odd server. Nothing acts on them.
class WebCallJsonEngineSettings : public virtual Object {
public:
    static void Describe(Type<WebCallJsonEngineSettings>& type);

    float SendDelay = 0;
    float ReceiveDelay = 0;
    bool ForceCallReply = false;
    std::string ForcedCallReplyContent = "NO_CONTENT";
};

} // namespace game
