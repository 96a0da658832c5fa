/*
 * Draws one machine in a list and reports clicks on it with the id of its spin. SetGacha resolves
 * the id from the layout into a spin and its view, and Refresh then sets the title and chooses
 * between the free, video and price looks. The widget sells nothing itself; the listener decides
 * what a click leads to.
 */
#include "game/features/figures/ui/machines/ShopGachaWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(ShopGachaWidget) {
    INJECT(_colorLibrary, _gameStaticModel, _shopUIService);
    FIELDS(_spinId, _titleLabel, _priceLabel, _button, _priceButton, _freeButton, _videoButton);
}

void ShopGachaWidget::InitializeInternal() {
    _videoButton->Initialize();
}

void ShopGachaWidget::SubscribeToEventsInternal() {
    // Clicking the machine or its video button has the same effect. The listener must be set
    // before the first click, as it is called without a check.
    const Action<> report{this, [this] { _listener->OnSpinButtonClicked(_spinId); }};
    Listen(_button->onClick, report);
    Listen(_videoButton->OnClick(), report);
}

void ShopGachaWidget::TickInternal(float deltaTime) {
    _videoButton->Tick(deltaTime);
}

void ShopGachaWidget::SetGacha() {
    _gachaSpin = _gameStaticModel->GetGachaSpin(_spinId);
    // An id with no spin leaves both models null, and Refresh then changes nothing. A spin that is
    // found needs a view too, since the title reads its index.
    _gachaView = _gachaSpin ? _gameStaticModel->GetGachaView(_gachaSpin->gacha) : nullptr;
    Refresh();
}

void ShopGachaWidget::Refresh() {
    if (_gachaSpin) {
        SetButtonPrice(_gachaSpin->amount);
        _titleLabel->SetText(Localization::Get(fmt::format("UI_GACHA_TITLE_{}", _gachaView->gacha_index)));
    }
}

void ShopGachaWidget::SetButtonPrice(int amount) {
    const bool isFree = amount < 1;
    // Exactly one of the three looks is active. An amount of 0 is free and skips the video check;
    // an amount of 25 shows the video if one is available, and otherwise the price.
    const bool isForVideo = !isFree && _shopUIService->IsSpinFreeDailyVideoAvailable(_spinId);
    _freeButton->SetActive(isFree);
    _videoButton->GetNode().SetActive(isForVideo);
    _priceButton->SetActive(!isFree && !isForVideo);
    _priceLabel->SetText(Format("{0:N0}", amount));
    _priceLabel->SetColor(_colorLibrary->GetAssociatedColor("PriceLabelPremium"));
}

} // namespace game
