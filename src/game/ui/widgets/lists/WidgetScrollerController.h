#pragma once

#include "game/ui/widgets/lists/CellViewWidget.h"

namespace game {

/// Fills a recycling scroller with cells, and drives the widgets of those that are in view. A subclass says how many
/// items there are, which template each takes, and what it shows.
class WidgetScrollerController : public BaseWidget, public IScrollerDelegate {
public:
    static void Describe(Type<WidgetScrollerController>& type);

    /// Fills the cells in view again, and leaves the list where it is. For a list of the same items, whose models may
    /// be new ones.
    void Refresh();
    RecycledScroller& Scroller() const { return *_scroller; }

    /// By default its template's.
    float GetCellViewSize(RecycledScroller& scroller, int dataIndex) override;
    Ref<ScrollerCellView> GetCellView(RecycledScroller& scroller, int dataIndex, int cellIndex) final;

protected:
    virtual Ref<ScrollerCellView> TemplateOf(int dataIndex) const = 0;

    /// The cell's widget, if it has one, is initialised and subscribed.
    virtual void Fill(ScrollerCellView& cell, int dataIndex) = 0;

    void ReloadFromStart();
    void ReloadKeepingPosition();

    /// The widgets of that class in the cells in view, in their order.
    template <class Widget>
    List<Ref<Widget>> ActiveWidgets() const {
        return ActiveWidgets()
            .Select([](const auto& widget) { return widget.template As<Widget>(); })
            .Where([](const auto& widget) { return static_cast<bool>(widget); });
    }

    void InitializeInternal() override;
    void DisposeInternal() override;
    void TickInternal(float deltaTime) override;

private:
    List<Ref<BaseWidget>> ActiveWidgets() const;
    void OnCellWillRecycle(ScrollerCellView& cell);

    Inject<Container> _diContainer;
    Ref<RecycledScroller> _scroller;
};

} // namespace game
