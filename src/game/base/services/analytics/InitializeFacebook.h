#pragma once

#include "game/Game.h"

namespace game {

/// Starts the social network's kit, and tells it that the app is in use.
class InitializeFacebook : public Component {
protected:
    void OnCreate() override;

private:
    void ActivateIfInitialized();
};

} // namespace game
