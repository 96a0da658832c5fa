/*
 * Shows one bonus for sale and passes the purchase on to its service. SetData has to come before a
 * Refresh or a buy click, because both read the stored model.
 */
#pragma once

#include "game/features/offers/premium_bonuses/ui/IPremiumBonusesUIService.h"
#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class BuyButtonBasic;

/// Sells one premium bonus. It cannot be left while the purchase runs.
class PremiumBonusPurchasePopup : public PopupMenu {
public:
    static void Describe(Type<PremiumBonusPurchasePopup>& type);

    // Turns the id into a model through the injected service and leaves the filling to the
    // overload below.
    void SetData(const std::string& premiumBonusId) { SetData(_popupService->GetModel(premiumBonusId)); }
    void SetData(const Ref<IPremiumBonusWidgetUIModel>& model);
    void Refresh() override;

private:
    void SubscribeToEventsInternal() override;
    void OnBuyButtonClicked();
    void ShowWaiting(bool isWaiting);

    Inject<IPremiumBonusPurchasesPopupUIService> _popupService;
    Ref<Label> _nameLabel;
    Ref<Label> _descriptionLabel;
    Ref<Image> _icon;
    Ref<Image> _statIcon;
    Ref<Label> _statAmountLabel;
    Ref<BuyButtonBasic> _buyButton;
    Ref<Node> _waitingTab;
    // The bonus on show, replaced by each SetData; its id is what a buy click sends.
    Ref<IPremiumBonusWidgetUIModel> _model;
};

} // namespace game
