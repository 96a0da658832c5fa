/*
 * Once a second the calendar looks at the open park and takes at most one step: it swaps in a next
 * event that is already there and saves, or it repeats the login call when the day has changed or
 * the event is over. The answer moves `_day` forward, which ends the asking on account of the day.
 * A next event that is there by then is taken up by a later tick.
 */
#include "game/boot/park/ServerCalendar.h"

#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/CallBase.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/park/ParkActivity.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/park/market/MarketSystem.h"

namespace game {
namespace {

constexpr int SecondsBetweenTries = 60;

/// Fetches what a login would bring by now, without making a new session.
class CallRefreshCalendar : public CallBase {
public:
    CallRefreshCalendar() : CallBase("User/Login", Session::None, FillsPlayerAndDynamicData) {}

    void OnInject() override {
        AddParameter("id_user", _container->Resolve<UserModel>()->id_user);
        AddParameter("refresh_calendar", true);
    }
};

} // namespace

DESCRIBE(ServerCalendar) {
    INJECT(_callFactory, _messageBus, _marketSystem, _parkActivity, _rotatingEvents, _rotatingEventsUI, _saveSystem,
           _serverTime);
}

void ServerCalendar::OnInject() {
    _day = DateTime::FromUnixSeconds(_serverTime->ServerReferenceTime()).Date(); // Midnight may pass while it loads.
    _messageBus->Subscribe<ServerTimeController::SecondElapsedEvent>({this, [this] { OnSecondElapsed(); }});
}

void ServerCalendar::OnSecondElapsed() {
    // The server forgets what was claimed of an event when it names the next one, so the end comes first.
    if (_parkActivity->IsBusy() || _rotatingEventsUI->FinishingRotatingEvent() ||
        _rotatingEvents->HasAnyUnclaimedEvent()) {
        return;
    }
    // On the event island the swap waits, because it removes an island from the model. Asking goes
    // on meanwhile.
    if (_rotatingEvents->HasNextEvent() && !_marketSystem->IsCurrentIslandEventIsland()) {
        if (_parkActivity->IsIdle()) { // A menu may be showing the one that has ended.
            TakeUpNextEvent();
        }
    } else if (IsOutOfDate() && _serverTime->GetServerTimestamp() >= _nextTryTimestamp) {
        Ask();
    }
}

bool ServerCalendar::IsOutOfDate() const {
    return _serverTime->GetServerTime().Date() != _day || _rotatingEvents->IsOver();
}

void ServerCalendar::Ask() {
    // Set before the call goes out, so that without an answer the next try still waits: asked at
    // 1000, again at 1060 at the earliest.
    _nextTryTimestamp = _serverTime->GetServerTimestamp() + SecondsBetweenTries;
    // The day is the one of the asking. A call sent just before midnight and answered after it
    // records the old day, so the new one is still asked for.
    const auto onAnswered = [this, day = _serverTime->GetServerTime().Date()] { _day = day; };
    _callFactory->Create<CallRefreshCalendar>()->Call({this, onAnswered});
}

void ServerCalendar::TakeUpNextEvent() {
    // Read before the service moves on, while the controller is still that of the ended event.
    if (const Ref<RotatingEventBaseController> ended = _rotatingEvents->eventController()) {
        _marketSystem->Model()->islands.Remove(ended->model->staticModel->islandID);
    }
    _rotatingEvents->TakeUpNextEvent();
    _saveSystem->Save();
}

void ServerCalendarInstaller::InstallBindings(Container& container) {
    BindCalls<CallRefreshCalendar>(container);
    container.Bind<ServerCalendar>().Eager();
}

} // namespace game
