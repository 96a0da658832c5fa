// Not built yet: the shop and the menus of its offers. Asking for one opens nothing.

#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/PopupsSystem.h"

namespace game::ui {

void GalvoraUISystem::ShowPremiumResearchesMenu() {}

void GalvoraUISystem::ShowPremiumPurchasePopup(const std::string& premiumBonusId) {}

void GalvoraUISystem::ShowShopMenu(int shopSection) {}

void GalvoraUISystem::ShowShopGachaSection() {}

void GalvoraUISystem::ShowShopDraftBoostersSection() {}

void GalvoraUISystem::ShowShopInappSection() {}

void GalvoraUISystem::ShowShopPermanentUpgradesSection() {}

// False for each section number, so a caller that asks first has no reason to go on to
// ShowShopMenu.
bool GalvoraUISystem::IsShopSectionAvailable(int shopSection) const {
    return false;
}

void GalvoraUISystem::RefreshShop() {}

void GalvoraUISystem::RefreshShopDrafts() {}

void GalvoraUISystem::ShowGachaInfoPopup(const Ref<GachaSpinStaticModel>& gachaSpin) {}

// The sequence has nothing added to it, but callers can still chain on it.
Sequence GalvoraUISystem::ShowCollectionsMenu() {
    return NewSequence();
}

void GalvoraUISystem::ShowRouletteMenu() {}

void GalvoraUISystem::ShowNoAdsMenu() {}

void GalvoraUISystem::ShowQualitySealMenu() {}

void GalvoraUISystem::ShowNoAdsQualitySealMenu() {}

void GalvoraUISystem::ShowSuperVideoOfferMenu() {}

void GalvoraUISystem::ShowWeekendSaleOfferMenu() {}

void GalvoraUISystem::ShowMultiSaleOfferMenu(const std::string& saleId) {}

void GalvoraUISystem::ShowPremiumGeneratorMenu(const std::string& saleStaticId) {}

// Must agree with TryShowSeasonSaleMenu: if this were true while that stayed false, callers would
// be told of a sale that never opens.
bool GalvoraUISystem::HasSeasonalSaleToShow() const {
    return false;
}

// False reports that nothing was opened, so the caller can go on to its next step.
bool GalvoraUISystem::TryShowSeasonSaleMenu() {
    return false;
}

void GalvoraUISystem::ShowSeasonalSaleOfferMenu(const Ref<SeasonSaleModel>& saleModel) {}

void GalvoraUISystem::ShowSeasonSale(const Ref<SeasonSaleModel>& sale) {}

void GalvoraUISystem::RefreshSeasonSale(const Ref<SeasonSaleModel>& sale) {}

void GalvoraUISystem::HideSeasonSale(const Ref<SeasonSaleModel>& sale) {}

// No sale is set up here, so the calls that show, refresh and hide one do not depend on this
// having run.
void GalvoraUISystem::InitializeSeasonSales() {}

void GalvoraUISystem::RefreshSeasonSales() {}

// Unlike the other popups here, this one asks for a real one: a label popup with the text for too
// few gems. tokenPrice is not passed on, so the text cannot depend on it.
void PopupsSystem::ShowBuyTokensPopup(int tokenPrice) {
    ShowLabelPopup("UI_LABEL_POPUP_TITLE", "UI_POPUP_NOT_ENOUGH_GEMS");
}

// Neither the quantity nor the price is read, and nothing is bought.
void PopupsSystem::ShowBuyPremiumResearchPopup(const Ref<PremiumResearchStaticModel>& premiumResearchStaticModel,
                                               int quantity, int price) {}

void PopupsSystem::ShowBuyDraftBoosterPopup(const Ref<UIDraftBoosterModel>& boosterModel) {}

void PopupsSystem::ShowBuyGalvoraBoosterPopup(const Ref<UIGalvoraBoosterModel>& boosterModel) {}

void PopupsSystem::ShowBuyGalvoraBoosterConfirmationPopup(const Ref<UIGalvoraBoosterModel>& boosterModel) {}

void PopupsSystem::ShowBuyTimeWarpPopup(const Ref<UITimeWarpModel>& timeWarpModel) {}

void PopupsSystem::ShowSalePopup(const Ref<SaleDynamicModel>& sale) {}

void PopupsSystem::ShowClientSalePopup(const Ref<SaleStaticModel>& sale) {}

void PopupsSystem::ShowPiggyBankInfoPopup() {}

void PopupsSystem::ShowNoAdsTemporaryInfoPopup() {}

void PopupsSystem::ShowDraftBoosterMultiplierInfoPopup() {}

void PopupsSystem::ShowCollectionInfoPopup(const std::string& collectionId) {}

// onClosed runs at once, as if the menu had been opened and closed again. Without this call,
// whatever the caller put off until then would never run.
void GalvoraUISystem::ShowDailyPrizesMenu(const Action<>& onClosed) {
    onClosed();
}

// As with the daily prizes, onClosed runs before this returns, so the caller must have set up
// whatever it uses before making the call.
void GalvoraUISystem::ShowPiggyBankMenu(const Action<>& onClosed) {
    onClosed();
}

} // namespace game::ui
