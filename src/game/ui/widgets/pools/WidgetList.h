#pragma once

#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/ElementPool.h"

namespace game {

/// What a pool needs of its widgets, which every `BaseWidgetOf<Model>` has.
template <class Widget, class Model>
concept IPooledWidget = std::is_base_of_v<BaseWidget, Widget> && requires(Widget& widget, HeldModel<Model> model) {
    widget.SetData(model);
    widget.Refresh();
};

/// Where the widgets of a list come from and go back to. Each kind of pool has its own.
class WidgetSource : public BaseWidget {
public:
    static void Describe(Type<WidgetSource>& type);

protected:
    virtual void OpenStock(ElementFinder find) = 0;
    virtual void CloseStock() = 0;
    virtual void ReturnToStock(const Ref<Component>& widget) = 0;
    virtual void ReportMissingModels() const;

    Inject<Container> _diContainer;
    Ref<Node> _container; ///< The pool's own node, unless content names another.
    int _initialSize = 3;
};

/// What all widget pools share: a widget for each model, driven together. Its owner initialises it once, and then
/// repeats `DespawnWidgets`, `SpawnWidgets` and `RefreshWidgets`, or `ShowWidgets`, which is the three in one.
template <class Widget, class Model, class Source>
class WidgetList : public Source {
public:
    /// Adds to those that are spawned already, and does not redraw.
    template <class Item = HeldModel<Model>>
    void SpawnWidgets(const List<Item>& models) {
        List<HeldModel<Model>> held;
        held.AddRange(models);
        _models = held;
        for (const HeldModel<Model>& model : held) {
            SpawnWidget(model);
        }
        SpawnWidgetsInternal();
    }

    template <class Item>
    void SpawnWidgets(const std::optional<List<Item>>& models) {
        if (models) {
            SpawnWidgets(*models);
        } else {
            _models.Clear();
            this->ReportMissingModels();
        }
    }

    /// For widgets whose model is just their index.
    void SpawnWidgets(int widgetsAmount)
        requires std::is_same_v<Model, int>
    {
        List<int> indices;
        for (int index = 0; index < widgetsAmount; ++index) {
            indices.Add(index);
        }
        SpawnWidgets(indices);
    }

    /// Nothing when no template fits the model.
    Ref<Widget> SpawnWidget(const HeldModel<Model>& dependantElement) {
        static_assert(IPooledWidget<Widget, Model>);
        const Ref<Widget> widget = TakeFromStock(dependantElement).template As<Widget>();
        if (!widget) {
            return nullptr;
        }
        static_cast<BaseWidget&>(*widget).Initialize();
        widget->SubscribeToEvents();
        SpawnWidgetInternalBeforeSetData(*widget, dependantElement);
        widget->SetData(dependantElement);
        _widgets.Add(widget);
        SpawnWidgetInternal(*widget);
        return widget;
    }

    void DespawnWidgets() {
        for (const Ref<Widget>& widget : _widgets) {
            Release(widget);
        }
        _widgets.Clear();
        DespawnWidgetsInternal();
    }

    void DespawnWidget(Ref<Widget> widget) {
        Release(widget);
        _widgets.Remove(widget);
        DespawnWidgetInternal();
    }

    virtual void RefreshWidgets() {
        for (const Ref<Widget>& widget : List(_widgets)) {
            widget->Refresh();
        }
    }

    /// Shows these models in place of the earlier ones.
    template <class Models = List<HeldModel<Model>>>
    void ShowWidgets(const Models& models) {
        DespawnWidgets();
        SpawnWidgets(models);
        RefreshWidgets();
    }

    /// In the order in which they were spawned.
    const List<Ref<Widget>>& Widgets() const { return _widgets; }

protected:
    virtual Ref<Component> TakeFromStock(const HeldModel<Model>& model) = 0;

    virtual void SpawnWidgetsInternal() {}
    virtual void DespawnWidgetsInternal() {}
    virtual void SpawnWidgetInternalBeforeSetData(Widget& spawnedWidget, const HeldModel<Model>& dependantElement) {}
    virtual void SpawnWidgetInternal(Widget& spawnedWidget) {}
    virtual void DespawnWidgetInternal() {}

    void InitializeInternal() override {
        if (!this->_container) {
            this->_container = this->GetNode();
        }
        _widgets.Clear();
        this->OpenStock(&FindElement<Widget>);
    }

    void DisposeInternal() override {
        DespawnWidgets();
        this->CloseStock();
    }

    void TickInternal(float deltaTime) override {
        for (int index = 0; index < _widgets.Count(); ++index) {
            _widgets[index]->Tick(deltaTime);
        }
    }

    List<Ref<Widget>> _widgets;
    List<HeldModel<Model>> _models;

private:
    void Release(const Ref<Widget>& widget) {
        if (widget) {
            widget->Dispose();
            this->ReturnToStock(widget);
        }
    }
};

/// A pool that hands a listener to each widget that it spawns, after its model.
template <class Pool, class Widget, class Listener>
class ListenedPool : public Pool {
public:
    /// Widgets that are spawned already keep the listener that they were given.
    void SetListener(const Ref<Listener>& listener) { _listener = listener; }

protected:
    void SpawnWidgetInternal(Widget& spawnedWidget) override { spawnedWidget.SetListener(_listener); }

    Weak<Listener> _listener;
};

} // namespace game
