/*
 * Declares the shop block for the booster draft, with its cards, countdown and reroll button. The
 * owner calls RefreshWidgets to rebuild the block and RefreshRerollTimer in between to move the
 * clock.
 */
#pragma once

#include "game/features/boosters/ui/DraftBoosterDraftWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class ButtonPriceReactive;
class GalvoraDraftBoostersDraftController;
class GalvoraDraftSystem;
class GemSpendingService;
class MarketGameStaticModel;
class SceneObjectPool;
class ShopAnalytics;

/// The draft's boosters, the time until they change, and a button that changes them for gems.
class DraftBoostersSubmenu : public BaseWidget {
public:
    static constexpr const char* ANALYTICS_ID = "REROLL_BOOSTERS";

    static void Describe(Type<DraftBoostersSubmenu>& type);

    /// It hides when the draft has nothing.
    void RefreshWidgets();
    // Leaves the cards and the price alone, and never starts a reroll itself.
    void RefreshRerollTimer();

protected:
    void SubscribeToEventsInternal() override;
    void DisposeInternal() override { _draftBoosterDraftWidgets.ReturnAll(); }

private:
    // Expects the old cards to have been returned already, and may draw a new draft when there are
    // no candidates.
    void CreateWidgets();
    // Charges nothing; the paid path calls it from the callback given to the gem spending service.
    void DraftBoostersRerollFree();
    void OnDraftBoostersReroll();

    Inject<GalvoraDraftBoostersDraftController> _draftBoostersController;
    Inject<GalvoraDraftSystem> _draftSystem;
    Inject<GemSpendingService> _gemSpending;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<SceneObjectPool> _gameplayPool;
    Inject<ShopAnalytics> _shopAnalytics;
    Ref<Label> _boostersRerollTimer;
    Ref<Node> _draftBoostersDraftWidgetsParent;
    Ref<ButtonPriceReactive> _rerollButton;
    // Holds the cards now on screen, which go back to their pool on refresh and on dispose.
    PooledWidgets<DraftBoosterDraftWidget> _draftBoosterDraftWidgets;
};

} // namespace game
