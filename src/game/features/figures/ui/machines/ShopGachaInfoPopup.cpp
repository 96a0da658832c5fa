/*
 * Sells and launches one spin of a gacha machine from a popup. SetData stores the spin and draws
 * the machine, and RefreshButtons picks the ways to pay: gems, nothing, a video or a store pack.
 * The gem and free buttons go through the behaviour object, the pack goes through the purchase
 * adapter and then ProcessPurchase, and the video has its own claim call. A successful spin or
 * video claim ends in OnSpun, which records it and closes the popup to present the prizes; a
 * failed spin ends in OnSpinFailed, which leaves it open.
 */
#include "game/features/figures/ui/machines/ShopGachaInfoPopup.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/RawImage.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/base/kernel/bus/MessageBus.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/figures/ui/EpicResearchView.h"
#include "game/features/figures/ui/GachaShopCamera.h"
#include "game/features/figures/ui/machines/GachaButtonBehaviour.h"
#include "game/features/figures/ui/machines/ShopGachaInAppWidget.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

void GalvoraUISystem::ShowGachaInfoPopup(const Ref<GachaSpinStaticModel>& gachaSpin) {
    auto& popup = GetMenu<ShopGachaInfoPopup>();
    // The data goes in before the popup is shown, because gaining focus refreshes the buttons and
    // that reads the spin and the behaviour.
    popup.SetData(gachaSpin);
    Popups->ShowPopup(popup);
}

DESCRIBE(ShopGachaInfoPopup) {
    INJECT(_gachaShopCamera, _assetProvider, _colorLibrary, _gachaSystem, _marketSystem, _userController,
           _tutorialSystem, _analytics, _marketAnalytics, _gameStaticModel, _inAppPurchaseAdapter, _shopUIService,
           _rewardsUIService, _researchesBackup, _waitingService);
    FIELDS(_titleLabel, _priceLabel, _panelImage, _machinePicture, _researchAmountWidgets, _purchaseButton, _freeButton,
           _inAppButton, _inAppPrice, _videoButton, _dailyTab);
}

void ShopGachaInfoPopup::InitializeInternal() {
    PopupMenu::InitializeInternal();
    _videoButton->Initialize();
}

void ShopGachaInfoPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_videoButton->OnClick(), {this, &ShopGachaInfoPopup::OnVideoButtonClicked});
    Listen(_purchaseButton->onClick, {this, &ShopGachaInfoPopup::OnPurchaseButtonClick});
    // The free button shares the handler of the gem button; whether the price can be met is left
    // to the behaviour, which ConfigurePremiumButton also asks.
    Listen(_freeButton->onClick, {this, &ShopGachaInfoPopup::OnPurchaseButtonClick});
    Listen(_inAppButton->onClick, {this, &ShopGachaInfoPopup::OnInAppPurchaseButtonClick});
}

void ShopGachaInfoPopup::TickInternal(float deltaTime) {
    _videoButton->Tick(deltaTime);
}

void ShopGachaInfoPopup::GainFocusInternal() {
    PopupMenu::GainFocusInternal();
    // The gem balance, a spin credit or the daily video may have changed while something else had
    // the focus, so the choice of buttons is made again.
    RefreshButtons();
}

void ShopGachaInfoPopup::PostHide() {
    PopupMenu::PostHide();
    // Pairs with the Show call in SetData, so the machine is not left on the camera once the popup
    // is gone.
    _gachaShopCamera->Hide();
}

// The spin must not be null, and its gacha must have a view, since both are dereferenced here.
void ShopGachaInfoPopup::SetData(const Ref<GachaSpinStaticModel>& spin) {
    // Resolved before anything else because RefreshButtons, at the end of this method, asks the
    // behaviour whether the price can be paid.
    _behaviour = GachaBehaviourResolver::ResolveButtonBehaviour(*this);
    _gachaSpinModel = spin;
    _gachaViewModel = _gameStaticModel->GetGachaView(spin->gacha);
    _audioSystem->Play("machine_appears_popup");

    const int machine = _gachaViewModel->gacha_index;
    _titleLabel->SetText(Localization::Get(fmt::format("UI_GACHA_TITLE_{}", machine)));
    // Titles count machines from zero and panel sprites from one: index 0 gives "UI_GACHA_TITLE_0"
    // but "tab_gacha_1".
    _panelImage->SetSprite(_assetProvider->ProvideResourceByName(fmt::format("tab_gacha_{}", machine + 1)));
    _gachaShopCamera->Show(static_cast<EGachaMachine>(machine));
    _machinePicture->SetTexture(_gachaShopCamera->GetRenderTexture());
    SetAmountValues(*_gachaViewModel);
    RefreshButtons();
}

void ShopGachaInfoPopup::RefreshButtons() {
    // Has to run first: it looks up the pack that InApp() returns two lines below. With the old
    // spin still set, the wrong buttons would be shown.
    _inAppPrice->SetGacha(_gachaSpinModel);
    const int price = _gachaSpinModel->amount;
    const bool isInApp = _inAppPrice->InApp() != nullptr;
    // A spin sold by the store is not offered for a video, so the service is not even asked about
    // it.
    const bool hasVideo = !isInApp && _shopUIService->IsSpinFreeDailyVideoAvailable(_gachaSpinModel->id);
    _inAppButton->GetNode().SetActive(isInApp);
    _dailyTab->SetActive(hasVideo);
    _videoButton->GetNode().SetActive(hasVideo);
    _freeButton->GetNode().SetActive(!isInApp && !hasVideo && price < 1);
    // Unlike the free button, this one stays beside the video. A price of 50 with a video shows
    // both the video and the gem button, a price of 0 with a video shows the video alone, and a
    // price of 0 without one shows the free button. A store pack hides all three.
    _purchaseButton->GetNode().SetActive(!isInApp && price > 0);
    ConfigurePremiumButton(price);
    // A tick of zero seconds runs the video button's update now instead of at the next frame.
    _videoButton->Tick(0);
}

