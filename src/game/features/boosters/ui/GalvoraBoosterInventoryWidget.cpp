/*
 * Shows an owned park booster with its bonus, icon and amount, and passes a press of the main
 * button to a listener. SetData stores the model and must come before any other call, as they all
 * read it. The widget does not consume the booster itself.
 */
#include "game/features/boosters/ui/GalvoraBoosterInventoryWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/inventory/ui/UIItemModel.h"

namespace game {

DESCRIBE(GalvoraBoosterInventoryWidget) {
    INJECT(_boostersSystem);
}

void GalvoraBoosterInventoryWidget::SetData(const Ref<UIGalvoraBoosterModel>& boosterUIModel,
                                            const Ref<IGalvoraBoosterInventoryWidgetEventsListener>& listener) {
    _boosterUIModel = boosterUIModel;
    _listener = listener;
    Refresh();
}

void GalvoraBoosterInventoryWidget::Refresh() {
    _titleLabel->SetText(_boosterUIModel->BonusRangeText());
    _itemIcon->SetSprite(_assetProvider->ProvideResourceByName(_boosterUIModel->Icon()));
    _quantityLabel->SetText("x" + std::to_string(Quantity()));
}

int GalvoraBoosterInventoryWidget::Quantity() const {
    // Asked anew on each call, so a Refresh after a booster is used shows the new amount.
    return _boostersSystem->GetConsumableBoosterAmount(_boosterUIModel->Id());
}

void GalvoraBoosterInventoryWidget::OnMainButtonClicked() {
    ItemInventoryWidget::OnMainButtonClicked();
    // The listener is held weakly and may be gone or never set, in which case the press ends with
    // the base handling.
    if (_listener) {
        _listener->ConsumeGalvoraBoosterItem(_boosterUIModel->Id());
    }
}

void GalvoraBoosterInventoryWidget::DisposeInternal() {
    ItemInventoryWidget::DisposeInternal();
    _boosterUIModel = nullptr;
    _listener = nullptr;
}

} // namespace game
