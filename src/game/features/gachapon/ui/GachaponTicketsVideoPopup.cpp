/*
 * Offers tickets in two ways: a video that pays one article, and a shop card that sells another.
 * The two ids have separate roles: inGameId decides the availability, the amount shown and the
 * claim, while offeredInGameId fills the card. The popup itself initializes the video button and
 * passes each tick on to it.
 */
#include "game/features/gachapon/ui/GachaponTicketsVideoPopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(GachaponTicketsVideoPopup) {
    INJECT(shopUIService);
    FIELDS(inGameId, offeredInGameId, videoAmountLabel, videoButton);
    PARTS(inGameShopWidget);
}

void PopupsSystem::ShowGachaponTicketsVideoPopup() {
    ShowPopup(_uiSystem->GetMenu<GachaponTicketsVideoPopup>());
}

bool GachaponTicketsVideoPopup::IsAvailableToShow() const {
    // Looks at the video's article alone; the one for sale has no say.
    return shopUIService->IsGachaponTicketsInGameFreeVideoAvailable(inGameId);
}

void GachaponTicketsVideoPopup::OnBuyButtonClicked(const std::string& articleId) {
    shopUIService->PurchaseInGame(articleId,
                                  {this, [this] { game::StartRoutine(*UiSystem, UiSystem->CloseMenu(this)); }});
}

void GachaponTicketsVideoPopup::InitializeInternal() {
    PopupMenu::InitializeInternal();
    videoButton->Initialize();
    inGameShopWidget->SetListener(this);
}

void GachaponTicketsVideoPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(videoButton->OnClick(), {this, &GachaponTicketsVideoPopup::OnVideoButtonClicked});
}

void GachaponTicketsVideoPopup::PreShow() {
    PopupMenu::PreShow();
    videoAmountLabel->SetText(shopUIService->GetInGameUIModel(inGameId)->Amount());
    ShowModel(*inGameShopWidget, shopUIService->GetInGameUIModel(offeredInGameId));
}

void GachaponTicketsVideoPopup::TickInternal(float deltaTime) {
    PopupMenu::TickInternal(deltaTime);
    videoButton->Tick(deltaTime);
}

void GachaponTicketsVideoPopup::OnVideoButtonClicked() {
    // Hiding comes first because it acts on whichever menu is on top; one opened by the claim
    // would otherwise be hidden in place of this popup.
    UiSystem->HideTopMostMenu();
    shopUIService->ClaimFreeGachaponTicketsInGame(inGameId);
}

} // namespace game
