#pragma once

#include "game/features/offers/ui/OfferPriceView.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {

/// The starter pack: a general manager, money and gems.
class INewManagerPackOfferPopupUIModel : public IOfferPriceUIModel {
public:
    virtual std::string DurationFormatted() const = 0;
    virtual double Money() const = 0;
    virtual int Gems() const = 0;
};

/// Holds what was read as the popup opened.
class NewManagerPackOfferPopupUIModel : public FixedOfferPrice<INewManagerPackOfferPopupUIModel> {
public:
    std::string DurationFormatted() const override { return durationFormatted; }
    double Money() const override { return money; }
    int Gems() const override { return gems; }

    std::string durationFormatted;
    double money = 0;
    int gems = 0;
};

/// For previews.
class TestNewManagerPackOfferPopupUIModel : public NewManagerPackOfferPopupUIModel {};

class INewManagerPackOfferPopupUIService : public virtual Object {
public:
    virtual Ref<INewManagerPackOfferPopupUIModel> GetPopupUIModel(const std::string& saleStaticId) const = 0;
    virtual void TryClosePackOffer(const Action<>& onAccept, const Action<>& onCancel) = 0;
    virtual void OpenGeneralManagerInfo() = 0;
    virtual void PurchasePackOffer() = 0;
};

/// Offers that pack, once. Only its own button closes it, after a question.
class NewManagerPackOfferPopup : public PopupMenu {
public:
    /// Also the id of its pack.
    static constexpr const char* SaleId = "starter_manager_pack";

    static void Describe(Type<NewManagerPackOfferPopup>& type);

    void SetSale(const std::string& saleStaticId);
    void Refresh() override;
    void OnCloseButtonClicked() override;
    void OnAndroidBackButtonClicked() override {}

private:
    void SubscribeToEventsInternal() override;

    Inject<INewManagerPackOfferPopupUIService> _uiService;
    Ref<GalvoraButton> _infoButton;
    Ref<GalvoraButton> _buyButton;
    Ref<Label> _hoursLabel;
    Ref<Label> _moneyQuantityLabel;
    Ref<Label> _gemsQuantityLabel;
    Ref<OfferPriceView> _priceView;
    Ref<INewManagerPackOfferPopupUIModel> _model;
};

} // namespace game
