#pragma once

#include "game/ui/widgets/pools/WidgetList.h"

namespace game {

/// Widgets that come from several templates in turn. Only initialising starts again with the first.
class AlternatingSource : public WidgetSource {
public:
    static void Describe(Type<AlternatingSource>& type);

protected:
    void OpenStock(ElementFinder find) final;
    void CloseStock() final;
    void ReturnToStock(const Ref<Component>& widget) final;
    void PlaceLast(Component& widget) const final {}

    /// A free widget of the template whose turn it is. It stays at its place among its siblings.
    Ref<Component> TakeNext();

    List<Ref<Node>> _templates;

private:
    List<Ref<ElementPool>> _pools;
    int _currentPoolIndex = 0;
};

/// A list whose rows alternate between looks. An owner that needs them in a strict order on screen sets it itself.
template <class Widget, class Model>
class AlternateTemplateBatchedWidgetsPool : public WidgetList<Widget, Model, AlternatingSource> {
private:
    Ref<Component> TakeFromStock(const HeldModel<Model>& model) final { return this->TakeNext(); }
    /// The looks alternate by place.
    std::string ItemId(const HeldModel<Model>& model) const final { return {}; }
};

} // namespace game
