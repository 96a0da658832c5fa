/*
 * Decides when a held button clicks next and which clicks get an effect or a sound. BeginHold
 * restarts the count, and then the owner asks TakeDueClick again and again, passing the time of
 * its own last click.
 */
#include "game/ui/buttons/HoldToRepeat.h"

#include "engine/tween/Tweens.h"

namespace game {

namespace {

constexpr float PulseScale = 0.95f;

bool TakeTurn(double& timeOfLastTurn, float minDelay) {
    if (Time::SinceStart() - timeOfLastTurn < minDelay) {
        return false;
    }
    timeOfLastTurn = Time::SinceStart();
    return true;
}

} // namespace

DESCRIBE(HoldToRepeat) {
    FIELDS(_secondClickDelay, _startClicksDelay, _finalClicksDelay, _clicksForFinalDelay, _clickFxMinDelay,
           _clickSoundMinDelay);
}

void HoldToRepeat::BeginHold() {
    _clicksCount = 0;
    _timeLastClickFx = 0;
    _timeLastClickSound = 0;
    _clickDelay = _startClicksDelay;
}

bool HoldToRepeat::TakeDueClick(double timeLastClick) {
    const bool isSecondClick = _clicksCount == 1;
    if (Time::SinceStart() < timeLastClick + (isSecondClick ? _secondClickDelay : _clickDelay)) {
        return false;
    }
    ++_clicksCount;
    // With the defaults the second click waits 0.5 s and the third 0.2 s. The third sets the next
    // delay to 0.2 - 0.15 * 3 / 25 = 0.182 s, and the 25th brings it down to 0.05 s.
    const float haste = isSecondClick ? 0 : static_cast<float>(_clicksCount) / static_cast<float>(_clicksForFinalDelay);
    _clickDelay = Lerp(_startClicksDelay, _finalClicksDelay, haste);
    return true;
}

bool HoldToRepeat::TakeFxTurn() {
    return TakeTurn(_timeLastClickFx, _clickFxMinDelay);
}

bool HoldToRepeat::TakeSoundTurn() {
    return TakeTurn(_timeLastClickSound, _clickSoundMinDelay);
}

void HoldToRepeat::Pulse(Node& node) const {
    StopPulse(node);
    Tweens::Scale(node, PulseScale, _clickDelay).SetEase(Ease::Flash, PulseLegs);
}

// A pulse that was only killed would leave the button a little smaller each time.
void HoldToRepeat::StopPulse(Node& node) {
    Tweens::Complete(node);
}

} // namespace game
