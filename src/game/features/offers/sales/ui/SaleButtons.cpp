/*
 * Drives three kinds of HUD sale button that share one pattern: a setter stores the sale, fills in
 * the art and then calls RefreshTimer, which can be called again on its own to update the
 * countdown. They differ in where the time comes from: the server clock, the client sale service
 * or the season sale's own model. Client buttons also pass clicks to a listener, and season
 * buttons switch backgrounds and particles to suit the theme.
 */
#include "game/features/offers/sales/ui/SaleButtons.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/season_sales/GalvoraSeasonSaleEventListener.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/hud/HudParts.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/utils/CustomIdentifier.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(SaleButton) {
    INJECT(_assetProvider, _serverTimeController);
    FIELDS(_icon, _timeLeftLabel);
}

DESCRIBE(ClientSaleButton) {
    INJECT(_assetProvider, _salesRepository, _clienSaleService);
    FIELDS(_icon, _timeLeftLabel);
}

DESCRIBE(SeasonSaleButton) {
    INJECT(_assetProvider, _staticModel);
    FIELDS(_backgrounds, _iconDefault, _timeLeftLabel, _particlesDefault);
    OPTIONAL_FIELDS(_offerLabel);
}

void SaleButton::SetSale(const Ref<SaleDynamicModel>& sale, const Ref<SaleInfoStaticModel>& saleInfo) {
    _saleModel = sale;
    _saleInfoModel = saleInfo;
    RefreshData();
}

void SaleButton::RefreshData() {
    // Both records are needed, because the icon comes from one and the end time from the other.
    if (_saleModel && _saleInfoModel) {
        _icon->SetSprite(_assetProvider->ProvideResourceByName(_saleInfoModel->hud_icon));
        RefreshTimer();
    }
}

void SaleButton::RefreshTimer() {
    if (!_saleModel) {
        return;
    }
    const int secondsLeft = _saleModel->end_time - _serverTimeController->GetServerTimestamp();
    if (secondsLeft < 1) {
        GetNode().SetActive(false);
    }
    _timeLeftLabel->SetText(ToCountdown(secondsLeft));
}

void ClientSaleButton::Initialize() {
    onClick.Add({this, &ClientSaleButton::OnClicked});
}

void ClientSaleButton::Dispose() {
    // Has to name the same object and method as Initialize so that the handler it added is the one
    // removed.
    onClick.Remove({this, &ClientSaleButton::OnClicked});
    _listener = nullptr;
}

// The sale must not be null, as its id is read at once to look up the info record that holds the
// icon.
void ClientSaleButton::SetClientSaleModel(const Ref<SaleStaticModel>& sale) {
    _clientSaleModel = sale;
    _clientSaleInfoModel = _salesRepository->GetSaleInfo(sale->id);
    RefreshData();
}

void ClientSaleButton::RefreshData() {
    if (_clientSaleModel && _clientSaleInfoModel) {
        _icon->SetSprite(_assetProvider->ProvideResourceByName(_clientSaleInfoModel->hud_icon));
        RefreshTimer();
    }
}

void ClientSaleButton::RefreshTimer() {
    if (_clientSaleModel) {
        // A negative remainder is stored as 0, so both the label and ClientSaleTimeLeft read 0 for
        // -5. The button does not hide itself here.
        _timeLeft = std::max(_clienSaleService->GetClientSaleRemainingTime(_clientSaleModel->id), 0);
        _timeLeftLabel->SetText(ToCountdown(_timeLeft));
    }
}

void ClientSaleButton::OnClicked() {
    if (_listener) {
        _listener->OnClientSaleButtonClicked(*this);
    }
}

void SeasonSaleButton::SetUpSale(const Ref<SeasonSaleModel>& sale) {
    if (!sale->isActive) {
        HideButton();
        return;
    }
    // The id is upper-cased before parsing, so "summer" matches SUMMER. Text that does not parse
    // and the literal "none" both end up as NONE, which means no theme.
    const bool hasTheme =
        ParseEnum<eSeasonSale>(ToUpper(sale->visual_id)).value_or(eSeasonSale::NONE) != eSeasonSale::NONE;
    // A sale without a theme leaves the model null, and the next RefreshTimer then hides the
    // button.
    _saleModel = hasTheme ? sale : nullptr;
    if (hasTheme) {
        SetData();
    }
}

void SeasonSaleButton::HideButton() {
    _saleModel = nullptr;
    // No effect has the index -1, so this switches them all off.
    ShowOnlyEffect(-1);
    GetNode().SetActive(false);
}

void SeasonSaleButton::RefreshTimer() {
    // The time is read from the model and not counted down here, so the label moves only when the
    // model's value does.
    if (!_saleModel || _saleModel->remainingTime < 1) {
        HideButton();
        return;
    }
    _timeLeftLabel->SetText(ToCountdown(_saleModel->remainingTime));
}

void SeasonSaleButton::SetData() {
    // Expects _saleModel to be set and the table to hold a record for its id.
    const GalvoraSeasonSaleStaticModel& record = *_staticModel->GetSeasonSale(_saleModel->id);
    for (const Ref<CustomIdentifier>& background : _backgrounds) {
        // Compares visual_id as written, without the upper-casing that SetUpSale uses, so the case
        // must match the layout's id.
        background->GetNode().SetActive(background->Id() == _saleModel->visual_id);
    }
    _iconDefault->SetSprite(_assetProvider->ProvideResourceByName(ICON_PREFIX + _saleModel->visual_id));
    ShowOnlyEffect(record.particle_index);
    if (_offerLabel) {
        _offerLabel->GetNode().SetActive(record.show_discount_on_main_menu_button);
        _offerLabel->SetText(ToPercentage(record.discount));
    }
    // Undoes an earlier HideButton. It comes before RefreshTimer, which may hide the button again
    // if no time is left.
    GetNode().SetActive(true);
    RefreshTimer();
}

void SeasonSaleButton::ShowOnlyEffect(int shownIndex) {
    for (int index = 0; index < _particlesDefault.Count(); ++index) {
        _particlesDefault[index]->SetActive(index == shownIndex);
    }
}

} // namespace game
