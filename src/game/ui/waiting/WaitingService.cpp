/*
 * Runs server requests as routines behind one shared popup. `While` starts `Run`, which has
 * `Cover` open the popup, lets `AwaitAnswer` ask and poll each frame, and calls the resulting
 * callback after the popup has closed. Copies of a `Waiting` share one state, which is how a
 * callback made by `Then` reaches the routine. `_coveredWaits` counts the users of the popup, and
 * the last one closes it.
 */
#include "game/ui/waiting/WaitingService.h"

#include "game/base/server/CallBase.h"
#include "game/base/server/Errand.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/popups/WaitingServerResponsePopup.h"

namespace game {
namespace {

/// With no call under way for this long, no answer is coming.
constexpr float LongestSilenceSeconds = 3;

} // namespace

/// An answer that comes after all may still bring what was paid for.
void Waiting::Answer(const Action<>& next) const {
    if (_state->isGivenUp) {
        next();
    } else if (!_state->answer) {
        // Stored, not called, because the popup is still open; `Run` calls it later. The first
        // answer wins, and a second one is dropped.
        _state->answer = next;
    }
}

BIND_UI_SERVICE(WaitingService, WaitingService);

DESCRIBE(WaitingService) {
    INJECT(_uiSystem, _webCalls);
}

void WaitingService::Call(Ref<CallBase> call, const Action<CallBase&>& onSuccess, const Action<CallBase&>& onFailure) {
    const auto send = [call, onSuccess, onFailure](const Waiting& waiting) {
        call->Call(waiting.Then<CallBase&>(onSuccess), waiting.Then<CallBase&>(onFailure));
    };
    // Silence is reported as a failure of the same call.
    While(Unowned(send), Unowned([call, onFailure] { onFailure(*call); }));
}

void WaitingService::While(const Action<const Waiting&>& ask, const Action<>& onNoAnswer) {
    StartRoutine(*this, Run(ask, onNoAnswer));
}

Routine WaitingService::Around(Routine work) {
    const Errand errand(eErrand::Answer);
    const Errand popup(eErrand::Popup);
    // Started on the service instead of being awaited directly: stopping the caller then does not
    // stop `Cover` halfway, with the count raised and the popup open.
    co_await StartRoutine(*this, Cover(std::move(work))).Join();
}

void WaitingService::CoverUntilRestart() {
    ++_coveredWaits; // No other wait that ends may close the popup.
    StartRoutine(*this, OpenPopup());
}

void WaitingService::CoverErrands() {
    StartRoutine(*this, Cover(AwaitErrands()));
}

Routine WaitingService::AwaitErrands() {
    co_await Until([] { return !Errand::IsExchangeUnderWay(); });
}

bool WaitingService::IsWaiting() {
    return Errand::IsUnderWay(eErrand::Answer);
}

// Takes its actions by value, since a coroutine outlives the references that `While` was given.
Routine WaitingService::Run(Action<const Waiting&> ask, Action<> onNoAnswer) {
    const Waiting waiting;
    // Both errands last until the routine ends, beyond the callback in its last line, so
    // `IsWaiting` is still true while that runs.
    const Errand errand(eErrand::Answer);
    const Errand popup(eErrand::Popup);
    co_await Cover(AwaitAnswer(ask, waiting));

    const std::optional<Action<>> answer = std::exchange(waiting._state->answer, std::nullopt);
    // Set before the callback runs. From here on `Waiting::Answer` calls a late answer at once, as
    // nothing polls the state any more.
    waiting._state->isGivenUp = !answer;
    answer.value_or(onNoAnswer)();
}

Routine WaitingService::AwaitAnswer(Action<const Waiting&> ask, Waiting waiting) {
    // A throw ends the wait at once, without sitting out the silence.
    if (!Guarded("Asking the server", [&] { ask(waiting); })) {
        co_return;
    }
    for (float silentSeconds = 0; !waiting._state->answer && silentSeconds < LongestSilenceSeconds;) {
        co_await NextFrame();
        // Any call under way resets the count: after 2 silent seconds and one busy frame, it takes
        // the full 3 seconds again to give up.
        silentSeconds = _webCalls->IsLazy() ? silentSeconds + Time::DeltaTime() : 0;
    }
}

Routine WaitingService::Cover(Routine work) {
    ++_coveredWaits;
    std::exception_ptr failure;
    try {
        co_await OpenPopup();
        co_await work;
    } catch (const std::exception&) {
        // Kept for later because a handler may not contain `co_await`, and the popup has to be
        // dismissed before the failure travels on.
        failure = std::current_exception();
    }
    // With two waits overlapping, the first to end takes the count from 2 to 1 and leaves the
    // popup to the other.
    if (--_coveredWaits == 0) {
        co_await _uiSystem->DismissMenu(_uiSystem->GetMenu<WaitingServerResponsePopup>());
    }
    if (failure) {
        std::rethrow_exception(failure);
    }
}

/// The stack takes one menu a frame, and none that is still leaving.
Routine WaitingService::OpenPopup() {
    const Menu& popup = _uiSystem->GetMenu<WaitingServerResponsePopup>();
    co_await Until([&] {
        // A popup that is leaving is out of the stack but still visible, so this holds back until
        // it has vanished. One that is already open is simply shared.
        if (!_uiSystem->IsInStack(popup) && !popup.IsVisible()) {
            _uiSystem->Popups->ShowWaitingServerResponsePopup();
        }
        return _uiSystem->IsInStack(popup) && popup.IsVisible();
    });
}

} // namespace game
