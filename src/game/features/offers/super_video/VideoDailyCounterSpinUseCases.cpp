/*
 * Decides when a spin can be had for a video, and counts it once the video has paid. Each spin
 * with a wait and a daily limit gets a counter under its own id, and finding that counter is the
 * test for whether the spin is offered. The time left and the count are read anew from the counter
 * and the static model at each call. The three play methods pass the same gate and give the video
 * service the same kind of callback, which raises the counter before it tells the caller.
 */
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"

#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/kernel/time/ITimeProvider.h"
#include "game/base/services/daily/IDailyCountersSystem.h"
#include "game/features/rewards/spins/GalvoraSpinStaticModel.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/market/MarketSystem.h"

namespace game {
namespace {

constexpr int MinuteSeconds = 60;

} // namespace

DESCRIBE(VideoDailyCounterSpinUseCases) {
    INJECT(_dailyCounters, _staticModel, _timeProvider, _videoService, _marketSystem);
}

Ref<GalvoraSpinStaticModel> VideoDailyCounterSpinUseCases::FindSpin(const std::string& spinId) const {
    return _staticModel->GetGachaSpin(spinId).As<GalvoraSpinStaticModel>();
}

void VideoDailyCounterSpinUseCases::TryToCreateCounters() {
    for (const std::string& spinId : _staticModel->GachaSpins()) {
        const Ref<GalvoraSpinStaticModel> spin = FindSpin(spinId);
        // A spin without a wait or a daily limit gets no counter. The last check leaves a counter
        // that is already there alone, so a second call adds nothing.
        if (spin && spin->free_every_minutes > 0 && spin->max_free_spins > 0 && !ExistSpinVideo(spinId)) {
            _dailyCounters->CreateCounter(spinId, spin->max_free_spins);
        }
    }
}

bool VideoDailyCounterSpinUseCases::UserMeetRequirements(const std::string& spinId) const {
    const Ref<GalvoraSpinStaticModel> spin = FindSpin(spinId);
    return spin && _marketSystem->UserMeetRequirements(spin->requirement_parameters, spin->requirement_values);
}

bool VideoDailyCounterSpinUseCases::ExistSpinVideo(const std::string& spinId) const {
    return static_cast<bool>(_dailyCounters->Find(spinId));
}

bool VideoDailyCounterSpinUseCases::IsSpinVideoEnabled(const std::string& spinId) const {
    // The counter must be looked for first: without one, the time below is 0 and would read as
    // ready.
    return ExistSpinVideo(spinId) && UserMeetRequirements(spinId) && !IsInMaxCounter(spinId) &&
           GetSpinNextTime(spinId) <= 0;
}

int VideoDailyCounterSpinUseCases::GetSpinMaxTime(const std::string& spinId) const {
    // In seconds: 5 minutes give 300. Without a counter the spin is not looked up.
    return ExistSpinVideo(spinId) ? _staticModel->GetGachaSpin(spinId)->free_every_minutes * MinuteSeconds : 0;
}

int VideoDailyCounterSpinUseCases::GetSpinNextTime(const std::string& spinId) const {
    const Ref<IDailyCounterController> counter = _dailyCounters->Find(spinId);
    if (!counter) {
        return 0;
    }
    // Once the day's spins are used up, the wait between two spins no longer matters, only the
    // turn of the day.
    if (IsInMaxCounter(spinId)) {
        return counter->TimeToNextDay();
    }
    // With a last edit at 1000 and a wait of 300, the result is 200 at 1100, 0 at 1300 and
    // negative after that.
    return counter->Model()->LastEdit() - _timeProvider->Time() + GetSpinMaxTime(spinId);
}

int VideoDailyCounterSpinUseCases::GetSpinCounter(const std::string& spinId) const {
    const Ref<IDailyCounterController> counter = _dailyCounters->Find(spinId);
    return counter ? counter->Model()->Counter() : 0;
}

int VideoDailyCounterSpinUseCases::GetSpinMaxCounter(const std::string& spinId) const {
    const Ref<GalvoraSpinStaticModel> spin = FindSpin(spinId);
    return spin ? spin->max_free_spins : 0;
}

bool VideoDailyCounterSpinUseCases::IsInMaxCounter(const std::string& spinId) const {
    const Ref<IDailyCounterController> counter = _dailyCounters->Find(spinId);
    return counter && !counter->Model()->CanIncreaseCounter();
}

void VideoDailyCounterSpinUseCases::PlayVideoForSpin(const std::string& spinId, const std::string& context,
                                                     const Action<>& onSuccess) {
    // When the gate is closed nothing is shown, and onSuccess is not called either.
    if (IsSpinVideoEnabled(spinId)) {
        _videoService->ShowVideo(context, CountWhenEarned(spinId, onSuccess));
    }
}

void VideoDailyCounterSpinUseCases::PlayPremiumVideoForSpin(const std::string& spinId, const std::string& context,
                                                            const Action<>& onSuccess) {
    if (IsSpinVideoEnabled(spinId)) {
        _videoService->ShowPremiumVideo(context, CountWhenEarned(spinId, onSuccess));
    }
}

void VideoDailyCounterSpinUseCases::PayToSkipPremiumVideoForSpin(const std::string& spinId, const std::string& context,
                                                                 const Action<>& onSuccess) {
    if (IsSpinVideoEnabled(spinId)) {
        _videoService->PayToSkipPremiumVideo(context, CountWhenEarned(spinId, onSuccess));
    }
}

Action<bool> VideoDailyCounterSpinUseCases::CountWhenEarned(const std::string& spinId, const Action<>& onSuccess) {
    // Callers have passed IsSpinVideoEnabled, so the counter exists here. The callback keeps it
    // and does not look it up again when the video ends.
    const Ref<IDailyCounterController> counter = _dailyCounters->Find(spinId);
    return {this, [counter, onSuccess](bool isEarned) {
                if (isEarned) {
                    // Counted before the caller is told, so that what it reads in onSuccess
                    // already includes this spin.
                    counter->IncreaseCounter();
                    onSuccess();
                }
            }};
}

} // namespace game
