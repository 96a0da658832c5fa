#pragma once

// What the graph of the build animation can do.

#include "engine/graphs/GraphValue.h"
#include "engine/graphs/StateAction.h"
#include "game/Game.h"

namespace game {

class BuildAnimationController;
class CameraMovementController;
class GalvoraUISystem;
class MarketSystem;
class TutorialSystem;

/// Puts one object where another stands.
class TeleportObject : public StateAction {
public:
    static void Describe(Type<TeleportObject>& type);

protected:
    void OnEnter() override;

private:
    GraphNode target; ///< By default the graph's own node.
    GraphNode destination;
};

/// Starts the camera gliding to an object, unless it is taken.
class GlideCameraTo : public StateAction {
public:
    static void Describe(Type<GlideCameraTo>& type);

protected:
    void OnEnter() override;

private:
    bool IsCameraTaken() const;

    GraphNode destination;
    GraphFloat duration;

    Inject<CameraMovementController> _camera;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<MarketSystem> _marketSystem;
};

/// An action that works through the controller.
class BuildAnimationAction : public StateAction {
public:
    Weak<BuildAnimationController> Controller;
};

/// Slides the banner, and may wait until it has arrived.
class SlideBuildInfoWidget : public BuildAnimationAction {
public:
    static void Describe(Type<SlideBuildInfoWidget>& type);

protected:
    virtual void Slide(float seconds, const Action<>& onArrived) = 0;

private:
    void OnEnter() final;

    GraphFloat duration;
    GraphBool waitForAnimation;
};

class ShowBuildInfoWidget : public SlideBuildInfoWidget {
    void Slide(float seconds, const Action<>& onArrived) override;
};

class HideBuildInfoWidget : public SlideBuildInfoWidget {
    void Slide(float seconds, const Action<>& onArrived) override;
};

/// The graph must end with this, or the park goes on holding its popups back.
class FinishBuildAnimation : public BuildAnimationAction {
    void OnEnter() override;
};

} // namespace game
