#pragma once

#include "game/features/figures/ui/draft/PremiumResearchDraftWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class GalvoraPremiumResearchesDraftController;
class IFiguresDraftUIService;
class SceneObjectPool;
class ShopAnalytics;

/// The figures on offer as cards that sell themselves, with the time until they change and a button that changes them
/// now.
class PremiumResearchesDraftGridWidget : public BaseWidget {
public:
    static constexpr const char* ANALYTICS_ID = "REROLL_EPIC_UPGRADES";

    static void Describe(Type<PremiumResearchesDraftGridWidget>& type);

    /// Deals the cards anew.
    void Refresh();
    void OnSecondElapsedInternal();

protected:
    void DisposeInternal() override { _premiumResearchDraftWidgets.ReturnAll(); }
    void SubscribeToEventsInternal() override;

private:
    void OnPremiumResearchReroll();

    Inject<SceneObjectPool> _gameplayPool;
    Inject<GalvoraPremiumResearchesDraftController> _premiumResearchController;
    Inject<IFiguresDraftUIService> _figuresDraftUIService;
    Inject<ShopAnalytics> _shopAnalytics;
    Ref<Node> _premiumResearchesDraftWidgetsParent;
    Ref<Label> _premiumRerollTimer;
    Ref<Label> _rerollPriceLabel;
    Ref<GalvoraButton> _rerollButton;
    PooledWidgets<PremiumResearchDraftWidget> _premiumResearchDraftWidgets;
};

} // namespace game
