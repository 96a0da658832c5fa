#pragma once

#include "game/ui/widgets/pools/WidgetList.h"

namespace game {

/// Widgets that are copies of the template of their type. Of two templates of one type the later counts.
class MultiTypeSource : public WidgetSource {
public:
    static void Describe(Type<MultiTypeSource>& type);

protected:
    void OpenStock(ElementFinder find) final;
    void CloseStock() final;
    void ReturnToStock(const Ref<Component>& widget) final;
    void ReportMissingModels() const final;

    /// A free widget of that type, moved behind its siblings; none when the type has no template.
    Ref<Component> TakeLast(const std::string& sceneObjectType);

    List<Ref<Node>> _templates;

private:
    Ref<MultiTypeElementPool> _pool;
};

/// A list in which each model is shown by the template of its type. The widgets are `IMultiTypePoolElement`s.
template <class Widget, class Model = int, class Listener = void>
class WidgetMultiTypePool : public ListenedPool<WidgetMultiTypePool<Widget, Model>, Widget, Listener> {};

template <class Widget, class Model>
class WidgetMultiTypePool<Widget, Model, void> : public WidgetList<Widget, Model, MultiTypeSource> {
public:
    /// A widget whose model has changed its type is replaced, at the same place on screen.
    void RefreshWidgets() final {
        for (Ref<Widget> widget : List(this->_widgets)) {
            if (widget->SceneObjectType() != GetSceneObjectType(widget->Model())) {
                widget = Replace(*widget);
            }
            if (widget) {
                widget->Refresh();
            }
        }
    }

protected:
    virtual std::string GetSceneObjectType(const HeldModel<Model>& dependantElement) const = 0;

private:
    bool Fits(const Widget& widget, const HeldModel<Model>& model) const final {
        return widget.SceneObjectType() == GetSceneObjectType(model);
    }

    Ref<Component> TakeFromStock(const HeldModel<Model>& model) final {
        return this->TakeLast(GetSceneObjectType(model));
    }

    Ref<Widget> Replace(Widget& widget) {
        const HeldModel<Model> model = widget.Model();
        this->DespawnWidget(widget);
        const Ref<Widget> replacement = this->SpawnWidget(model);
        if (replacement) {
            // Asked only now: the replacement may have been parked before the old widget.
            replacement->GetNode().SetSiblingIndex(widget.GetNode().SiblingIndex());
        }
        return replacement;
    }
};

} // namespace game
