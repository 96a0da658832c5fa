/*
 * Binds the analytics interfaces to a class that ignores what it is given, so code that depends on
 * them can run without sending anything. `AppsFlyerProvider` is bound as itself.
 */
#include "game/services/analytics/DIAnalyticsControllerInstaller.h"

#include "game/services/analytics/AppsFlyerProvider.h"
#include "game/services/analytics/IAnalyticsProvider.h"
#include "game/services/analytics/IAppsFlyerTestAbCampaignService.h"

namespace game::services {

namespace {

class NoAnalytics : public IAnalyticsProvider, public IAnalyticsAppsFlyerInfo, public IAppsFlyerTestAbCampaignService {
public:
    void Initialize(const std::string& country, const std::string& continent) override {}
    void SetUserId(const std::string& userId) override {}
    void SetCurrencyCode(const std::string& currencyCode) override {}
    void Pause() override {}
    void Resume() override {}
    // False for every event, as none goes out.
    bool SendEvent(const IEvent& event) override { return false; }
    bool SendEventToAppsflyer(const IEvent& event) override { return false; }
    // Callers get an empty id and have to cope with that.
    std::string GetAppsFlyerId() override { return {}; }
    void TrySendCampaignData() override {}
};

} // namespace

REGISTER(DIAnalyticsControllerInstaller);

void DIAnalyticsControllerInstaller::InstallBindings(Container& container) {
    // One class answers for all three interfaces, so a method added to any of them needs an empty
    // body above.
    container.Bind<IAnalyticsProvider, IAnalyticsAppsFlyerInfo, IAppsFlyerTestAbCampaignService>().To<NoAnalytics>();
    container.Bind<AppsFlyerProvider>();
}

} // namespace game::services
