/*
 * Runs the cycle of a timed booster: a wait, an offer, then a new wait. Tick advances the wait
 * and, while an offer stands, runs its show time down until Dismiss ends it. MakeAvailable opens
 * the offer, and StartWaiting resets both clocks. All of this hangs on the record from
 * BoosterStaticModel: without one, nothing ticks and no offer opens.
 */
#include "game/features/boosters/TimedBooster.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/boosters/BoosterEvents.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"

namespace game {

DESCRIBE(TimedBooster) {
    INJECT(_marketSystem, _staticModelProvider, _messageBus, _analyticsProvider);
}

bool TimedBooster::CanBoost() const {
    return BoosterStaticModel() && !IsBoosterActive() && TimeForNextBooster() <= 0 && MeetsStatisticRequirements();
}

void TimedBooster::Tick(float deltaTime) {
    if (!BoosterStaticModel() || IsBoosterActive()) {
        return;
    }
    _elapsedTime += deltaTime;
    if (_isAvailable) {
        // AwaitAnswer sets this to infinity, which stays infinite however much is taken off, so an
        // offer being looked at does not run out here.
        _availableRemainingTime -= deltaTime;
        if (_availableRemainingTime <= 0) {
            Dismiss();
        }
    }
}

void TimedBooster::MakeAvailable() {
    if (const auto record = BoosterStaticModel()) {
        _isAvailable = true;
        _availableRemainingTime = static_cast<float>(record->show_time);
        ReportShown();
    }
}

void TimedBooster::Dismiss() {
    if (BoosterStaticModel()) {
        // The offer is withdrawn and the new wait begun before the event goes out, so its
        // listeners already find the booster unavailable.
        PrepareForNextBoost();
        _messageBus->Notify(BoosterDismissedEvent{BoosterType()});
        ReportDismissed();
    }
}

void TimedBooster::PrepareForNextBoost() {
    const auto record = BoosterStaticModel();
    StartWaiting(record ? static_cast<float>(Random::Range(record->min_delay, record->max_delay)) : 0);
}

void TimedBooster::StartWaiting(float delay) {
    const auto record = BoosterStaticModel();
    _delayBetweenBoosts = delay;
    _elapsedTime = 0;
    _isAvailable = false;
    _availableRemainingTime = record ? static_cast<float>(record->show_time) : 0;
}

bool TimedBooster::MeetsStatisticRequirements() const {
    const auto record = BoosterStaticModel();
    // A missing record passes here, but CanBoost has turned it down before asking.
    return !record || _marketSystem->UserMeetRequirements(record->goal_parameter, record->goal_value);
}

Ref<BoosterStaticModel> TimedBooster::FindFirstRecord() const {
    const auto records = _staticModelProvider->GetBoostersByType(BoosterType());
    return records.IsEmpty() ? nullptr : records.First();
}

void TimedBooster::SendAnalytics(const std::string& name) const {
    _analyticsProvider->SendEvent(DesignEvent(name, {}, {"Boosters", EnumName(BoosterType())}));
}

} // namespace game
