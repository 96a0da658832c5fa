#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/base/services/video/VideoEvents.h"
#include "game/features/offers/interstitials/IInterstitialEventsListener.h"
#include "game/features/offers/interstitials/IInterstitialsService.h"
#include "game/features/offers/interstitials/InterstitialRewarsUseCases.h"
#include "game/features/offers/interstitials/InterstitialVariablesService.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {

namespace {

constexpr const char* LevelUpContext = "GENERATOR_VISUAL_LEVEL_UP";
constexpr const char* SecondaryContext = "SECONDARY_TIMER";

} // namespace

/// What follows from an interstitial.
class IInterstitialEventsEmitter : public virtual Object {
public:
    virtual void OnInterstitialShowed() = 0;
};

class InterstitialEventsEmitter : public IInterstitialEventsEmitter {
public:
    static void Describe(Type<InterstitialEventsEmitter>& type);

    void OnInterstitialShowed() override { _rewardUseCases->GiveInterstitialReward(); }

private:
    Inject<InterstitialRewarsUseCases> _rewardUseCases;
};

class InterstitialEventsListener : public IInterstitialEventsListener {
public:
    static void Describe(Type<InterstitialEventsListener>& type);

    void OnGeneratorVisualLevelUp() override { _interstitials->TryShowInterstitial(LevelUpContext); }

    void OnMainMenuGainFocus(MarketMenu& closedMenu) override {
        if (!Ref<MarketMenu>(closedMenu).As<PopupMenu>()) {
            _interstitials->TryShowSecondaryInterstitial();
        }
    }

private:
    Inject<IInterstitialsService> _interstitials;
};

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

void InterstitialsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IInterstitialEventsListener>().To<InterstitialEventsListener>();
    container.Bind<IInterstitialsService>().To<InterstitialsService>();
    container.Bind<IInterstitialVariablesService>().To<InterstitialVariablesService>();
    container.Bind<IInterstitialEventsEmitter>().To<InterstitialEventsEmitter>();
    container.Bind<InterstitialRewarsUseCases>();
}

DESCRIBE(InterstitialEventsEmitter) {
    INJECT(_rewardUseCases);
}

DESCRIBE(InterstitialEventsListener) {
    INJECT(_interstitials);
}

DESCRIBE(InterstitialsService) {
    INJECT(_variables, _eventsEmitter, _videoAdSystem, _serverTime, _messageBus);
}

void InterstitialsService::Initialize() {
    _messageBus->UnSubscribeAll(this);
    _messageBus->Subscribe<RewardedVideo>({this, &InterstitialsService::OnRewardedVideo});
    RestartSecondaryTimer();
}

void InterstitialsService::Tick(float deltaTime) {
    rewardedVideoTimer = std::max(rewardedVideoTimer - deltaTime, 0.0f);
    secondaryInterstitialTimer = std::max(secondaryInterstitialTimer - deltaTime, 0.0f);
}

void InterstitialsService::TryShowInterstitial(const std::string& context) {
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
    const float needed = _variables->GetInterstitialMinTime() + rewardedVideoTimer;
    const int elapsed = _serverTime->GetServerTimestamp() - _videoAdSystem->LastVideoWatchedTimestamp();
    const bool hasPassed = needed <= static_cast<float>(elapsed);
    Debug::LogFormat("#Interstitials# Trying to show interstitial. HasPassedEnoughTimeSinceLastVideo = {0} seconds "
                     "passed {1} of TimeNeeded {2}",
                     hasPassed, elapsed, needed);
    return hasPassed;
}

void InterstitialsService::RestartSecondaryTimer() {
    secondaryInterstitialTimer = static_cast<float>(_variables->GetSecondaryInterstitialMinTime());
}

void InterstitialsService::OnInterstitialShown(bool wasShown) {
    if (wasShown) {
        RestartSecondaryTimer();
        _eventsEmitter->OnInterstitialShowed();
    }
}

} // namespace game
