/*
 * Turns an order's reward into a picture, a short amount and a colour, and draws them. Currencies
 * take their look from the resource service, while spins find their picture through the static
 * tables. The widget asks the model again every second, so an amount that changes stays up to
 * date.
 */
#include "game/features/orders/ui/board/OrderRewardWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

namespace {

constexpr Color SpinAmountColor{0, 0, 1, 1};

} // namespace

REGISTER(OrderRewardWidgetPool);

DESCRIBE(OrderRewardWidgetUIModel) {
    INJECT(_resourcesUIService, _staticModel, _assetProvider);
}

// A currency gives its group icon. Other rewards go from the spin to its gacha, then to the
// gacha's view, and then to the sprite of that name.
Ref<Sprite> OrderRewardWidgetUIModel::Icon() const {
    if (_reward->Type() == eOrderRewardType::CURRENCY) {
        return _resourcesUIService->GetResourceGroupIcon(ResourceUtils::ToResource(_reward->Id()));
    }
    const Ref<GachaSpinStaticModel> spin = _staticModel->GetGachaSpin(_reward->Id());
    // Either lookup may find nothing, and the result is then null instead of a sprite.
    const Ref<GachaViewStaticModel> view = spin ? _staticModel->GetGachaView(spin->gacha) : nullptr;
    return view ? _assetProvider->ProvideResourceByName(view->icon_gacha) : nullptr;
}

std::string OrderRewardWidgetUIModel::AmountLabel() const {
    return ToShortUnitWithUnits(_reward->Amount());
}

// A spin has no currency to take a colour from, so it gets a fixed one. The id of any other reward
// must be one that ToResource can turn into a resource.
Color OrderRewardWidgetUIModel::AmountColor() const {
    return _reward->Type() == eOrderRewardType::SPIN
               ? SpinAmountColor
               : _resourcesUIService->GetResourceColor(ResourceUtils::ToResource(_reward->Id()));
}

DESCRIBE(OrderRewardWidget) {
    INJECT(_messageBus);
    FIELDS(_rewardImage, _rewardAmountLabel);
}

void OrderRewardWidget::SubscribeToEventsInternal() {
    // The money follows the park's income.
    Listen<ServerTimeController::SecondElapsedEvent>(*_messageBus, {this, &OrderRewardWidget::Refresh});
}

void OrderRewardWidget::RefreshInternal() {
    _rewardImage->SetSprite(_model->Icon());
    _rewardAmountLabel->SetText(_model->AmountLabel());
    _rewardAmountLabel->SetColor(_model->AmountColor());
}

} // namespace game
