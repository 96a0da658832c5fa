#pragma once

#include "game/features/offers/sales/ui/ClientSalePopupBase.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

/// The first offer that a player meets: gems and time warps.
class WelcomePackSalePopup : public ClientSalePopupBase {
public:
    static void Describe(Type<WelcomePackSalePopup>& type);

private:
    void ShowContents() override;
    void OnBuyButtonClick() override;

    Ref<Label> _gemsLabel;
    Ref<Label> _boosterNameLabel;
    Ref<Label> _gachaLabel;
};

} // namespace game
