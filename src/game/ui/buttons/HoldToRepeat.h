#pragma once

#include "game/Game.h"

namespace game {

/// The pace of a button that clicks while it is held: at once, again after a pause, and then ever faster.
class HoldToRepeat {
public:
    static void Describe(Type<HoldToRepeat>& type);

    /// Of the current hold.
    int ClicksCount() const { return _clicksCount; }
    float ClickDelay() const { return _clickDelay; }

protected:
    /// A flash of two legs goes there and back.
    static constexpr float PulseLegs = 2;

    void BeginHold();

    /// Counts the next click if it is due.
    bool TakeDueClick(double timeLastClick);

    /// The fastest clicks come too close together for each to have its effect and its sound.
    bool TakeFxTurn();
    bool TakeSoundTurn();

    /// Shrinks a node a little, and grows it back by the next click.
    void Pulse(Node& node) const;
    static void StopPulse(Node& node);

private:
    // In seconds.
    float _secondClickDelay = 0.5f;
    float _startClicksDelay = 0.2f;
    float _finalClicksDelay = 0.05f;
    float _clickFxMinDelay = 0.07f;
    float _clickSoundMinDelay = 0.07f;
    int _clicksForFinalDelay = 25;

    int _clicksCount = 0;
    float _clickDelay = 0;
    double _timeLastClickFx = 0;
    double _timeLastClickSound = 0;
};

} // namespace game
