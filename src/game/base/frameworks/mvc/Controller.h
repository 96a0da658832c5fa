#pragma once

#include "game/base/frameworks/mvc/View.h"

namespace game {

/// Hands out views for models, and takes them back.
class IController : public virtual Object {
public:
    virtual Ref<IUpdatableView> ShowModel(const Ref<IModel>& model) = 0;

    /// False when the controller shows no such model, or does not hold the view.
    virtual bool FreeView(const Ref<IModel>& model) = 0;
    virtual bool FreeView(const Ref<IUpdatableView>& view) = 0;
};

/// A controller of one kind of view; a subclass says where the views come from.
template <class TModel, class TView>
class Controller : public Component, public IController, public IInitializable, public IDisposable {
public:
    using Criteria = std::function<bool(const Ref<TModel>&)>;

    virtual Ref<TView> Show(const Ref<TModel>& model) {
        const Ref<TView> view = ProvideView();
        view->UpdateView(model);
        return view;
    }
    Ref<IUpdatableView> ShowModel(const Ref<IModel>& model) override { return Show(model.As<TModel>()); }

    /// Also puts the view at the origin of a parent, unturned and unscaled.
    Ref<TView> Show(const Ref<TModel>& model, Node& parent) {
        const Ref<TView> view = Show(model);
        Node& node = view->GetNode();
        node.SetParent(parent);
        node.SetLocalPosition({0, 0, 0});
        node.SetRotation(NoRotation);
        node.SetLocalScale({1, 1, 1});
        return view;
    }

    virtual Ref<TView> Find(const Criteria& criteria) = 0;

protected:
    virtual Ref<TView> ProvideView() = 0;
    virtual void OnViewDestroyed(game::View<TModel>& view) { UnregisterView(static_cast<TView&>(view)); }
    virtual void RegisterView(TView& view) { view.Destroyed.Add({this, &Controller::OnViewDestroyed}); }
    virtual void UnregisterView(TView& view) { view.Destroyed.Remove({this, &Controller::OnViewDestroyed}); }
};

} // namespace game
