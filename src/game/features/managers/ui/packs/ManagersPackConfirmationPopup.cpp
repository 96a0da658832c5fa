// The rest of the game knows this popup by its opener.

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/ui/packs/ManagersPackConfirmationPopupService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {

/// Offers a pack of managers' cards once, or five times for less.
class ManagersPackConfirmationPopup : public PopupMenu {
public:
    static void Describe(Type<ManagersPackConfirmationPopup>& type);

    void SetData(const Ref<IManagersPackConfirmationUIModel>& model) {
        _model = model;
        _titleLabel->SetText(model->Title());
        _packImage->SetSprite(model->ManagerPackIcon());
        _singleRangeLabel->SetText(model->SingleAmountRange());
        _packRangeLabel->SetText(model->PackAmountRange());
        _packImageSingle->SetSprite(model->ManagerPackIconSingle());
        _packImageMultiple->SetSprite(model->ManagerPackIconMultiple());
        _packDiscountLabel->SetText(model->DiscountAmount());
        ShowPrice(*_singleManagerBuyButton, model->CostSingleManager(), 1);
        ShowPrice(*_multipleManagersBuyButton, model->CostMultipleManagers(), model->AmountMultiplePack());
    }

    void SetSpin(const std::string& spinId) { SetData(_popupService->GetPopupModel(spinId)); }

private:
    static void ShowPrice(BuyButtonBasic& button, const Ref<IResourceUIModel>& cost, int packs) {
        button.SetResources({cost});
        button.SetInteractable(true);
        button.SetInfo(Localization::GetFormatted("UI_OPEN_AMOUNT_FORMAT", packs));
    }

    void SubscribeToEventsInternal() override {
        PopupMenu::SubscribeToEventsInternal();
        Sell(*_singleManagerBuyButton, _model->SingleManagerSpinId());
        Sell(*_multipleManagersBuyButton, _model->MultipleManagersSpinId());
    }

    /// The purchase itself deals with too few gems.
    void Sell(BuyButtonBasic& button, const std::string& spinId) {
        const Action<> purchase(this, [this, spinId] { _popupService->PurchaseManagerPack(spinId); });
        Listen(button.onClick, purchase);
        button.SetNoResourcesAction(purchase);
    }

    Inject<IManagersPackConfirmationPopupService> _popupService;
    Ref<Image> _packImage;
    Ref<Label> _titleLabel;
    Ref<BuyButtonBasic> _singleManagerBuyButton;
    Ref<BuyButtonBasic> _multipleManagersBuyButton;
    Ref<Label> _packDiscountLabel;
    Ref<Label> _singleRangeLabel;
    Ref<Label> _packRangeLabel;
    Ref<Image> _packImageSingle;
    Ref<Image> _packImageMultiple;
    Ref<IManagersPackConfirmationUIModel> _model;
};

DESCRIBE(ManagersPackConfirmationPopup) {
    INJECT(_popupService);
    FIELDS(_packImage, _titleLabel, _packDiscountLabel, _singleRangeLabel, _packRangeLabel, _packImageSingle,
           _packImageMultiple);
    PARTS(_singleManagerBuyButton, _multipleManagersBuyButton);
}

void PopupsSystem::ShowManagersPackConfirmationPopup(const std::string& managerPackSpinId) {
    ManagersPackConfirmationPopup& popup = _uiSystem->GetMenu<ManagersPackConfirmationPopup>();
    popup.SetSpin(managerPackSpinId);
    ShowPopup(popup);
}

} // namespace game
