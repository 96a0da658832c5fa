#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class CanvasGroup;
}

namespace game {

class GalvoraUISystem;

/// A page that a menu swaps inside itself. It is subscribed while it is shown, and takes touches once it has faded in.
class SubMenu : public Component {
public:
    static void Describe(Type<SubMenu>& type);

    void Initialize();
    virtual void Dispose();
    void SubscribeToEvents();
    void UnSubscribeToEvents();
    bool IsSubscribedToEvents() const { return _isSubscribedToEvents; }

    Sequence ShowAnimated(float duration);
    Sequence HideAnimated(float duration);
    bool IsVisible() const { return GetNode().IsActiveSelf(); }

    virtual void Refresh() {}
    virtual void RefreshData() {}
    virtual void Tick(float deltaTime) {}

protected:
    /// These complete the running steps and answer an empty sequence, for a subclass to add its own to.
    virtual Sequence ShowInternal() { return RestartSequence(); }
    virtual Sequence HideInternal() { return RestartSequence(); }
    virtual void PreShow() {}
    virtual void PostHide() {}
    virtual void InitializeInternal() = 0;
    virtual void DisposeInternal() = 0;
    virtual void SubscribeToEventsInternal() = 0;
    virtual void UnSubscribeToEventsInternal() = 0;

    Inject<GalvoraUISystem> _uiSystem;
    Ref<CanvasGroup> _canvasGroup;
    Sequence _sequence;

private:
    Sequence RestartSequence();

    bool _isSubscribedToEvents = false;
};

} // namespace game
