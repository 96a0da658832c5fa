#pragma once

#include "game/Game.h"

namespace game {

class MarketMenu;

/// Hears of the moments at which an ad may be shown.
class IInterstitialEventsListener : public virtual Object {
public:
    virtual void OnGeneratorVisualLevelUp() = 0;
    virtual void OnMainMenuGainFocus(MarketMenu& closedMenu) = 0;
};

} // namespace game
