/*
 * Fills the sale offer menus from hand-set fields, with the preview of one in-app pack as the
 * building block. The multi-sale menu returns a collection of offer previews, while the weekend
 * menu keeps one pack as a direct member and forwards its id, items and button. Both menus report
 * IsOver as false whatever the remaining-time text says.
 */
#pragma once

#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"
#include "game/features/offers/sales/ui/MultiSaleOfferMenuUIService.h"
#include "game/features/offers/sales/ui/WeekendSaleOfferMenuUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestInAppOfferPreviewWidgetUIModel : public IInAppOfferPreviewWidgetUIModel {
public:
    eState State() const override { return state; }
    std::string InAppId() const override { return inAppId; }
    std::string TierId() const override { return tierId; }
    GachaItemUIModels GachaItemModels() const override { return gachaItemModels; }
    Ref<IInAppOfferButtonUIModel> OfferButtonModel() const override { return offerButtonModel; }

    // Changing the state does not touch offerButtonModel, so set the two to match.
    eState state = eState::NOT_PURCHASED;
    std::string inAppId;
    std::string tierId;
    GachaItemUIModels gachaItemModels;
    Ref<IInAppOfferButtonUIModel> offerButtonModel;
};

class TestMultiSaleOfferMenuUIModel : public IMultiSaleOfferMenuUIModel {
public:
    // Derived from the text instead of a separate flag: "2h" gives true and an empty timeLeftText
    // gives false.
    bool HasTime() const override { return !timeLeftText.empty(); }
    std::string TimeLeftText() const override { return timeLeftText; }
    bool IsOver() const override { return false; }
    InAppOfferPreviewUIModels InAppOfferPreviewModels() const override { return previewModels; }

    std::string timeLeftText;
    InAppOfferPreviewUIModels previewModels;
};

class TestWeekendSaleOfferMenuUIModel : public IWeekendSaleOfferMenuUIModel {
public:
    std::string SaleId() const override { return saleId; }
    // Read from pack, so set pack.inAppId to change it. This menu does not forward pack.state or
    // pack.tierId, and setting them has no effect on what it returns.
    std::string InAppId() const override { return pack.inAppId; }
    std::string TimeLeftText() const override { return timeLeftText; }
    bool IsOver() const override { return false; }
    GachaItemUIModels GachaItemModels() const override { return pack.gachaItemModels; }
    Ref<IInAppOfferButtonUIModel> OfferButtonModel() const override { return pack.offerButtonModel; }

    std::string saleId;
    std::string timeLeftText;
    // Held by value, so it exists as long as the menu model does and needs no assignment before
    // its fields are filled.
    TestInAppOfferPreviewWidgetUIModel pack;
};

} // namespace game
