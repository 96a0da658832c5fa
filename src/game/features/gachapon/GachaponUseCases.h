#pragma once

#include "game/Game.h"

namespace game {

class ICurrenciesSystem;
class IGachaponService;

/// What the player does with the gachapon.
class GachaponUseCases : public virtual Object {
public:
    static void Describe(Type<GachaponUseCases>& type);

    /// Does nothing without the tickets, or while a spin is under way. They are spent when the prizes arrive.
    void PurchaseGachaponSpin();

private:
    Inject<IGachaponService> _gachaponService;
    Inject<ICurrenciesSystem> _currenciesSystem;

    bool _isSpinning = false;
};

} // namespace game
