/*
 * Declares the menu that shows a PurchaseConfirmationData and runs an action once the player
 * agrees. The data is kept beside a model built from it: the model feeds the widgets, while the
 * data tells which of them need a redraw on each tick.
 */
#pragma once

#include "game/features/store/ui/PurchaseConfirmationData.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
}

namespace game {

class BuyButtonBasic;
class IPurchaseConfirmationMenuUIModel;
class IPurchaseConfirmationMenuUIService;
class PurchasePreviewWidgetPool;

/// Asks the player to confirm a purchase for gems. It pays nothing itself: the feature's action does.
class PurchaseConfirmationMenu : public MarketMenu {
public:
    static void Describe(Type<PurchaseConfirmationMenu>& type);

    // Call this before showing or refreshing; until then the model is empty, and Refresh reads it
    // unchecked.
    void SetData(const PurchaseConfirmationData& data, const Action<>& onConfirm);
    const PurchaseConfirmationData& Data() const { return _data; }
    ePurchaseConfirmationSource Source() const { return _data.source; }
    void Refresh() override;

    bool HideCameraOnShow() const override { return false; }
    bool HeaderInteractable() const override { return false; }

protected:
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    // These two tell whether the feature gave a function; without one, the tick leaves that part
    // alone.
    bool HasDynamicPreviewTitle() const { return static_cast<bool>(_data.GetPreviewTitle); }
    bool HasDynamicCost() const { return static_cast<bool>(_data.GetCost); }
    void RefreshTitle();
    void RefreshInfo();
    void RefreshPreviews();
    void RefreshBuyButton();
    void RefreshDynamicPreviewTitle();
    void RefreshDynamicCost();
    void OnBuyButtonClicked();
    void OnBuyWithoutResourcesButtonClicked();

    Inject<IPurchaseConfirmationMenuUIService> _menuService;
    Ref<Label> _titleLabel;
    Ref<Label> _infoLabel;
    Ref<BuyButtonBasic> _buyButton;
    Ref<PurchasePreviewWidgetPool> _previewWidgetPool;

    PurchaseConfirmationData _data;
    Ref<IPurchaseConfirmationMenuUIModel> _model;
    // Held from SetData until the menu is disposed of.
    Action<> _onConfirm;
};

} // namespace game
