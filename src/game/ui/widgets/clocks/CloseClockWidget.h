#pragma once

#include "game/Game.h"

namespace engine {
class Image;
}

namespace game {

class MarketButton;

/// Holds a popup's close button back for a few seconds, and shows a clock that fills in its place.
class CloseClockWidget : public Component {
public:
    static constexpr float DURATION = 5; ///< Seconds.

    static void Describe(Type<CloseClockWidget>& type);

    const Ref<MarketButton>& Button() const { return _closeButton; }
    void Initialize() { _started = false; }

    /// Like `Tick`, this does nothing while its node is inactive.
    void StartClock();
    void Tick(float deltaTime);
    void EndClock() { SetStarted(false); }

private:
    void SetStarted(bool started);

    Ref<MarketButton> _closeButton;
    Ref<Image> _progress;
    Ref<Node> _progressContent;
    float _elapsedTime = 0;
    bool _started = false;
};

} // namespace game
