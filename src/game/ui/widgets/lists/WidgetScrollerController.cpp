/*
 * Feeds a recycling scroller with cells that carry widgets, and runs those widgets' life cycle. As
 * the scroller's delegate it answers with a cell's size and the cell itself; GetCellView injects,
 * initializes and subscribes the widget, and OnCellWillRecycle disposes of it. Between the two,
 * TickInternal passes time on to the widgets in active cells.
 */
#include "game/ui/widgets/lists/WidgetScrollerController.h"

#include "engine/scene/Scene.h"
#include "engine/ui/RectTransform.h"
#include "game/ui/widgets/lists/RecycledScrollerHelper.h"

namespace game {
namespace {

// Null for a cell that carries no widget, which callers pass over.
Ref<BaseWidget> WidgetOf(ScrollerCellView& cell) {
    const Ref<BaseCellViewWidget> carrier = Ref<ScrollerCellView>(cell).As<BaseCellViewWidget>();
    return carrier ? carrier->GetBaseWidget() : nullptr;
}

} // namespace

DESCRIBE(WidgetScrollerController) {
    INJECT(_diContainer);
    FIELDS(_scroller);
}

void WidgetScrollerController::InitializeInternal() {
    _scroller->cellViewWillRecycle.Add({this, &WidgetScrollerController::OnCellWillRecycle});
}

void WidgetScrollerController::DisposeInternal() {
    _scroller->cellViewWillRecycle.Remove({this, &WidgetScrollerController::OnCellWillRecycle});
}

void WidgetScrollerController::TickInternal(float deltaTime) {
    for (const Ref<BaseWidget>& widget : ActiveWidgets()) {
        widget->Tick(deltaTime);
    }
}

void WidgetScrollerController::Refresh() {
    // A copy is walked, so the active cells may change during Fill without upsetting the loop.
    for (const Ref<ScrollerCellView>& cell : List(_scroller->ActiveCellViews())) {
        Fill(*cell, cell->DataIndex());
    }
}

void WidgetScrollerController::ReloadFromStart() {
    _scroller->SetDelegate(this);
    _scroller->ReloadData();
}

void WidgetScrollerController::ReloadKeepingPosition() {
    // The helper falls back to a plain reload when there is no delegate, so this one is set first.
    _scroller->SetDelegate(this);
    RecycledScrollerHelper::ReloadDataKeepingPosition(*_scroller);
}

float WidgetScrollerController::GetCellViewSize(RecycledScroller& scroller, int dataIndex) {
    // The template is measured, as no cell need exist yet for this index.
    const RectTransform& cell = TemplateOf(dataIndex)->GetRectTransform();
    return scroller.IsVertical() ? cell.Height() : cell.Width();
}

Ref<ScrollerCellView> WidgetScrollerController::GetCellView(RecycledScroller& scroller, int dataIndex, int cellIndex) {
    const Ref<ScrollerCellView> cell = scroller.GetCellView(TemplateOf(dataIndex));
    if (const Ref<BaseWidget> widget = WidgetOf(*cell)) {
        // Dependencies go in before Initialize, which may use them, and Fill comes last so that it
        // finds a widget already set up.
        InjectSubtree(*_diContainer, cell->GetNode());
        widget->Initialize();
        widget->SubscribeToEvents();
    }
    Fill(*cell, dataIndex);
    return cell;
}

List<Ref<BaseWidget>> WidgetScrollerController::ActiveWidgets() const {
    return _scroller->ActiveCellViews()
        .Select([](const auto& cell) { return WidgetOf(*cell); })
        .Where([](const auto& widget) { return static_cast<bool>(widget); });
}

void WidgetScrollerController::OnCellWillRecycle(ScrollerCellView& cell) {
    if (const Ref<BaseWidget> widget = WidgetOf(cell)) {
        widget->Dispose();
    }
}

} // namespace game
