/*
 * Declares the base of the inventory menus, which is both the grid and the listener of its own
 * cards. The cards are handed this object when they are filled, call its Consume methods when
 * tapped, and the services call its On...Use methods afterwards. The widgets list holds the cards
 * on show and decides whether the menu counts as empty. The host must call SetListener before a
 * draft booster is used.
 */
#pragma once

#include "game/features/boosters/ui/GalvoraBoosterInventoryWidget.h"
#include "game/features/inventory/ui/DraftBoosterInventoryWidget.h"
#include "game/features/inventory/ui/IInventorySubmenu.h"
#include "game/features/inventory/ui/NoAdsItemInventoryWidget.h"
#include "game/features/inventory/ui/TimeWarpInventoryWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace game {

class BoostersSystem;
class DraftBoosterSystem;
class GalvoraGameStaticModelProvider;
class GalvoraUISystem;
class ItemInventoryWidget;
class MarketGameStaticModel;
class NoAdsItemsService;
class SceneObjectPool;
class TimeWarpService;

/// All that the inventory's two forms share. They differ in their ways to the shop.
class InventorySubmenu : public IInventorySubmenu,
                         public INoAdsItemInventoryWidgetEventsListener,
                         public ITimeWarpInventoryWidgetEventsListener,
                         public IDraftBoosterInventoryWidgetEventsListener,
                         public IGalvoraBoosterInventoryWidgetEventsListener {
public:
    static void Describe(Type<InventorySubmenu>& type);

    void SetListener(IInventoryGridWidgetEventsListener& listener) override { _listener = listener; }
    void RefreshWidgetsVisuals() override;
    // Tells of the cards made by the last refresh, not of what the player holds at this moment.
    bool HaveWidgets() const override { return !_widgets.IsEmpty(); }
    void ResetRecentlyAdquiredState() override;

    void ConsumeNoAdsItem(const std::string& noAdsItemId) override;
    void ConsumeTimeWarpItem(const std::string& timeWarpItemId, double moneyGenerated) override;
    void ConsumeBoosterItem(const std::string& draftBoosterItemId) override;
    void ConsumeGalvoraBoosterItem(const std::string& boosterItemId) override;
    void OnNoAdsItemUse() override { Refresh(); }
    void OnTimeWarpUse() override { Refresh(); }
    // Unlike the other three uses, this one is passed to the host, which answers by having the
    // grid rebuilt.
    void OnBoosterUse() override { _listener->OnBoosterUse(); }
    void OnGalvoraBoosterUse() override { Refresh(); }

protected:
    // Gives the cards back to the pool when the menu goes away.
    void DisposeInternal() override { DisposeWidgets(); }

    // Protected because the derived menus use it to open the shop.
    Inject<GalvoraUISystem> _uiSystem;

private:
    void CreateWidgets();
    void DisposeWidgets() { _widgets.ReturnAll(); }
    void AddNoAdsItems();
    void AddTimeWarps();
    void AddDraftBoosters();
    void AddParkBoosters();

    // Takes a card of the given kind from the pool and puts it under the grid's parent. Tile must
    // be the class of the widget that the kind names. The card has no data yet, so the caller goes
    // on with SetData at once.
    template <class Tile>
    Tile& AddTile(const std::string& kind) {
        return _widgets.Take<Tile>(*_gameplayPool, kind, *_inventoryWidgetsParent);
    }

    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<GalvoraGameStaticModelProvider> _galvoraGameStaticModelProvider;
    Inject<SceneObjectPool> _gameplayPool;
    Inject<TimeWarpService> _timeWarpService;
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Inject<BoostersSystem> _boosterSystem;
    Ref<Node> _inventoryWidgetsParent;
    Ref<Node> _noItemsTab;
    // The host, held weakly so that the menu does not keep it alive.
    Weak<IInventoryGridWidgetEventsListener> _listener;
    PooledWidgets<ItemInventoryWidget> _widgets;
};

} // namespace game
