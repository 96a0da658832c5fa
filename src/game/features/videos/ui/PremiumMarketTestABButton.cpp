/*
 * Holds two video buttons and passes each call on to the one that the A/B switch picks. The switch
 * is read at every call and not stored.
 */
#include "game/features/videos/ui/PremiumMarketTestABButton.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/videos/ui/PremiumMarketButton.h"

namespace game {

DESCRIBE(PremiumMarketTestABButton) {
    FIELDS(_controlButton, _testABButton);
}

bool PremiumMarketTestABButton::TestAB() const {
    return TestABUtils::SuperVideos();
}

PremiumMarketButton& PremiumMarketTestABButton::Button() const {
    return TestAB() ? *_testABButton : *_controlButton;
}

// Only the chosen button is initialized; the other is just hidden.
void PremiumMarketTestABButton::Initialize() {
    _testABButton->GetNode().SetActive(TestAB());
    _controlButton->GetNode().SetActive(!TestAB());
    // The tutorials look for the control by this node's name.
    Button().GetNode().SetName(GetNode().Name());
    Button().Initialize();
}

void PremiumMarketTestABButton::Tick(float deltaTime) {
    Button().Tick(deltaTime);
}

// Listeners join the button chosen at this moment and do not follow a later change of the switch.
Event<>& PremiumMarketTestABButton::OnClick() const {
    return Button().onClick;
}

} // namespace game
