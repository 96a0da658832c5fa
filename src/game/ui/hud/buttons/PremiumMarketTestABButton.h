#pragma once

#include "game/Game.h"

namespace game::ui {

/// Two looks of a video button, of which an A/B switch picks one.
class PremiumMarketTestABButton : public Component {
public:
    void Initialize();

    /// Lets the button that is shown choose its look.
    void Tick(float deltaTime);

    /// That of the button that is shown.
    Event<>& OnClick() const;
};

} // namespace game::ui
