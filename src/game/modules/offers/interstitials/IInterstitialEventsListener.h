#pragma once

#include "game/Game.h"

namespace game::ui {
class MarketMenu;
}

namespace game::modules {

/// Hears of the moments at which an ad may be shown.
class IInterstitialEventsListener : public virtual Object {
public:
    virtual void OnGeneratorVisualLevelUp() = 0;
    virtual void OnMainMenuGainFocus(MarketMenu& closedMenu) = 0;
};

} // namespace game::modules
