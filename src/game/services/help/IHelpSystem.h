#pragma once

#include "game/Game.h"

namespace game::services {

/// The way to customer support.
class IHelpSystem : public virtual Object {
public:
    virtual void ShowFAQS() = 0;
};

} // namespace game::services
