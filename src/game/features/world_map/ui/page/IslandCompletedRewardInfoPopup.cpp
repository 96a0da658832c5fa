/*
 * Works out the rewards for finishing an island by following its finish spin to a gacha view, then
 * shows each as two icons and a value. The popup asks its model for the list and its pool shows a
 * widget for each entry.
 */
#include "game/features/world_map/ui/page/IslandCompletedRewardInfoPopup.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/widgets/resources/RewardInfoWidgetModel.h"

namespace game {

namespace {

// These types are shown by type and amount alone; others need the whole sale item.
bool IsResource(SaleItemType type) {
    using enum SaleItemType;
    return type == gems || type == discovery_points || type == gachapon_tickets || type == money;
}

} // namespace

DESCRIBE(IslandCompletedRewardInfoPopupModel) {
    INJECT(_container, _staticModelProvider, _gameStaticModel);
}

List<Ref<IRewardInfoWidgetModel>> IslandCompletedRewardInfoPopupModel::Rewards() const {
    // The id must belong to a known island, as the result is read directly.
    const Ref<IslandStaticModel> island = _staticModelProvider->GetIslandStaticModel(_islandId);
    const Ref<GachaSpinStaticModel> spin = _gameStaticModel->GetGachaSpin(island->finish_spin);
    // Without a spin there is no view to look up, and without a view the list is empty.
    const Ref<GachaViewStaticModel> view = spin ? _gameStaticModel->GetGachaView(spin->gacha) : nullptr;
    if (!view) {
        return {};
    }
    List<Ref<IRewardInfoWidgetModel>> rewards;
    // An id with no sale item is left out, so the list can be shorter than the view's.
    for (const auto& [itemId, quantity] : view->ItemsQuantity()) {
        const Ref<SaleItemStaticModel> item = _staticModelProvider->GetSaleItem(itemId);
        if (item && IsResource(item->Type())) {
            rewards.Add(_container->Create<RewardInfoWidgetResourceModel>(item->type, quantity));
        } else if (item) {
            rewards.Add(_container->Create<RewardInfoWidgetSaleItemModel>(item, quantity));
        }
    }
    return rewards;
}

DESCRIBE(IslandCompletedRewardWidget) {
    FIELDS(_miniIcon, _bigIcon, _valueLabel);
}

void IslandCompletedRewardWidget::RefreshInternal() {
    _miniIcon->SetSprite(_model->MiniIcon());
    _bigIcon->SetSprite(_model->BigIcon());
    _valueLabel->SetText(_model->Value());
}

REGISTER(IslandCompletedRewardWidgetPool);

DESCRIBE(IslandCompletedRewardInfoPopup) {
    PARTS(_rewardsPool);
}

} // namespace game