void ShopGachaInfoPopup::ConfigurePremiumButton(int amount) {
    const bool canPay = _behaviour->CanBeClicked(amount, _userController->GetResourceAmount(CurrencyIds::Gems));
    // Both buttons get the same state, since RefreshButtons shows at most one of them.
    _freeButton->SetInteractable(canPay);
    _purchaseButton->SetInteractable(canPay);
    _priceLabel->SetText(Format("{0:N0}", amount));
    _priceLabel->SetColor(canPay ? _colorLibrary->GetAssociatedColor("PriceLabelPremium") : Color(1, 1, 1));
}

void ShopGachaInfoPopup::SetAmountValues(const GachaViewStaticModel& view) {
    for (int tier = 0; tier < _researchAmountWidgets.Count(); ++tier) {
        // Tiers beyond the end of the list count as zero, so the list may be shorter than the row
        // of widgets. With four widgets and amounts of 5 and 2, tiers 0 and 1 are filled and tiers
        // 2 and 3 are hidden.
        const int amount = tier < view.card_amounts.Count() ? view.card_amounts[tier] : 0;
        _researchAmountWidgets[tier]->GetNode().SetActive(amount > 0);
        if (amount > 0) {
            _researchAmountWidgets[tier]->SetValues(tier, amount);
        }
    }
}

void ShopGachaInfoPopup::OnPurchaseButtonClick() {
    _behaviour->OnClick();
    if (_tutorialSystem->IsAnyTutorialRunning()) {
        // Sent only during a tutorial, and after the behaviour has handled the click.
        MessageBus->Notify(FreeDraftClickedEvent{});
    }
}

void ShopGachaInfoPopup::OnInAppPurchaseButtonClick() {
    // A pack that is already paid for goes straight to the spin, so the player is not charged a
    // second time for it.
    if (_inAppPrice->HasCredit()) {
        ProcessPurchase();
        return;
    }
    // Only shows the error. There is no input to unlock here, because ProcessPurchase takes the
    // lock and it runs only after a successful purchase.
    const auto onError = [this] { UiSystem->Popups->ShowErrorPopup(); };
    _inAppPurchaseAdapter->Purchase(_inAppPrice->InApp(), {"GACHA"}, {this, onError},
                                    {this, &ShopGachaInfoPopup::ProcessPurchase});
}

void ShopGachaInfoPopup::OnVideoButtonClicked() {
    // Taken before the claim, as in ProcessPurchase, so the snapshot holds the state from before
    // the prizes.
    _researchesBackup->TakeSnapshot();
    _shopUIService->ClaimFreeDailySpin(_gachaSpinModel->id, {this, &ShopGachaInfoPopup::OnSpun});
}

void ShopGachaInfoPopup::ProcessPurchase() {
    _researchesBackup->TakeSnapshot();
    if (_tutorialSystem->IsAnyTutorialRunning()) {
        // Keeps the player from tapping elsewhere while a tutorial waits for the spin.
        // OnSpinFailed releases this lock, so a new failure path has to lead there too.
        _tutorialSystem->LockInput("NothingWillBeClicked");
    }
    const Action<> onFailed{this, &ShopGachaInfoPopup::OnSpinFailed};
    const auto launch = [this](const Waiting& waiting) {
        // Both answers are wrapped by the waiting, which ties them to the wait that launched the
        // spin. The integer that comes with a failure is dropped, as OnSpinFailed takes no
        // argument.
        _gachaSystem->LaunchSpin(_gachaSpinModel->id, waiting.Then<const Prizes&>({this, &ShopGachaInfoPopup::OnSpun}),
                                 waiting.Then<int>({this, &ShopGachaInfoPopup::OnSpinFailed}));
    };
    // The wait gets the same failure handler as the spin, so either kind of failure unlocks the
    // input and shows the error.
    _waitingService->While({this, launch}, onFailed);
}

void ShopGachaInfoPopup::OnSpun(const Prizes& prizes) {
    SendAnalytics();
    // Counts spins under the bare spin id, apart from the credits, whose key has a prefix.
    _marketSystem->AddToStatistic(_gachaSpinModel->id, 1);
    // The prizes are captured by copy because the action is handed on to the closing of the popup,
    // and the reference may not outlive this call.
    const auto present = [this, prizes] { _rewardsUIService->ShowRewards(prizes, {}, eRewardsMenuType::GACHA_BALL); };
    CloseOfferMenu(*UiSystem, this, {this, present});
}

void ShopGachaInfoPopup::OnSpinFailed() {
    if (_tutorialSystem->IsAnyTutorialRunning()) {
        _tutorialSystem->UnlockInput();
    }
    UiSystem->Popups->ShowErrorPopup();
}

void ShopGachaInfoPopup::SendAnalytics() {
    const std::string& spinId = _gachaSpinModel->id;
    const int price = _gachaSpinModel->amount;
    _analytics->SendEvent(ResourceEvent(ResourceEvent::EType::Substraction, "SPIN", spinId, price, CurrencyIds::Gems));
    // The first event goes out even for a price of zero; the spending event is kept for spins with
    // a price.
    if (price > 0) {
        _analytics->SendEvent(
            DesignEvent(std::to_string(price), {}, {"SpendHC", "GACHA", spinId, _marketAnalytics->GetIslandContext()}));
    }
}

} // namespace game
