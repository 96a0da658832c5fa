/*
 * Fills a horizontal strip with island tiles, marks one as selected and scrolls to it. Select
 * remembers the id, updates the tiles and then scrolls. New data replaces the tiles and selects
 * the remembered id again, but doesn't scroll.
 */
#include "game/features/world_map/ui/islands/WorldMapIslandsWidget.h"

#include "engine/tween/Ease.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/layout/Layout.h"
#include "game/features/world_map/ui/islands/WorldMapIslandWidget.h"
#include "game/features/world_map/ui/islands/WorldMapIslandWidgetUIModel.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

namespace {

constexpr float ScrollSeconds = 0.2f;

} // namespace

REGISTER(WorldMapIslandWidgetPool);

void WorldMapIslandWidgetPool::Select(const std::string& islandId, bool instantly) {
    // All tiles are told, which also clears the one selected before; an unknown id leaves none
    // selected.
    for (const Ref<WorldMapIslandWidget>& tile : Widgets()) {
        tile->Model()->IslandId() == islandId ? tile->SetAsSelected(instantly) : tile->SetAsUnselected(instantly);
    }
}

DESCRIBE(WorldMapIslandsWidget) {
    PARTS(_islandWidgetPool);
    FIELDS(_scrollView);
}

void WorldMapIslandsWidget::SetListeners(const Ref<IWorldMapIslandsWidgetEventsListener>& listener,
                                         const Ref<IWorldMapIslandWidgetEventsListener>& islandWidgetListener) {
    SetListener(listener);
    _islandWidgetPool->SetListener(islandWidgetListener);
}

void WorldMapIslandsWidget::Select(const std::string& islandId, bool instantly) {
    _selectedIslandId = islandId;
    _islandWidgetPool->Select(islandId, instantly);
    FocusOnIsland(islandId);
}

void WorldMapIslandsWidget::SetDataInternal(const Ref<IWorldMapIslandsWidgetUIModel>& model) {
    _islandWidgetPool->DespawnWidgets();
    _islandWidgetPool->SpawnWidgets(model->IslandModels());
    // The new tiles haven't been told of the selection, so it is put back, without animation.
    _islandWidgetPool->Select(_selectedIslandId, true);
}

void WorldMapIslandsWidget::FocusOnIsland(const std::string& islandId) {
    RectTransform& content = *_scrollView->Content();
    // Tiles may have just been spawned, and the positions read below are right only once the
    // layout is up to date.
    Layout::RebuildNow(content.GetNode());
    const auto& tiles = _islandWidgetPool->Widgets();
    const int index = tiles.FindIndex([&](const auto& tile) { return tile->Model()->IslandId() == islandId; });
    if (index < 0) {
        return;
    }
    // The end tiles go to the scroll limits, 0 for the first and 1 for the last, as centring them
    // could pull the content past its edge. A lone tile counts as the first.
    if (index == 0 || index == tiles.Count() - 1) {
        const auto scroll = [this](float position) { _scrollView->SetHorizontalNormalizedPosition(position); };
        Tweens::Between(*this, _scrollView->HorizontalNormalizedPosition(), index == 0 ? 0 : 1, ScrollSeconds, scroll);
        return;
    }
    const RectTransform& tile = *tiles[index]->GetComponent<RectTransform>();
    const float offCentre = UIRectUtils::GetElementPosInViewport(tile, _scrollView->Viewport(), 0.5f, 0.5f).x;
    // Leftover momentum would fight the tween.
    _scrollView->StopMovement();
    // The content moves against the offset: at -300, with the tile 120 right of centre, it goes to
    // -420.
    Tweens::AnchoredMoveX(content, content.AnchoredPosition().x - offCentre, ScrollSeconds).SetEase(Ease::OutSine);
}

} // namespace game
