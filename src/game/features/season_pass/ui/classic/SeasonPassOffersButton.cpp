/*
 * Leads from the main screens to the offers menu and hides itself when there is nothing to offer.
 * Subscribing and unsubscribing are left to the owner, as is calling Refresh when the island, the
 * pass or the purchases change.
 */
#include "game/features/season_pass/ui/classic/SeasonPassOffersButton.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(SeasonPassOffersButton) {
    INJECT(_uiSystem, _seasonPassSystem, _uiSeasonPassBonusService, _marketSystem);
}

void SeasonPassOffersButton::SuscribeToEvents() {
    onClick.Add({this, [this] { _uiSystem->ShowSeasonPassOffersMenu(); }});
}

void SeasonPassOffersButton::UnSuscribeToEvents() {
    // Empties the whole list of handlers, since the lambda added on subscribing was not kept for
    // removal by itself.
    onClick.Clear();
}

void SeasonPassOffersButton::Refresh() {
    GetNode().SetActive(!_marketSystem->IsCurrentIslandEventIsland() && !TestABUtils::SeasonPassRevamp() &&
                        _seasonPassSystem->GetCurrentSeasonPass() &&
                        !_uiSeasonPassBonusService->AreAllOffersPurchased());
}

} // namespace game
