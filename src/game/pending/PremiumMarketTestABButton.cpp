/*
 * Registers a button that does nothing of its own. OnClick hands out the event of the Button
 * component, which must be present because it is used without a check.
 */
#include "game/ui/hud/buttons/PremiumMarketTestABButton.h"

#include "engine/ui/controls/Button.h"

namespace game::ui {

REGISTER(PremiumMarketTestABButton);

void PremiumMarketTestABButton::Initialize() {}

void PremiumMarketTestABButton::Tick(float deltaTime) {}

Event<>& PremiumMarketTestABButton::OnClick() const {
    return GetComponent<Button>()->onClick;
}

} // namespace game::ui
