#pragma once

#include "game/Game.h"

namespace engine {
class RectTransform;
}

namespace game {

class GalvoraUISystem;
class IControlSystem;
class PachinkoUISystem;
class PachinkoUseCases;

/// The points of the level.
class IPachinkoPointsWidgetModel : public virtual Object {
public:
    virtual int Points() const = 0;
};

class PachinkoPointsWidgetModel : public IPachinkoPointsWidgetModel {
public:
    static void Describe(Type<PachinkoPointsWidgetModel>& type);

    int Points() const override;

private:
    Inject<PachinkoUseCases> _pachinkoUseCases;
};

/// Serves the pachinko's buttons and counter.
class IPachinkoUIService : public virtual Object {
public:
    /// Pays for a ball and drops it from the middle of that rectangle.
    virtual void MoveBallAndDrop(const RectTransform& dropPoint) = 0;
    virtual Ref<IPachinkoPointsWidgetModel> CreatePachinkoPointsWidgetModel() const = 0;
};

class PachinkoUIService : public IPachinkoUIService {
public:
    static void Describe(Type<PachinkoUIService>& type);

    void MoveBallAndDrop(const RectTransform& dropPoint) override;
    Ref<IPachinkoPointsWidgetModel> CreatePachinkoPointsWidgetModel() const override;

private:
    void OnDropRefused();

    Inject<IControlSystem> _controlSystem;
    Inject<PachinkoUseCases> _pachinkoUseCases;
    Inject<GalvoraUISystem> _parkUISystem;
    Inject<Container> _container;
    Inject<PachinkoUISystem> _pachinkoUISystem;
};

} // namespace game
