/*
 * Passes two moments of play on to the interstitials service: a ride's level-up tries the main ad,
 * a closed menu the secondary one.
 */
#include "game/features/offers/interstitials/InterstitialEventsListener.h"

#include "game/features/offers/interstitials/IInterstitialsService.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {
namespace {

constexpr const char* LevelUpContext = "GENERATOR_VISUAL_LEVEL_UP";

} // namespace

DESCRIBE(InterstitialEventsListener) {
    INJECT(_interstitials);
}

void InterstitialEventsListener::OnGeneratorVisualLevelUp() {
    _interstitials->TryShowInterstitial(LevelUpContext);
}

void InterstitialEventsListener::OnMainMenuGainFocus(MarketMenu& closedMenu) {
    // A closed popup does not count; the menu must be of another kind.
    if (!Ref<MarketMenu>(closedMenu).As<PopupMenu>()) {
        _interstitials->TryShowSecondaryInterstitial();
    }
}

} // namespace game
