/*
 * Fills the card of a store pack and carries out its purchase. SetInApp must come first, since
 * both Refresh and BuyInApp do nothing without a pack. A refresh goes through SetData, which calls
 * the virtual SetFeatured, so the tokens card can swap the look of the ribbon and keep the rest. A
 * purchase hides the current popup, goes to the store adapter and ends in OnBought.
 */
#include "game/features/shop/ui/ShopInAppWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(ShopInAppWidget) {
    INJECT(_colorLibrary, _currencyRewardsUseCases, _uiSystem, _gemsProgress, _inAppPurchaseAdapter, _inAppsUIService);
    FIELDS(_amountLabel, _priceLabel, _icon, _featuredLabel);
    OPTIONAL_FIELDS(Content);
    METHODS(BuyInApp);
}

List<Ref<InAppStaticModel>> ShopInAppWidget::PacksOfCategory(const MarketGameStaticModel& tables, int category) {
    return tables.InApps()
        .Select([&](const std::string& id) { return tables.GetInApp(id); })
        .Where([&](const auto& inApp) {
            return inApp->category_id == category && (category != GemsCategory || inApp->show_in_shop);
        });
}

void ShopInAppWidget::Refresh() {
    if (!_inAppStaticModel) {
        return;
    }
    const InAppStaticModel& inApp = *_inAppStaticModel;
    GetNode().SetName(inApp.id);
    // A pack of 1200 whose bonus is 200 shows 1000 here, while OnBought counts the full 1200.
    SetData(inApp.GetResourceAmount(0) - inApp.extra_resource_amount_1, inApp.featured);
}

void ShopInAppWidget::SetData(int amount, const std::string& featured) {
    _amountLabel->SetText(Format("{0:N0}", amount));
    _icon->SetSprite(Sprite::FindOrReport(_inAppStaticModel->icon));
    SetFeatured(featured);
    SetPrice();
}

void ShopInAppWidget::SetPrice() {
    _priceLabel->SetText(_inAppsUIService->GetInAppPrice(_inAppStaticModel->id));
}

void ShopInAppWidget::SetFeatured(const std::string& featured) {
    // An empty key hides the label, and its old text and colour stay until a key is given again.
    _featuredLabel->GetNode().SetActive(!featured.empty());
    if (!featured.empty()) {
        _featuredLabel->SetColor(_colorLibrary->GetAssociatedColor(featured));
        _featuredLabel->SetText(Localization::Get(featured));
    }
}

void ShopInAppWidget::BuyInApp() {
    if (!_inAppStaticModel) {
        return;
    }
    // The pack is captured by itself, so the purchase and its reward still concern the one that
    // was tapped if SetInApp changes the card in the meantime.
    const auto buy = [this, inApp = _inAppStaticModel] {
        _inAppPurchaseAdapter->Purchase(inApp, {"SHOP"}, ShowPurchaseError(*_uiSystem->Popups, ShopErrorDelaySeconds),
                                        {this, [this, inApp] { OnBought(*inApp); }});
    };
    // The purchase is a callback at the end of the hiding sequence, so it starts after the current
    // popup has been dealt with.
    _uiSystem->Popups->HideCurrentPopup().AppendCallback({this, buy});
}

// Runs as the purchase's callback. The reward effect and the analytics gain take the same amount,
// bonus included.
void ShopInAppWidget::OnBought(const InAppStaticModel& inApp) {
    const int gems = inApp.GetResourceAmount(0);
    _currencyRewardsUseCases->ShowCurrencyReward(CurrencyIds::Gems, gems, _uiSystem->UIContainer().GetNode());
    _gemsProgress->ReportGain(eGainHardCoinSource::SHOP, inApp.id, gems);
}

DESCRIBE(ShopTokensInAppWidget) {
    FIELDS(_featuredBackground, _subTitle, _subTitleLabel);
}

void ShopTokensInAppWidget::Refresh() {
    ShopInAppWidget::Refresh();
    // The base method returns early without a pack but cannot stop this one, and RefreshSubTitle
    // dereferences the pack.
    if (_inAppStaticModel) {
        RefreshSubTitle();
    }
}

// Stands in for the base version without calling it: the background is shown, hidden and coloured
// here, and the label gets only its text. The colour has a key of its own, so "best" would look up
// "best_new".
void ShopTokensInAppWidget::SetFeatured(const std::string& featured) {
    _featuredBackground->GetNode().SetActive(!featured.empty());
    if (!featured.empty()) {
        _featuredBackground->SetColor(_colorLibrary->GetAssociatedColor(featured + "_new"));
        _featuredLabel->SetText(Localization::Get(featured));
    }
}

void ShopTokensInAppWidget::RefreshSubTitle() {
    const int extra = _inAppStaticModel->extra_resource_amount_1;
    // A pack without a bonus hides the whole line; the text set below is then not seen.
    _subTitle->SetActive(extra > 0);
    _subTitleLabel->SetText(Localization::GetFormatted(SUBTITLE_FORMAT_KEY, Format("{0:N0}", extra)));
}

} // namespace game
