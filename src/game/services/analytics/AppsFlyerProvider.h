#pragma once

#include "game/Game.h"

namespace game::services {

/// Reports to the attribution service.
class AppsFlyerProvider : public virtual Object {
public:
    void SendAdditionalPlayerData();
};

} // namespace game::services
