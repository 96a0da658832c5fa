/*
 * Declares the strip of island tiles and the pool that supplies them. The strip keeps the selected
 * id and the pool spreads it over the tiles, while taps go straight from the tiles to their own
 * listener.
 */
#pragma once

#include "game/features/world_map/ui/islands/WorldMapIslandWidget.h"
#include "game/features/world_map/ui/islands/WorldMapIslandWidgetUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

class WorldMapIslandWidgetPool
    : public WidgetPool<WorldMapIslandWidget, IWorldMapIslandWidgetUIModel, IWorldMapIslandWidgetEventsListener> {
public:
    void Select(const std::string& islandId, bool instantly);
};

// Empty, as the strip raises no events of its own.
class IWorldMapIslandsWidgetEventsListener : public virtual Object {};

/// The map's strip of islands.
class WorldMapIslandsWidget : public BaseWidgetOf<IWorldMapIslandsWidgetUIModel, IWorldMapIslandsWidgetEventsListener> {
public:
    static void Describe(Type<WorldMapIslandsWidget>& type);

    // The first listener is the strip's; the second is passed on to the pool for the tiles.
    void SetListeners(const Ref<IWorldMapIslandsWidgetEventsListener>& listener,
                      const Ref<IWorldMapIslandWidgetEventsListener>& islandWidgetListener);

    /// Also scrolls to the island. The selection outlasts a new model.
    void Select(const std::string& islandId, bool instantly);

protected:
    void SetDataInternal(const Ref<IWorldMapIslandsWidgetUIModel>& model) override;
    void RefreshInternal() override { _islandWidgetPool->RefreshWidgets(); }

private:
    void FocusOnIsland(const std::string& islandId);

    Ref<WorldMapIslandWidgetPool> _islandWidgetPool;
    Ref<ScrollRect> _scrollView;
    // Written by Select and read back when new data replaces the tiles.
    std::string _selectedIslandId;
};

} // namespace game
