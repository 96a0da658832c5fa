#pragma once

#include "game/Game.h"

namespace game::ui {

/// Shows short notices on the HUD.
class INotificationsUIService : public virtual Object {
public:
    virtual void ShowItemUsedNotification(const std::string& itemId, int duration) = 0;
};

} // namespace game::ui
