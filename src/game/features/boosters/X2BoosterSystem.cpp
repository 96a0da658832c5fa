/*
 * Drives the doubled-income booster on top of TimedBooster's clocks. Initialize takes the record
 * from the repository and starts the first wait; the base then opens and dismisses offers, and its
 * reports are redirected to the events emitter. Boost only restarts the wait and announces the
 * start, since whether the booster is active is asked of the VIP campaign through the external
 * data service.
 */
#include "game/features/boosters/X2BoosterSystem.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/boosters/BoosterEvents.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"

namespace game {

DESCRIBE(X2BoosterSystem) {
    INJECT(_repository, _externalDataService, _eventsEmitter);
}

void X2BoosterSystem::Initialize() {
    _record = _repository->GetStaticModel();
    // The record must be set first: the length of the wait is drawn from it, and without it the
    // wait would be 0.
    PrepareForNextBoost();
}

void X2BoosterSystem::Boost() {
    if (_record) {
        // Withdraws the offer before listeners hear of the boost. Handing back the current delay
        // keeps a wait of 90 seconds at 90, where PrepareForNextBoost would draw a new length.
        StartWaiting(DelayBetweenBoosts());
        _messageBus->Notify(BoosterStartedEvent{BoosterType()});
        _eventsEmitter->OnBoost();
    }
}

/// Takes the first record of its type.
class X2BoosterRepository : public IX2BoosterRepository {
public:
    static void Describe(Type<X2BoosterRepository>& type) { INJECT(_staticModelProvider); }

    Ref<BoosterStaticModel> GetStaticModel() const override {
        const auto records = _staticModelProvider->GetBoostersByType(BoosterType::X2);
        // An empty list leaves X2BoosterSystem without a record, and then Tick, MakeAvailable and
        // Boost all do nothing.
        return records.IsEmpty() ? nullptr : records.First();
    }

private:
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
};
REGISTER(X2BoosterRepository);

/// Asks the VIP campaign.
class X2BoosterExternalDataService : public IX2BoosterExternalDataService {
public:
    static void Describe(Type<X2BoosterExternalDataService>& type) { INJECT(_vipCampaignService); }

    bool IsActive() const override { return _vipCampaignService->IsVipCampaignActive(); }

private:
    Inject<IVipCampaignService> _vipCampaignService;
};
REGISTER(X2BoosterExternalDataService);

/// Tells the analytics.
class X2BoosterEventsEmitter : public IX2BoosterEventsEmitter {
public:
    static void Describe(Type<X2BoosterEventsEmitter>& type) { INJECT(_analyticsProvider); }

    void OnBoosterAvailable() override { Send("Shown"); }
    void OnBoost() override { Send("Video Watched"); }
    void OnBoosterDismiss() override { Send("Dismissed"); }

private:
    void Send(const char* name) { _analyticsProvider->SendEvent(DesignEvent(name, {}, {"Boosters", "X2"})); }

    Inject<IAnalyticsProvider> _analyticsProvider;
};
REGISTER(X2BoosterEventsEmitter);

void X2BoosterInstaller::InstallBindings(Container& container) {
    container.Bind<IX2BoosterSystem>().To<X2BoosterSystem>();
    container.Bind<IX2BoosterRepository>().To<X2BoosterRepository>();
    container.Bind<IX2BoosterExternalDataService>().To<X2BoosterExternalDataService>();
    container.Bind<IX2BoosterEventsEmitter>().To<X2BoosterEventsEmitter>();
}

} // namespace game
