/*
 * Supplies the purchase confirmation menu and its preview entries with values set by hand, and
 * names a test type for the offer button.
 */
#pragma once

#include "game/features/store/ui/InAppOfferButton.h"
#include "game/features/store/ui/PurchaseConfirmationMenuUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

// Inherits all its behaviour and adds no fields, unlike the field-backed models below.
class TestInAppOfferButtonUIModel : public InAppOfferButtonUIModel {};

class TestPurchaseConfirmationMenuUIModel : public IPurchaseConfirmationMenuUIModel {
public:
    std::string Title() const override { return title; }
    std::string Info() const override { return info; }
    // Returns the list as stored; TestPurchasePreviewWidgetUIModel objects can fill it.
    List<Ref<IPurchasePreviewWidgetUIModel>> PreviewModels() const override { return previewModels; }
    Ref<IResourceUIModel> Cost() const override { return cost; }

    std::string title;
    std::string info;
    List<Ref<IPurchasePreviewWidgetUIModel>> previewModels;
    Ref<IResourceUIModel> cost;
};

class TestPurchasePreviewWidgetUIModel : public IPurchasePreviewWidgetUIModel {
public:
    std::string PreviewId() const override { return previewId; }

    std::string previewId;
};

} // namespace game
