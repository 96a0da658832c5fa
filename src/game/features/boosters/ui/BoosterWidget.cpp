/*
 * Runs the HUD buttons that offer boosters. Show asks BoostersSystem whether the type is or can be
 * on offer, picks the mark for how it is paid, opens the offer if needed and slides the button in;
 * Hide only slides it out and leaves the offer alone. A click opens the popup that belongs to the
 * widget's kind, and the bus first compares its price with the player's gems.
 */
#include "game/features/boosters/ui/BoosterWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/data/user/UserController.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

namespace {

constexpr float SlideInDistance = 200;
constexpr float SlideOutDistance = 100;

} // namespace

DESCRIBE(BoosterWidget) {
    INJECT(_boostersSystem, _assetProvider, _uiSystem, _videoService);
    FIELDS(_boosterImage, _type, _button, _fadeGroup, _freeTab, _videoMark, _gemsMark);
}

DESCRIBE(BusBoosterWidget) {
    INJECT(_userController);
}

REGISTER(CheckoutsBoosterWidget);
REGISTER(ShopsBoosterWidget);
REGISTER(X2BoosterWidget);

bool BoosterWidget::CanBeAvailable() const {
    return _boostersSystem->CanMakeBoosterAvailable(_type);
}

bool BoosterWidget::IsAvailable() const {
    return _boostersSystem->IsBoosterAvailable(_type);
}

void BoosterWidget::Show() {
    const bool isOnOffer = IsAvailable();
    // Nothing happens when the button is already showing, or when the type is neither on offer nor
    // able to be.
    if (_isVisible || (!isOnOffer && !CanBeAvailable())) {
        return;
    }
    const bool costsGems = _boostersSystem->GetBoosterPremiumPrice(_type) > 0;
    const bool isFree = _boostersSystem->HasFreeBooster(_type);
    // At most one of the three marks is active, and gems win over free. With price 0, no free
    // booster and no-ads active, none is.
    _freeTab->SetActive(!costsGems && isFree);
    _videoMark->SetActive(!costsGems && !isFree && !_videoService->HasNoAdsActive());
    _gemsMark->SetActive(costsGems);
    // An offer that is still open is not made a second time; its button just slides back.
    if (!isOnOffer) {
        _boostersSystem->MakeBoosterAvailable(_type);
    }
    _slider.SlideIn(*_fadeGroup, SlideInDistance);
    _isVisible = true;
}

void BoosterWidget::Hide() {
    _slider.SlideOut(*_fadeGroup, SlideOutDistance);
    _isVisible = false;
}

void BoosterWidget::InitializeInternal() {
    // Starts the button off screen and the flag false, so the first Show is not skipped.
    Hide();
}

void BoosterWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, &BoosterWidget::OnButtonClicked});
}

void BusBoosterWidget::Show() {
    BoosterWidget::Show();
    // Runs even when the base Show returned early, so the icon follows the current bus model.
    // Without a model the old sprite stays.
    if (const Ref<BoosterStaticModel> bus = _boostersSystem->GetBoosterStaticModel(BoosterType::Visitors)) {
        _boosterImage->SetSprite(_assetProvider->ProvideResourceByName(bus->icon));
    }
}

void BusBoosterWidget::OnButtonClicked() {
    const int price = _boostersSystem->GetBoosterPremiumPrice(GetBoosterType());
    // With a price of 50, 30 gems lead to the token popup and 50 gems to the bus popup. A price of
    // 0 skips the balance check.
    if (price > 0 && _userController->GetResourceAmount(CurrencyIds::Gems) < price) {
        _uiSystem->Popups->ShowBuyTokensPopup(price);
    } else {
        _uiSystem->Popups->ShowWatchVideoForBusBoosterPopup();
    }
}

void CheckoutsBoosterWidget::OnButtonClicked() {
    _uiSystem->Popups->ShowWatchVideoForCheckoutsBoosterPopup();
}

void ShopsBoosterWidget::OnButtonClicked() {
    _uiSystem->Popups->ShowWatchVideoForShopsBoosterPopup();
}

void X2BoosterWidget::OnButtonClicked() {
    _uiSystem->Popups->ShowX2VideoPopup();
}

} // namespace game
