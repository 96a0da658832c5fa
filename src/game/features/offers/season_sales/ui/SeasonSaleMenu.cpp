/*
 * Shows the first pack of a season sale with its price, contents and countdown, and sells that
 * same pack. SetModel takes the sale and fills in the texts, items and price; SetSale then picks
 * the banners, figure, details and particles for the season. SetSale reads the sale that SetModel
 * stored, so SetModel has to come first and has to have received a SeasonSaleModel. RefreshTimer
 * may run at any time, with or without a sale.
 */
#include "game/features/offers/season_sales/ui/SeasonSaleMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/ui/SaleItemsContainerWidget.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/features/offers/season_sales/ui/SeasonalSaleOfferMenuUIService.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(PairSeasonSaleSceneObject) {
    FIELDS(Key, Value);
}

// Add rather than overwriting is what makes a repeated season fail, so each season in the list
// must be unique.
Map<eSeasonSale, Ref<Node>>
PairSeasonSaleSceneObjectExtensions::ToDictionary(const List<PairSeasonSaleSceneObject>& pairs) {
    Map<eSeasonSale, Ref<Node>> nodes;
    for (const PairSeasonSaleSceneObject& pair : pairs) {
        nodes.Add(pair.Key, pair.Value);
    }
    return nodes;
}

DESCRIBE(SeasonSaleMenu) {
    INJECT(_staticModel, _inAppsUIService, _menuService, _saleService, _assetProvider);
    FIELDS(_titleText, _timerText, _endLabel, _figureIcon, _banners, _figureSetup, _normalSetup, _particles, _details);
    PARTS(_buyButton, _saleItemsContainer);
}

// A unit is shown once the whole duration reaches its length, so smaller units stay even when they
// are zero: 3600 seconds give "01h 00m 00s", while 59 give just "59s". Days are not padded, the
// other units take two digits. Zero and negative input get a fixed text, because no unit would
// match and the result would be empty.
std::string SeasonSaleMenu::GetTimeLeftString(int seconds) {
    if (seconds <= 0) {
        return "00:00:00";
    }
    const TimeSpan span = TimeSpan::FromSeconds(seconds);
    List<std::string> parts;
    for (const TIME_UNIT unit : {TIME_UNIT::DAY, TIME_UNIT::HOUR, TIME_UNIT::MINUTE, TIME_UNIT::SECOND}) {
        if (seconds >= GetTimeUnitDuration(unit)) {
            const int amount = GetTimeLapsed(span, unit);
            parts.Add(
                fmt::format("{:0{}}{}", amount, unit == TIME_UNIT::DAY ? 1 : 2, GetTimeUnitShortName(amount, unit)));
        }
    }
    return Join(parts, " ");
}

// CHRISTMAS has no row here and so gets the Blue fallback, as does a season added to the enum
// without a row. NONE has a row of its own and gives Black.
EMenuTheme SeasonSaleMenu::GetSaleTheme(eSeasonSale kind) {
    static const Map<eSeasonSale, EMenuTheme> Themes{
        {eSeasonSale::NONE, EMenuTheme::Black},
        {eSeasonSale::BLACK_FRIDAY, EMenuTheme::Black},
        {eSeasonSale::CHINESE_NEW_YEAR, EMenuTheme::ChineseNewYear},
        {eSeasonSale::SAINT_VALENTINE, EMenuTheme::StValentine},
        {eSeasonSale::SPRING, EMenuTheme::Spring},
        {eSeasonSale::EASTER, EMenuTheme::Easter},
        {eSeasonSale::SUMMER, EMenuTheme::Summer},
        {eSeasonSale::FIREWORKS, EMenuTheme::Fireworks},
    };
    return Themes.GetOr(kind, EMenuTheme::Blue);
}

// A model of another type casts to null. The sale is then dropped, but the texts, items and price
// already on screen stay until the next valid model.
void SeasonSaleMenu::SetModel(const Ref<Object>& model) {
    _activeSaleModel = model.As<SeasonSaleModel>();
    if (_activeSaleModel) {
        SetData();
    }
}

