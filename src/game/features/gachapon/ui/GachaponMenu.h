#pragma once

#include "engine/tween/Tween.h"
#include "game/features/gachapon/ui/GachaponOfferWidget.h"
#include "game/features/gachapon/ui/machine/GachaponMachineWidget.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/widgets/popups/MissingResourcesPopupWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GachaponPurchaseButton;
class IGachaponMenuModel;
class IGachaponMenuService;
class IGachaponRewardUIModel;
class IResourcesCacheService;

/// The claw machine that turns tickets into prizes, with its two offers. It opens only during a managers event.
class GachaponMenu : public MarketMenu,
                     public IGachaponOfferWidgetListener,
                     public IGachaponMachineWidgetEventsListener,
                     public IMissingResourcesPopupWidgetEventsListener {
public:
    static void Describe(Type<GachaponMenu>& type);

    /// Redraws at once, with the machine at rest.
    void SetData(const Ref<IGachaponMenuModel>& model);
    void Refresh() override;

    /// Where tickets land.
    Node& GachaponTicketsTarget() const;

    /// Has the claw fetch a prize. A resource is held back from its counter until it flies there.
    Sequence PlayMachineAnimation(const Ref<IGachaponRewardUIModel>& rewardModel);
    /// Stops the show, and lets the counter have what was held back.
    void ResetMachine();

    void OnOfferWidgetClicked(const std::string& offerId) override;
    void OnMissingResourcesButtonClicked() override;
    void OnAndroidBackButtonClicked() override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PreHide() override;
    void TickInternal(float deltaTime) override;
    void GainFocusInternal() override;

private:
    void RefreshNewTickets();
    void RefreshPurchaseButton();

    void OnLaunchClicked();
    void OnLaunchWithoutTickets();
    void OnPrizeShown();
    void StopShow();

    Inject<IGachaponMenuService> _gachaponMenuService;
    Inject<IResourcesCacheService> _resourcesCache;

    Ref<GachaponOfferWidget> _gachaponDoubleRewardWidget;
    Ref<GachaponOfferWidget> _gachaponFastTicketWidget;
    Ref<GachaponMachineWidget> _gachaponMachineWidget;
    Ref<GachaponPurchaseButton> _gachaponPurchaseButton;
    Ref<Label> _newTicketsAmountLabel;
    Ref<Label> _timeLeftNewTicketsLabel;

    Ref<IGachaponMenuModel> _model;
    int _shownTickets = 0;
    Sequence _machineSequence;
    Sequence _hideRewardSequence;
    Ref<IGachaponRewardUIModel> _heldBackPrize; ///< Until its flight takes over.
};

} // namespace game
