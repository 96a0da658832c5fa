#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class CanvasGroup;
class Label;
class Slider;
} // namespace engine
namespace game {

class IMessageBus;
class MarketSystem;

/// A page of the office. Every page shows the park's rating, and hears the server's seconds while it is subscribed.
class OfficeManagerTab : public Component {
public:
    static void Describe(Type<OfficeManagerTab>& type);

    /// Leaves it subscribed.
    void Initialize();
    virtual void Dispose();
    void Tick(float deltaTime) { TickInternal(deltaTime); }
    void SubscribeToEvents();
    void UnSubscribeToEvents();

    /// These fade it; activating its node is up to its owner.
    virtual Sequence ShowAnimated(float duration) = 0;
    virtual Sequence HideAnimated(float duration) = 0;

    Event<> OnOperationPerformed;

protected:
    virtual void InitializeInternal() {}
    virtual void DisposeInternal() {}
    virtual void SubscribeToEventsInternal() {}
    virtual void UnSubscribeToEventsInternal() {}
    virtual void TickInternal(float deltaTime) {}
    virtual void OnSecondElapsed() {}

    Sequence NewTabSequence() const;
    void RefreshRating() const;

    Inject<MarketSystem> _marketSystem;
    Ref<CanvasGroup> _canvasGroup;

private:
    Inject<IMessageBus> _messageBus;
    Ref<Label> _ratingLabel;
    Ref<Slider> _ratingSlider;
    bool _isSubscribedToEvents = false;
};

} // namespace game
