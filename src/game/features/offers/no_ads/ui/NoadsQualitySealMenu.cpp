/*
 * Shows the combined offer of no-ads and the seal only while its discount is active. The opener
 * checks this before it shows the menu, and Refresh() checks again through Offer() and closes the
 * menu if the discount has ended.
 */
#include "game/features/offers/no_ads/ui/NoadsQualitySealMenu.h"

#include "game/features/figures/ui/EpicResearchView.h"
#include "game/features/offers/no_ads/NoAdsQualitySealComboController.h"
#include "game/features/offers/no_ads/TimedOfferController.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowNoAdsQualitySealMenu() {
    if (_container->Resolve<NoAdsQualitySealComboController>()->IsDiscountActive()) {
        ShowMenu(GetMenu<NoadsQualitySealMenu>());
    }
}

DESCRIBE(NoadsQualitySealMenu) {
    INJECT(_comboController);
    FIELDS(_epicResearchView);
}

void NoadsQualitySealMenu::Refresh() {
    if (!Offer().IsDiscountActive()) {
        CloseOfferMenu(*UiSystem, this);
        // Leaves early so that neither the timer nor the research is updated for an offer that is
        // over.
        return;
    }
    TimedOfferMenu::Refresh();
    SetResearch(*_epicResearchView);
}

const TimedOfferController& NoadsQualitySealMenu::Offer() const {
    return *_comboController;
}

void NoadsQualitySealMenu::InitializeInternal() {
    TimedOfferMenu::InitializeInternal();
    context = {"QUALITY_SEAL"};
}

} // namespace game
