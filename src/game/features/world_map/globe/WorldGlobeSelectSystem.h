/*
 * Declares the system that listens for taps on the globe. Initialize has to come first, since it
 * sets the layer mask as well as subscribing, and after that the two event methods can switch
 * listening off and on again.
 */
#pragma once

#include "engine/input/Gestures.h"
#include "game/Game.h"

namespace game {

class GalvoraGameStaticModelProvider;
class GalvoraUISystem;
class IWorldGlobeSystem;
class TutorialSystem;
class WorldGlobeEvolutionView;

/// Turns a tap on a node of the globe into that evolution's page of the map.
class IWorldGlobeSelectSystem : public virtual Object {
public:
    virtual void Dispose() = 0;
    virtual void Initialize() = 0;
    virtual void SubscribeToEvents() = 0;
    virtual void UnsubscribeToEvents() = 0;
};

class WorldGlobeSelectSystem : public IWorldGlobeSelectSystem {
public:
    static void Describe(Type<WorldGlobeSelectSystem>& type);

    // Takes the tap handler away, so the gestures do not call back into an object that is gone.
    void Dispose() override { UnsubscribeToEvents(); }
    void Initialize() override;
    void SubscribeToEvents() override;
    void UnsubscribeToEvents() override;

private:
    void OnSimpleTap(const Gesture& gesture);
    Ref<WorldGlobeEvolutionView> EvolutionAt(Vec2 screenPoint) const;

    Inject<GalvoraUISystem> _uiSystem;
    Inject<IWorldGlobeSystem> _globeSystem;
    Inject<GalvoraGameStaticModelProvider> _marketStaticModelProvider;
    Inject<TutorialSystem> _tutorialsSystem;
    // True while the tap handler is registered, which keeps SubscribeToEvents from adding it
    // twice.
    bool _listeningToEvents = false;
    LayerMask _layerMask;
};

} // namespace game
