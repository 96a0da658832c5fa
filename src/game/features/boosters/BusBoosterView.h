#pragma once

#include "engine/tween/Tween.h"
#include "game/base/kernel/feedback/AnimationReporters.h"

namespace game {

class CarTraffic;
class MarketSystem;
class SceneObjectPool;
class UnitWalkSystem;

/// A bus. The animator beside it drives it in while "isVisible" is set and out when it is not, and reports both ends.
/// Like a car it sets off when its way is clear.
class BusBoosterView : public Component, public IAnimationFinishListener {
public:
    static void Describe(Type<BusBoosterView>& type);

    void EnterParking(const Action<>& onFinished) { Drive(true, onFinished); }
    void ExitParking(const Action<>& onFinished) { Drive(false, onFinished); }

    void OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;

protected:
    void OnDisable() override;

private:
    void Drive(bool isVisible, const Action<>& onFinished);

    Inject<CarTraffic> _traffic;
    Inject<UnitWalkSystem> _unitWalkSystem;

    Tween _departure;
    Action<> _onFinished;
};

/// Lends buses, standing at the bus stop.
class IBusBoosterViewFactory : public virtual Object {
public:
    /// Empty when there is no such bus.
    virtual Ref<BusBoosterView> Create(const std::string& busId) = 0;
    virtual void Dispose(BusBoosterView& view) = 0;
};

class BusBoosterViewFactory : public IBusBoosterViewFactory {
public:
    static constexpr const char* VIEW_NAME_TEMPLATE = "{0}BusBoosterView";

    static void Describe(Type<BusBoosterViewFactory>& type);

    Ref<BusBoosterView> Create(const std::string& busId) override;
    void Dispose(BusBoosterView& view) override;

private:
    Inject<SceneObjectPool> _gameplayPool;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
