#pragma once

#include "game/Game.h"

namespace game {

class PremiumMarketButton;

/// Two looks of a video button, of which an A/B switch picks one.
class PremiumMarketTestABButton : public Component {
public:
    static void Describe(Type<PremiumMarketTestABButton>& type);

    bool TestAB() const;
    /// The one that is shown.
    PremiumMarketButton& Button() const;

    void Initialize();
    /// Lets the button that is shown choose its look.
    void Tick(float deltaTime);
    /// That of the button that is shown.
    Event<>& OnClick() const;

private:
    Ref<PremiumMarketButton> _controlButton;
    Ref<PremiumMarketButton> _testABButton;
};

} // namespace game
