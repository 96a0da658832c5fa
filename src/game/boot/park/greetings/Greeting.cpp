/*
 * Takes one greeting from its turn to its end: wait for a bare park, check that it is welcome,
 * show it, wait for it to close, continue. One that is unwelcome or has nothing to show continues
 * at once.
 */
#include "game/boot/park/greetings/Greeting.h"

#include "game/boot/park/GameplaySystem.h"

namespace game {

namespace {

/// In which a prize flies to its counter, or the next window of the same greeting opens.
constexpr float BreathSeconds = 1.5f;

} // namespace

ENUM_NAMES(eGreeting, Owed, News, Offer);

DESCRIBE(Greeting) {
    INJECT(_uiSystem, _tutorialSystem, _marketSystem, _rotatingEvents, _unaskedOffers, _gameplaySystem);
    FIELDS(kind);
}

Routine Greeting::Greet() {
    // An offer does not wait here: an open menu makes it unwelcome, so it is skipped.
    if (kind != eGreeting::Offer) {
        co_await Until([this] { return !IsAnythingOpen(); });
    }
    const bool isWelcome = IsWelcome();
    if (isWelcome && kind == eGreeting::Offer && _unaskedOffers->IsAnythingNew()) {
        // The turn ends now; the later `TryShow` runs outside this routine, without `OnClosed`.
        _unaskedOffers->Postpone({this, [this] { TryShow(); }});
    } else if (isWelcome && TryShow()) {
        co_await NextFrame();
        co_await Until([this] { return !IsAnythingOpen(); });
        OnClosed();
        co_await Seconds(BreathSeconds);
        // Another window may have opened during the breath.
        co_await Until([this] { return !IsAnythingOpen(); });
    }
    Continue();
}

bool Greeting::IsWelcome() const {
    if (kind == eGreeting::Owed) {
        return true;
    }
    const bool isTooMuch = HasTravelled() || IsAnythingOpen() || !_unaskedOffers->MayCome();
    return !_tutorialSystem->ShouldStartAnyEntryTutorial() && !(kind == eGreeting::Offer && isTooMuch);
}

bool Greeting::IsAnythingOpen() const {
    return _uiSystem->HasMenuVisible() || WaitingService::IsWaiting() || _gameplaySystem->IsTravelling() ||
           _gameplaySystem->IsEvolutionAnimationActive();
}

} // namespace game
