/*
 * Decides when an interstitial may break in, and binds the classes of this feature. There are two
 * ways in: TryShowInterstitial measures the time since the last video by the server clock, while
 * TryShowSecondaryInterstitial waits for a countdown of its own. Both ask MayInterrupt first and
 * end in OnInterstitialShown, so an ad shown by either restarts the secondary countdown.
 * Initialize has to run before the first try, since the countdown starts at zero and would
 * otherwise let a secondary ad through at once.
 */
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/base/services/video/VideoEvents.h"
#include "game/features/offers/interstitials/IInterstitialEventsListener.h"
#include "game/features/offers/interstitials/IInterstitialsService.h"
#include "game/features/offers/interstitials/InterstitialEventsEmitter.h"
#include "game/features/offers/interstitials/InterstitialEventsListener.h"
#include "game/features/offers/interstitials/InterstitialRewarsUseCases.h"
#include "game/features/offers/interstitials/InterstitialVariablesService.h"

namespace game {
namespace {

// Stands in for the context that a caller would give, as the secondary way takes none.
constexpr const char* SecondaryContext = "SECONDARY_TIMER";

} // namespace

class InterstitialsService : public IInterstitialsService {
public:
    static void Describe(Type<InterstitialsService>& type);

    void Initialize() override;
    void Tick(float deltaTime) override;
    void Dispose() override {}
    void TryShowInterstitial(const std::string& context) override;
    void TryShowSecondaryInterstitial() override;

private:
    bool MayInterrupt() const { return !_variables->HasNoAds() && _variables->MeetRequirements(); }
    bool HasPassedEnoughtTime() const;
    void RestartSecondaryTimer();
    // The extra time is set and not added, so two rewarded videos in a row do not pile up; the
    // second starts the same wait again.
    void OnRewardedVideo() { rewardedVideoTimer = _variables->GetInterstitialExtraTimeAfterInterstitial(); }
    void OnInterstitialShown(bool wasShown);

    Inject<IInterstitialVariablesService> _variables;
    Inject<IInterstitialEventsEmitter> _eventsEmitter;
    Inject<VideoAdSystem> _videoAdSystem;
    Inject<ServerTimeController> _serverTime;
    Inject<IMessageBus> _messageBus;

    // Seconds that run down.
    float rewardedVideoTimer = 0;
    float secondaryInterstitialTimer = 0;
};

DESCRIBE(InterstitialsService) {
    INJECT(_variables, _eventsEmitter, _videoAdSystem, _serverTime, _messageBus);
}

void InterstitialsService::Initialize() {
    // Drops earlier subscriptions first, so that a second Initialize does not make OnRewardedVideo
    // run twice for one video.
    _messageBus->UnSubscribeAll(this);
    _messageBus->Subscribe<RewardedVideo>({this, &InterstitialsService::OnRewardedVideo});
    RestartSecondaryTimer();
}

void InterstitialsService::Tick(float deltaTime) {
    // The floor of zero matters: a negative rest would be added in HasPassedEnoughtTime and
    // shorten the minimum wait.
    rewardedVideoTimer = std::max(rewardedVideoTimer - deltaTime, 0.0f);
    secondaryInterstitialTimer = std::max(secondaryInterstitialTimer - deltaTime, 0.0f);
}

void InterstitialsService::TryShowInterstitial(const std::string& context) {
    // The time is checked last, so its log line appears just for tries that nothing else has
    // blocked.
    if (MayInterrupt() && HasPassedEnoughtTime()) {
        _videoAdSystem->ShowInterstitial(context, {this, &InterstitialsService::OnInterstitialShown});
    }
}

void InterstitialsService::TryShowSecondaryInterstitial() {
    if (secondaryInterstitialTimer <= 0 && MayInterrupt()) {
        _videoAdSystem->ShowInterstitial(SecondaryContext, {this, &InterstitialsService::OnInterstitialShown});
    }
}

bool InterstitialsService::HasPassedEnoughtTime() const {
    // With a minimum of 180 seconds and 40 left on the rewarded timer, 220 seconds must have
    // passed since the last video: 219 is refused and 220 is enough. The timer runs on frame time,
    // the elapsed seconds on the server's.
    const float needed = _variables->GetInterstitialMinTime() + rewardedVideoTimer;
    const int elapsed = _serverTime->GetServerTimestamp() - _videoAdSystem->LastVideoWatchedTimestamp();
    const bool hasPassed = needed <= static_cast<float>(elapsed);
    Debug::LogFormat("#Interstitials# Trying to show interstitial. HasPassedEnoughTimeSinceLastVideo = {0} seconds "
                     "passed {1} of TimeNeeded {2}",
                     hasPassed, elapsed, needed);
    return hasPassed;
}

void InterstitialsService::RestartSecondaryTimer() {
    // The length is read anew at each restart, so a changed variable counts from the next
    // countdown and not during the current one.
    secondaryInterstitialTimer = static_cast<float>(_variables->GetSecondaryInterstitialMinTime());
}

void InterstitialsService::OnInterstitialShown(bool wasShown) {
    // An ad that did not show leaves the countdown alone. If it has reached zero it stays there,
    // and the next secondary try need not wait again.
    if (wasShown) {
        RestartSecondaryTimer();
        _eventsEmitter->OnInterstitialShowed();
    }
}

struct InterstitialsDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IInterstitialEventsListener>().To<InterstitialEventsListener>();
        container.Bind<IInterstitialsService>().To<InterstitialsService>();
    }
};

struct InterstitialsServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IInterstitialVariablesService>().To<InterstitialVariablesService>();
        container.Bind<IInterstitialEventsEmitter>().To<InterstitialEventsEmitter>();
    }
};

struct InterstitialsUseCasesInstaller {
    // Bound as itself, without an interface, so whoever needs it asks for the concrete class.
    static void InstallBindings(Container& container) { container.Bind<InterstitialRewarsUseCases>(); }
};

// The one entry for the whole feature; a new group of bindings has to be installed here to take
// effect.
void InterstitialsModuleInstaller::InstallBindings(Container& container) {
    container.Install<InterstitialsDomainInstaller>();
    container.Install<InterstitialsServicesInstaller>();
    container.Install<InterstitialsUseCasesInstaller>();
}

} // namespace game
