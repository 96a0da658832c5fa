#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class INewManagerPackOfferPopupUIModel;
class INewManagerPackOfferPopupUIService;
class OfferButton;

/// Offers the starter pack with the general manager, once. Only its own button closes it, after a question.
class NewManagerPackOfferPopup : public PopupMenu {
public:
    /// Also the id of its pack.
    static constexpr const char* SaleId = "starter_manager_pack";

    static void Describe(Type<NewManagerPackOfferPopup>& type);
    static void Open(GalvoraUISystem& ui);

    void SetSale(const std::string& saleStaticId);
    void Refresh() override;
    std::string OfferId() const override { return SaleId; }
    void OnCloseButtonClicked() override;
    void OnAndroidBackButtonClicked() override {}

private:
    void SubscribeToEventsInternal() override;

    Inject<INewManagerPackOfferPopupUIService> _uiService;
    Ref<GalvoraButton> _infoButton;
    Ref<OfferButton> _buyButton;
    Ref<Label> _hoursLabel;
    Ref<Label> _moneyQuantityLabel;
    Ref<Label> _gemsQuantityLabel;
    Ref<INewManagerPackOfferPopupUIModel> _model;
};

} // namespace game
