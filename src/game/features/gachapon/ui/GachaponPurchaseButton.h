#pragma once

#include "game/ui/buttons/BuyButton.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

/// The button that launches a spin. Beside the price, it shows the tickets that the player holds.
class GachaponPurchaseButton : public BuyButtonBasic {
public:
    static void Describe(Type<GachaponPurchaseButton>& type);

protected:
    void OnResourcesSet() override;

private:
    Ref<Label> _currentTicketsLabel;
    Color _enoughTicketsColor;
    Color _notEnoughTicketsColor;
};

} // namespace game
