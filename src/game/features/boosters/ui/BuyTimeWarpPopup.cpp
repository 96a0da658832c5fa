/*
 * Sells an instant amount of money whose size is worked out while the popup is open. SetData fills
 * in the parts that stay fixed and ends with Refresh, which recomputes the amount and can be
 * called again later. Buy passes the article's id to the shop service and has the shop refreshed
 * through a callback.
 */
#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/shop/ui/PurchasePopup.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

class BuyTimeWarpPopup : public PurchasePopup {
public:
    static constexpr const char* DESCRIPTION_KEY = "UI_INSTANT_MONEY_DESC";

    static void Describe(Type<BuyTimeWarpPopup>& type);

    void SetData(const Ref<UITimeWarpModel>& timeWarpModel) {
        _timeWarpUIModel = timeWarpModel;
        _descriptionLabel->SetText(Localization::GetFormatted(DESCRIPTION_KEY, timeWarpModel->DurationText()));
        _moneyIcon->SetSprite(UiSystem->GetCurrentMoneySprite());
        ShowOffer(timeWarpModel->Icon(), timeWarpModel->IngamePrice());
        // Comes after the model is stored, because Refresh reads it.
        Refresh();
    }

    /// A campaign may end while the player thinks.
    void Refresh() override {
        // Recomputes first; otherwise the label would repeat the amount from the previous call.
        _timeWarpUIModel->RefreshMoneyGenerated();
        // Rounded down before formatting, so 1999.9 goes in as 1999 and the label does not promise
        // more than the model gives.
        _moneyLabel->SetText(ToShortUnitWithUnits(std::floor(_timeWarpUIModel->MoneyGenerated())));
    }

protected:
    void Buy() override {
        _shopUIService->PurchaseInGame(_timeWarpUIModel->AssociatedIngame()->id,
                                       {UiSystem, &GalvoraUISystem::RefreshShop});
    }

private:
    Inject<IShopUIService> _shopUIService;
    Ref<Label> _descriptionLabel;
    Ref<Label> _moneyLabel;
    Ref<Image> _moneyIcon;
    Ref<UITimeWarpModel> _timeWarpUIModel;
};

DESCRIBE(BuyTimeWarpPopup) {
    INJECT(_shopUIService);
    FIELDS(_descriptionLabel, _moneyLabel, _moneyIcon);
}

void PopupsSystem::ShowBuyTimeWarpPopup(const Ref<UITimeWarpModel>& timeWarpModel) {
    auto& popup = _uiSystem->GetMenu<BuyTimeWarpPopup>();
    popup.SetData(timeWarpModel);
    ShowPopup(popup);
}

} // namespace game
