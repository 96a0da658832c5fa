#include "game/features/offers/sales/ui/SaleOfferMenu.h"

#include "game/features/rewards/ui/RewardsMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {
namespace {

constexpr float HeaderFadeSeconds = 0.2f;

} // namespace

REGISTER(SaleOfferMenu);

void SaleOfferMenu::PreShow() {
    MarketMenu::PreShow();
    UiSystem->HideHeader(HeaderFadeSeconds);
}

/// The rewards of a purchase bring the header back themselves.
void SaleOfferMenu::PreHide() {
    MarketMenu::PreHide();
    if (!UiSystem->CurrentMenu().As<RewardsMenu>()) {
        UiSystem->ShowHeader(HeaderFadeSeconds);
    }
}

} // namespace game
