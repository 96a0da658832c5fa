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
    /// Gives a widget that stays the place on screen that a new one would get.
    virtual void PlaceLast(Component& widget) const;
    virtual void ReportMissingModels() const;

    Inject<Container> _diContainer;
    Ref<Node> _container; ///< The pool's own node, unless content names another.
    int _initialSize = 3;
};

/// What all widget pools share: a widget for each model, driven together. Its owner initialises it once, and then calls
/// `ShowWidgets` whenever the models may have changed.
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
        Ref<Widget> widget = TakeKept(dependantElement);
        if (!widget) {
            widget = TakeFromStock(dependantElement).template As<Widget>();
            if (!widget) {
                return nullptr;
            }
            static_cast<BaseWidget&>(*widget).Initialize();
            widget->SubscribeToEvents();
        }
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

    /// Shows these models in place of the earlier ones. While the player has the list before them, a widget stays with
    /// its item, and a press or an animation under way survives.
    template <class Models = List<HeldModel<Model>>>
    void ShowWidgets(const Models& models) {
        ReleaseKept();
        if (this->IsSubscribedToEvents()) {
            _kept = std::exchange(_widgets, {});
            _keptCount = _kept.Count();
        }
        DespawnWidgets();
        SpawnWidgets(models);
        ReleaseKept();
        RefreshWidgets();
    }

    /// In the order in which they were spawned.
    const List<Ref<Widget>>& Widgets() const { return _widgets; }

protected:
    virtual Ref<Component> TakeFromStock(const HeldModel<Model>& model) = 0;

    /// Tells an item from the others, whatever its place. Items without an id go by their place, while their number
    /// stays.
    virtual std::string ItemId(const HeldModel<Model>& model) const {
        if constexpr (requires { std::string(model->Id()); }) {
            return model->Id();
        } else {
            return {};
        }
    }
    /// Whether a widget that showed one model has the look for another.
    virtual bool Fits(const Widget& widget, const HeldModel<Model>& model) const { return true; }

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
        ReleaseKept();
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
    Ref<Widget> TakeKept(const HeldModel<Model>& model) {
        const int index = _kept.FindIndex([&](const Ref<Widget>& widget) { return widget && IsOf(*widget, model); });
        if (index < 0) {
            return nullptr;
        }
        const Ref<Widget> widget = _kept[index];
        _kept.RemoveAt(index);
        this->PlaceLast(*widget);
        return widget;
    }

    bool IsOf(const Widget& widget, const HeldModel<Model>& model) const {
        if (!Fits(widget, model)) {
            return false;
        }
        const std::string id = ItemId(model);
        return id.empty() ? _models.Count() == _keptCount : id == ItemId(widget.Model());
    }

    void ReleaseKept() {
        for (const Ref<Widget>& widget : std::exchange(_kept, {})) {
            Release(widget);
        }
    }

    void Release(const Ref<Widget>& widget) {
        if (widget) {
            widget->Dispose();
            this->ReturnToStock(widget);
        }
    }

    List<Ref<Widget>> _kept; ///< Only while `ShowWidgets` runs.
    int _keptCount = 0;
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
