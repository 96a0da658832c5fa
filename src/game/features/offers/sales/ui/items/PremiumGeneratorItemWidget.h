#pragma once

#include "engine/animation/Animator.h"
#include "game/Game.h"
#include "game/features/offers/sales/ui/items/SaleItemWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class BuffBonusViewsContainerSale;
class MarketSystem;

/// A premium ride. Where the layout has room it also shows the ride's bonuses and, when it is all that a pack holds,
/// the ride in motion.
class PremiumGeneratorItemWidget : public SaleItemWidget {
public:
    static void Describe(Type<PremiumGeneratorItemWidget>& type);

    void Initialize() override;
    void OnContentsShown() override;

private:
    void SetDataInternal() override;

    Inject<MarketSystem> _marketSystem;
    Ref<BuffBonusViewsContainerSale> _buffBonusViews;
    Ref<Label> _descriptionLabel;
    Ref<Node> _simulationContainer;
    Ref<Animator> _simulationAnimator; ///< Has a trigger for each ride, named by its id in lower case.
};

} // namespace game
