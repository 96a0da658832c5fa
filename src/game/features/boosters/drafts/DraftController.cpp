/*
 * Keeps a draft as an ordered map from id to amount, and deals it anew once its period on the
 * server's clock has run out. Initialize has to come first: it hands over the configuration,
 * without which a deal comes out empty and nothing is subscribed. From then on the bus's second
 * event drives OnSecondElapsed, which rerolls through hooks that subclasses can override and then
 * tells the listener.
 */
#include "game/features/boosters/drafts/DraftController.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/boosters/drafts/GalvoraDraftConfigurationStaticModel.h"

namespace game {

namespace {

// The pool must not be empty. Deal and Reroll both check that before they draw.
std::string DrawFrom(const List<std::string>& pool) {
    return pool[Random::Range(0, pool.Count())];
}

} // namespace

DESCRIBE(DraftControllerBase) {
    INJECT(_messageBus, _timeController);
}

void DraftControllerBase::Initialize(const Ref<GalvoraDraftConfigurationStaticModel>& configuration,
                                     IDraftEventsListener& listener) {
    _configuration = configuration;
    _listener = listener;
    // Zero means that no period has begun yet. A stamp already set survives another Initialize, so
    // the countdown goes on.
    if (LastResetTimeStamp == 0) {
        LastResetTimeStamp = _timeController->GetServerTimestamp();
    }
    SubscribeToEvents();
}

void DraftControllerBase::Dispose() {
    _messageBus->UnSubscribeAll(this);
    _candidates.Clear();
}

void DraftControllerBase::SubscribeToEvents() {
    // Dropping the old subscription first keeps a repeated call from handling each second twice.
    _messageBus->UnSubscribeAll(this);
    if (_configuration) {
        _messageBus->Subscribe<ServerTimeController::SecondElapsedEvent>({this, &DraftControllerBase::OnSecondElapsed});
    }
}

void DraftControllerBase::LoadCandidates(const Map<std::string, int>& candidates) {
    _candidates.Clear();
    for (const auto& [id, amount] : candidates) {
        if (IsKnown(id)) {
            _candidates.Set(id, amount);
        }
    }
}

void DraftControllerBase::Deal(const List<std::string>& avoided) {
    _candidates.Clear();
    for (int place = 0; _configuration && place < _configuration->draftAmount; ++place) {
        const List<std::string> left =
            PoolFor(place).Where([this](const auto& id) { return !_candidates.Contains(id); });
        // With a pool of a and b, avoiding a leaves b; avoiding both leaves nothing fresh, so the
        // draw falls back to `left`.
        const List<std::string> fresh = left.Where([&](const auto& id) { return !avoided.Contains(id); });
        if (!left.IsEmpty()) {
            const std::string id = DrawFrom(fresh.IsEmpty() ? left : fresh);
            _candidates.Add(id, DrawAmount(id));
        }
    }
}

void DraftControllerBase::Reroll(const std::string& id, const List<std::string>& pool) {
    const List<std::string> left = pool.Where([this](const auto& other) { return !_candidates.Contains(other); });
    // Refilling the emptied map in the old order puts the newcomer in the old one's place: from a,
    // b, c, rerolling b with the pool b, d gives a, d, c. `left` has to be worked out before this,
    // while the map is still full.
    for (const auto& [candidate, amount] : std::exchange(_candidates, {})) {
        if (candidate != id) {
            _candidates.Add(candidate, amount);
        } else if (!left.IsEmpty() || pool.Contains(id)) {
            // A candidate that stays for want of another still has its amount drawn again.
            const std::string next = left.IsEmpty() ? id : DrawFrom(left);
            _candidates.Add(next, DrawAmount(next));
        }
    }
}

int DraftControllerBase::SecondsLeftForNextAutoReroll() const {
    const int period = _configuration ? TimeUtils::HoursToSeconds(_configuration->draftRollEveryHours) : 0;
    // With a reset at 1000 and a period of 4 hours (14400), the time 15000 leaves 400 and 16000
    // gives -600.
    return LastResetTimeStamp + period - _timeController->GetServerTimestamp();
}

int DraftControllerBase::RerollPrice() const {
    return _configuration ? _configuration->reshufflePrice : 0;
}

/// However many periods have been missed, it rerolls once.
void DraftControllerBase::OnSecondElapsed() {
    if (SecondsLeftForNextAutoReroll() <= 0) {
        RerollAutomatically();
        // Counting from now, not from the old deadline, is what merges missed periods into one.
        // The stamp moves before the listener is told, so a refresh already sees the new
        // countdown.
        LastResetTimeStamp = _timeController->GetServerTimestamp();
        _listener->OnRefreshCandidates();
    } else if (RerollUseless()) {
        _listener->OnRefreshCandidates();
    }
}

} // namespace game
