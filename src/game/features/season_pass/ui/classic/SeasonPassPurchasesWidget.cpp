/*
 * Shows one of three contents for the open tab: the booster, the premium track or the hint that
 * something can still be bought. The menu calls Refresh with its tab, and the button opens the
 * offers.
 */
#include "game/features/season_pass/ui/classic/SeasonPassPurchasesWidget.h"

#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(SeasonPassPurchasesWidget) {
    INJECT(_uiSystem, _seasonPassBonusService);
    FIELDS(_button, _notPurchasedContent, _x2Content, _premiumContent);
}

void SeasonPassPurchasesWidget::Refresh(SeasonPassMenu::Tab tab) {
    const IUISeasonPassBonusService& bonuses = *_seasonPassBonusService;
    // Where premium slots are sold, the quests tab counts as improved only once everything is
    // owned; otherwise the booster is enough.
    const bool hasQuestsBonus =
        bonuses.IsSlotsPremiumTestAB() ? bonuses.AreAllOffersPurchased() : bonuses.IsMultiplierPurchased();
    const bool showsBooster = tab == SeasonPassMenu::Tab::Quests && hasQuestsBonus;
    const bool showsPremium = tab == SeasonPassMenu::Tab::Rewards && bonuses.IsPremiumPurchased();
    _x2Content->SetActive(showsBooster);
    _premiumContent->SetActive(showsPremium);
    // The two flags need different tabs and so are never both true, which leaves exactly one
    // content visible.
    _notPurchasedContent->SetActive(!showsBooster && !showsPremium);
}

void SeasonPassPurchasesWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, [this] { _uiSystem->ShowSeasonPassOffersMenu(); }});
}

} // namespace game
