#pragma once

#include "game/features/offers/sales/ui/SaleOfferMenu.h"

namespace game {

/// A client sale of several packs.
class IMultiSaleOfferMenuUIModel : public virtual Object {
public:
    virtual bool HasTime() const = 0;
    virtual std::string TimeLeftText() const = 0;
    virtual InAppOfferPreviewUIModels InAppOfferPreviewModels() const = 0;
};

/// For previews.
class TestMultiSaleOfferMenuUIModel : public IMultiSaleOfferMenuUIModel {
public:
    bool HasTime() const override { return !timeLeftText.empty(); }
    std::string TimeLeftText() const override { return timeLeftText; }
    InAppOfferPreviewUIModels InAppOfferPreviewModels() const override { return previewModels; }

    std::string timeLeftText;
    InAppOfferPreviewUIModels previewModels;
};

class IMultiSaleOfferMenuUIService : public virtual Object {
public:
    virtual Ref<IMultiSaleOfferMenuUIModel> GetMenuUIModel(const std::string& saleId) const = 0;
    virtual void PurchaseOffer(const std::string& saleId, const std::string& inAppId) = 0;
};

/// Offers each pack of a client sale once.
class MultiSaleOfferMenu : public SalePacksMenu {
public:
    static void Describe(Type<MultiSaleOfferMenu>& type);

    void SetSale(const std::string& saleId) { _saleId = saleId; }
    void Refresh() override;
    void OnPurchaseInAppButtonClicked(const std::string& inAppId) override;

private:
    void PreShow() override;
    void TickInternal(float deltaTime) override { RefreshTime(); }
    void RefreshTime();

    Inject<IMultiSaleOfferMenuUIService> _menuService;
    Ref<Node> _time;
    Ref<Label> _timeLeftLabel;
    std::string _saleId;
    Ref<IMultiSaleOfferMenuUIModel> _model;
};

} // namespace game
