#pragma once

#include "game/Game.h"

namespace game {

class BuyButtonBasic;
class GalvoraUISystem;

/// Has a tap on a price that the player cannot pay open the offer of gems.
void OfferGemsWhenShort(BuyButtonBasic& button, GalvoraUISystem& uiSystem);

} // namespace game