void SeasonSaleMenu::SetData() {
    const List<std::string>& inApps = _activeSaleModel->inApps;
    // A sale without packs gives a null pack, which the item list and SetPrice below both accept:
    // the list gets no items and the price becomes a dash.
    const Ref<InAppStaticModel> inApp = inApps.IsEmpty() ? nullptr : _staticModel->GetInApp(inApps.First());
    _saleItemsContainer->SetData(inApp ? _saleService->GetSaleItemsByInApp(*inApp) : SaleItems(), inApp);
    SetMenuTexts();
    SetPrice(inApp);
    RefreshTimer();
}

void SeasonSaleMenu::SetMenuTexts() {
    // The key is built from the sale's visual_id, so "spring" looks up SEASON_SALE_TITLE_SPRING. A
    // new season needs a text under such a key.
    _titleText->SetText(Localization::Get("SEASON_SALE_TITLE_" + ToUpper(_activeSaleModel->visual_id)));
    // The placeholder is filled with nothing because the time itself stands in _timerText.
    _endLabel->SetText(Localization::GetFormatted("UI_EXPIRES_IN", ""));
}

// Three cases: no pack shows dashes, a price value of 0 shows the "free" text without an old
// price, and anything else shows the old price next to the current one. The old price is worked
// out from the store's price and the sale's discount.
void SeasonSaleMenu::SetPrice(const Ref<InAppStaticModel>& inApp) {
    const auto price = New<FixedOfferPrice<>>();
    if (!inApp) {
        price->SetPrices("-", "-", 0);
    } else if (_inAppsUIService->GetInAppPriceValue(inApp->id) == 0) {
        price->SetPrices("-", Localization::Get("UI_SHOP_FREE"), 0);
    } else {
        const float discount = _activeSaleModel->discount;
        price->SetPrices(_inAppsUIService->GetOriginalInAppPriceWithDiscount(inApp->id, discount),
                         _inAppsUIService->GetInAppPrice(inApp->id), discount);
    }
    _buyButton->SetOffer(price);
}

void SeasonSaleMenu::SetSale(eSeasonSale kind) {
    _saleType = kind;
    ShowDetails(kind);
    RefreshSetup();
}

void SeasonSaleMenu::ShowDetails(eSeasonSale kind) {
    // The map is rebuilt from _details on each call. Exactly the nodes of other seasons are
    // switched off, so a season without an entry shows no details at all.
    for (const auto& [season, detail] : PairSeasonSaleSceneObjectExtensions::ToDictionary(_details)) {
        detail->SetActive(season == kind);
    }
}

void SeasonSaleMenu::RefreshSetup() {
    const bool isBlackFriday = _saleType == eSeasonSale::BLACK_FRIDAY;
    for (const Ref<Image>& banner : _banners) {
        banner->SetSprite(_assetProvider->ProvideResourceByName(isBlackFriday ? "tab_black_friday" : "tab_manager_1"));
    }

    // Only these two seasons use the layout with a figure, and only they need an
    // icon_season_sale_menu_ sprite, such as icon_season_sale_menu_black_friday. Exactly one of
    // the two layouts is active at a time.
    const bool hasFigure = isBlackFriday || _saleType == eSeasonSale::SAINT_VALENTINE;
    _figureSetup->SetActive(hasFigure);
    _normalSetup->SetActive(!hasFigure);
    if (hasFigure) {
        const std::string figure = "icon_season_sale_menu_" + ToLower(_activeSaleModel->visual_id);
        _figureIcon->SetSprite(_assetProvider->ProvideResourceByName(figure));
    }
    RefreshParticles();
}

void SeasonSaleMenu::RefreshParticles() {
    // The effect comes from the static record of the sale, not from its season. An index outside
    // the list leaves all the effects off.
    const int shownIndex = _staticModel->GetSeasonSale(_activeSaleModel->id)->particle_index;
    for (int index = 0; index < _particles.Count(); ++index) {
        _particles[index]->SetActive(index == shownIndex);
    }
}

void SeasonSaleMenu::RefreshTimer() {
    _timerText->SetText(GetTimeLeftString(_activeSaleModel ? _activeSaleModel->remainingTime : 0));
}

void SeasonSaleMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &SeasonSaleMenu::OnBuyButtonClick});
}

void SeasonSaleMenu::OnBuyButtonClick() {
    // Sells the pack that SetData displayed, the first one. Without a sale or a pack the click
    // does nothing.
    if (_activeSaleModel && !_activeSaleModel->inApps.IsEmpty()) {
        _menuService->PurchaseOffer(_activeSaleModel->id, _activeSaleModel->inApps.First());
    }
}

} // namespace game
