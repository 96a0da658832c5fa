#pragma once

#include "game/base/frameworks/mvc/IModel.h"

namespace game {

/// Something that stands for a model.
class IModelRelated : public virtual Object {
public:
    virtual Ref<IModel> BaseModel() const = 0;
    virtual void SetBaseModel(const Ref<IModel>& model) = 0;
};

/// Something that a scene object carries.
class IObjectRelated : public virtual Object {
public:
    virtual Node& SceneObject() const = 0;
};

/// A view of any kind of model.
class IUpdatableView : public IObjectRelated, public IModelRelated {
public:
    virtual void UpdateView(const Ref<IModel>& model) = 0;
    virtual void Clean() = 0;
};

/// A scene component that shows one model. A model of another class arrives as none.
template <class TModel>
class View : public Component, public IUpdatableView {
public:
    using ViewEvent = Event<View&>;

    /// Activates the view, keeps the model and draws it.
    void UpdateView(const Ref<IModel>& model) override {
        GetNode().SetActive(true);
        SetBaseModel(model);
        Show(Model);
    }
    virtual void Show(const Ref<TModel>& model) = 0;

    /// Forgets the model; the view is neither hidden nor moved.
    void Clean() override { Model = nullptr; }

    Ref<IModel> BaseModel() const override { return Model; }
    void SetBaseModel(const Ref<IModel>& model) override { Model = model.As<TModel>(); }
    Node& SceneObject() const override { return GetNode(); }

    Ref<TModel> Model;
    ViewEvent Destroyed;

protected:
    void OnDestroy() override { Destroyed.Invoke(*this); }
};

} // namespace game
