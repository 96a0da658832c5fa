#pragma once

#include "game/ui/widgets/pools/WidgetList.h"

namespace game {

/// Widgets that are all copies of one template.
class SingleTemplateSource : public WidgetSource {
public:
    static void Describe(Type<SingleTemplateSource>& type);

protected:
    void OpenStock(ElementFinder find) final;
    void CloseStock() final;
    void ReturnToStock(const Ref<Component>& widget) final;

    /// A free widget, moved behind its siblings.
    Ref<Component> TakeLast();

    Ref<Node> _template;

private:
    Ref<ElementPool> _pool;
};

/// A list of widgets of one look, in the order of their models:
/// `class KartCardsPool : public WidgetPool<KartCard, IKartUIModel> {};`, with a `REGISTER` in the source file.
template <class Widget, class Model = int, class Listener = void>
class WidgetPool : public ListenedPool<WidgetPool<Widget, Model>, Widget, Listener> {};

template <class Widget, class Model>
class WidgetPool<Widget, Model, void> : public WidgetList<Widget, Model, SingleTemplateSource> {
private:
    Ref<Component> TakeFromStock(const HeldModel<Model>& model) final { return this->TakeLast(); }
};

} // namespace game
