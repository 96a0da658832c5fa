/*
 * Follows the purchase of a bus with a choice of two buttons. Both close the topmost menu first
 * and pass the next step as a callback: one refreshes the shop and consumes the booster, the other
 * opens the multiplier menu. SetData must run before the popup is shown, since the use path reads
 * the id from the stored model.
 */
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {

/// Offers to send the bus that was just bought, or to look at it in the inventory.
class BuyGalvoraBoosterConfirmationPopup : public PopupMenu {
public:
    static void Describe(Type<BuyGalvoraBoosterConfirmationPopup>& type);

    void SetData(const Ref<UIGalvoraBoosterModel>& boosterModel) {
        _boosterUIModel = boosterModel;
        _timeLabel->SetText(boosterModel->BonusRangeText());
        _mainIcon->SetSprite(Sprite::FindOrReport(boosterModel->Icon()));
    }

protected:
    void SubscribeToEventsInternal() override {
        // The base class has subscriptions of its own, which this override would otherwise drop.
        PopupMenu::SubscribeToEventsInternal();
        Listen(_useButton->onClick, {this, &BuyGalvoraBoosterConfirmationPopup::OnUseButtonClicked});
        Listen(_inventoryButton->onClick, {this, &BuyGalvoraBoosterConfirmationPopup::OnInventoryButtonClicked});
    }

private:
    // Use is handed over as a callback instead of being called here, which leaves its timing to
    // HideTopMostMenu.
    void OnUseButtonClicked() { UiSystem->HideTopMostMenu({this, &BuyGalvoraBoosterConfirmationPopup::Use}); }

    // The callback is bound to UiSystem, not to this popup, as nothing from the booster model is
    // needed.
    void OnInventoryButtonClicked() { UiSystem->HideTopMostMenu({UiSystem, &GalvoraUISystem::ShowMultiplierMenu}); }

    void Use() {
        UiSystem->RefreshShop();
        // Consumes by id, so the model from the last SetData decides which booster is used.
        _boostersSystem->ConsumeBooster(_boosterUIModel->Id());
    }

    Inject<BoostersSystem> _boostersSystem;
    Ref<Image> _mainIcon;
    Ref<Label> _timeLabel;
    Ref<MarketButton> _useButton;
    Ref<MarketButton> _inventoryButton;
    Ref<UIGalvoraBoosterModel> _boosterUIModel;
};

DESCRIBE(BuyGalvoraBoosterConfirmationPopup) {
    INJECT(_boostersSystem);
    FIELDS(_mainIcon, _timeLabel, _useButton, _inventoryButton);
}

void PopupsSystem::ShowBuyGalvoraBoosterConfirmationPopup(const Ref<UIGalvoraBoosterModel>& boosterModel) {
    auto& popup = _uiSystem->GetMenu<BuyGalvoraBoosterConfirmationPopup>();
    popup.SetData(boosterModel);
    ShowPopup(popup);
}

} // namespace game
