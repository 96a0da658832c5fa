#pragma once

#include "game/features/boosters/ui/GalvoraBoosterWidgets.h"
#include "game/features/inventory/ui/InventoryItemWidgets.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace game {

class BoostersSystem;
class DraftBoosterSystem;
class GalvoraButton;
class GalvoraGameStaticModelProvider;
class GalvoraUISystem;
class IShopUIService;
class ItemInventoryWidget;
class MarketGameStaticModel;
class NoAdsItemsService;
class SceneObjectPool;
class TimeWarpService;

class IInventoryGridWidgetEventsListener : public virtual Object {
public:
    /// An income booster has been used. The host has the grid rebuilt.
    virtual void OnBoosterUse() = 0;
};

/// The grid of the items that the player holds, each used by a tap.
class IInventorySubmenu : public BaseWidget {
public:
    virtual void SetListener(IInventoryGridWidgetEventsListener& listener) = 0;

    void Refresh() { RefreshWidgetsVisuals(); }
    /// Lists the items anew.
    virtual void RefreshWidgetsVisuals() = 0;
    virtual bool HaveWidgets() const = 0;
    /// The player has seen what is new.
    virtual void ResetRecentlyAdquiredState() = 0;
};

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
    bool HaveWidgets() const override { return !_widgets.IsEmpty(); }
    void ResetRecentlyAdquiredState() override;

    void ConsumeNoAdsItem(const std::string& noAdsItemId) override;
    void ConsumeTimeWarpItem(const std::string& timeWarpItemId, double moneyGenerated) override;
    void ConsumeBoosterItem(const std::string& draftBoosterItemId) override;
    void ConsumeGalvoraBoosterItem(const std::string& boosterItemId) override;
    void OnNoAdsItemUse() override { Refresh(); }
    void OnTimeWarpUse() override { Refresh(); }
    void OnBoosterUse() override { _listener->OnBoosterUse(); }
    void OnGalvoraBoosterUse() override { Refresh(); }

protected:
    void DisposeInternal() override { DisposeWidgets(); }

    Inject<GalvoraUISystem> _uiSystem;

private:
    void CreateWidgets();
    void DisposeWidgets() { _widgets.ReturnAll(); }
    void AddNoAdsItems();
    void AddTimeWarps();
    void AddDraftBoosters();
    void AddParkBoosters();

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
    Weak<IInventoryGridWidgetEventsListener> _listener;
    PooledWidgets<ItemInventoryWidget> _widgets;
};

/// Opens the shop on top, at the boosters or at the golden gates.
class InventorySubmenu_Control : public InventorySubmenu {
public:
    static void Describe(Type<InventorySubmenu_Control>& type);

    void OnShopButtonClicked();
    void OnGoldenGatesButtonClicked();
};

/// Leaves for the shop's boosters, once the shop has some.
class InventorySubmenu_Rework : public InventorySubmenu {
public:
    static void Describe(Type<InventorySubmenu_Rework>& type);

    void RefreshWidgetsVisuals() override;

protected:
    void SubscribeToEventsInternal() override;

private:
    void OnShopButtonClicked();

    Inject<IShopUIService> _shopUIService;
    Ref<GalvoraButton> _shopButton;
};

} // namespace game
