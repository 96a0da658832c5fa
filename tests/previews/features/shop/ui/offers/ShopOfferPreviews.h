/*
 * Feeds the shop's offer widgets from public fields that a preview assigns. The multi-sale and
 * weekend models extend TestSaleShopOfferUIModel, so the sale id, title, icon, time and previews
 * are filled in there, while the seasonal model implements its interface alone and repeats the
 * fields it needs. A multi-sale offer also carries its pages. No value is derived from another.
 */
#pragma once

#include "game/features/shop/InGameUIModel.h"
#include "game/features/shop/ui/offers/MultiSaleShopOfferWidgetUIModel.h"
#include "game/features/shop/ui/offers/PageIndicatorMultiSaleShopOfferWidgetUIModel.h"
#include "game/features/shop/ui/offers/SaleShopOfferUIModel.h"
#include "game/features/shop/ui/offers/SeasonalSaleShopOfferWidgetUIModel.h"
#include "game/features/shop/ui/offers/WeekendSaleShopOfferWidgetUIModel.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestInGameUIModel : public IInGameUIModel {
public:
    std::string Id() const override { return id; }
    Ref<Sprite> Icon() const override { return icon; }
    // Amount and Price are ready-made text; PriceAmount is a separate number, so changing
    // priceAmount leaves the price text as it was.
    std::string Amount() const override { return amount; }
    std::string Price() const override { return price; }
    std::string Item() const override { return item; }
    int PriceAmount() const override { return priceAmount; }

    std::string id;
    Ref<Sprite> icon;
    std::string amount;
    std::string price;
    std::string item;
    int priceAmount = 0;
};

// The interface is a virtual base so that the models below can combine these getters with an offer
// interface that also inherits it virtually, and end up with one shared base.
class TestSaleShopOfferUIModel : public virtual ISaleShopOfferUIModel {
public:
    std::string SaleId() const override { return saleId; }
    std::string Title() const override { return title; }
    Ref<Sprite> OfferIcon() const override { return offerIcon; }
    int TimeLeft() const override { return timeLeft; }
    InAppOfferPreviewUIModels InAppOfferPreviewModels() const override { return previewModels; }

    std::string saleId;
    std::string title;
    Ref<Sprite> offerIcon;
    int timeLeft = 0;
    InAppOfferPreviewUIModels previewModels;
};

class TestMultiSaleShopOfferWidgetUIModel : public TestSaleShopOfferUIModel, public IMultiSaleShopOfferWidgetUIModel {
public:
    // Independent of timeLeft: with 60 in timeLeft and hasTime left false, this still returns
    // false.
    bool HasTime() const override { return hasTime; }
    Pages PageIndicatorModels() const override { return pages; }

    bool hasTime = false;
    Pages pages;
};

class TestPageIndicatorMultiSaleShopOfferWidgetUIModel : public IPageIndicatorMultiSaleShopOfferWidgetUIModel {
public:
    int PageIndex() const override { return pageIndex; }
    std::string InAppId() const override { return inAppId; }
    std::string TierId() const override { return tierId; }
    bool IsPurchased() const override { return isPurchased; }
    std::string Price() const override { return price; }
    Ref<Sprite> OfferIcon() const override { return offerIcon; }

    // Set by hand, not taken from the page's position in a list, so two pages left at the default
    // both report 0.
    int pageIndex = 0;
    std::string inAppId;
    std::string tierId;
    bool isPurchased = false;
    std::string price;
    Ref<Sprite> offerIcon;
};

class TestSeasonalSaleShopOfferWidgetUIModel : public ISeasonalSaleShopOfferWidgetUIModel {
public:
    std::string SeasonSaleId() const override { return saleId; }
    int TimeLeft() const override { return timeLeft; }
    float OffValue() const override { return offValue; }
    std::string SeasonSaleVisualId() const override { return visualId; }

    std::string saleId;
    int timeLeft = 0;
    float offValue = 0;
    std::string visualId;
};

// Adds just the in-app id; the rest of the sale comes from TestSaleShopOfferUIModel.
class TestWeekendSaleShopOfferWidgetUIModel : public TestSaleShopOfferUIModel,
                                              public IWeekendSaleShopOfferWidgetUIModel {
public:
    std::string InAppId() const override { return inAppId; }

    std::string inAppId;
};

} // namespace game
