#pragma once

#include "game/Game.h"

namespace game {

class ICurrenciesSystem;
class IGachaponService;

/// What the player does with the gachapon.
class GachaponUseCases : public virtual Object {
public:
    static void Describe(Type<GachaponUseCases>& type);

    /// Does nothing without the tickets. A spin that fails gives them back.
    void PurchaseGachaponSpin();

private:
    Inject<IGachaponService> _gachaponService;
    Inject<ICurrenciesSystem> _currenciesSystem;
};

} // namespace game
