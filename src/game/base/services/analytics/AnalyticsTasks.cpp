/*
 * Runs the analytics steps of the game's launch as separate tasks. Two of them look up the
 * player's country and then initialize a provider through one shared helper, another starts the
 * attribution kit, and the last names the player and reports the day's first session. A task must
 * call Complete on every path, also after a failed lookup, to signal that it is done. The tasks do
 * not check one another, so their order is up to whoever schedules them.
 */
#include "engine/core/calendar/DateTime.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallGeoIp.h"
#include "game/base/services/analytics/AppsFlyerAnalyticsProvider.h"
#include "game/base/services/analytics/GameAnalyticsProvider.h"
#include "platform/device/Preferences.h"
#include "platform/kits/EventAnalyticsKit.h"
#include "platform/kits/SocialKit.h"

namespace game {

using platform::Preferences;
using platform::SocialKit;

namespace {

// Stands for the continent after a successful lookup, of which only the country is read.
constexpr const char* UnknownContinent = "--";
constexpr const char* NotAvailable = "N/A";
// Holds the text of the last reported day, not a yes or no.
constexpr const char* LastSessionDayKey = "af_first_session_send";

/// Gives a provider the player's country and completes the task, also when the country cannot be found.
void InitializeWithCountry(ICallGeoIp& geoIp, IAnalyticsProvider& provider, Task& task) {
    // The provider is held strongly and the task weakly. If the task is gone when the answer
    // arrives, the provider is still initialized and only the completion is skipped.
    const auto finish = [provider = Ref<IAnalyticsProvider>(&provider),
                         task = Weak<Task>(&task)](const std::string& country, const std::string& continent) {
        provider->Initialize(country, continent);
        if (task) {
            task->Complete();
        }
    };
    geoIp.Localize(
        Unowned([finish](const GeoIpResult& place) { finish(place.country.value_or(""), UnknownContinent); }),
        Unowned([finish] { finish(NotAvailable, NotAvailable); }));
}

} // namespace

/// Starts the analytics kits and, once in a run, the providers.
class TaskInitAnalytics : public Task {
public:
    static void Describe(Type<TaskInitAnalytics>& type);

protected:
    void DoStart() override {
        platform::EventAnalyticsKit::Initialize();
        // A social kit that is already initialized means that only the activation is repeated: no
        // country is looked up and the providers are left as they are.
        if (SocialKit::IsInitialized()) {
            SocialKit::ActivateApp();
            Complete();
        } else {
            // The task stays open here; it completes after the kit has answered and the country
            // lookup has ended.
            SocialKit::Initialize(Action<>(this, &TaskInitAnalytics::OnSocialKitReady).Weakly());
        }
    }

private:
    void OnSocialKitReady() {
        SocialKit::ActivateApp();
        InitializeWithCountry(*_geoIp, *_analytics, *this);
    }

    Inject<IAnalyticsProvider> _analytics;
    Inject<ICallGeoIp> _geoIp;
};

DESCRIBE(TaskInitAnalytics) {
    INJECT(_analytics, _geoIp);
}

/// Prepares the attribution kit.
class TaskInitializeAppsflyer : public Task {
public:
    static void Describe(Type<TaskInitializeAppsflyer>& type);

protected:
    void DoStart() override { InitializeWithCountry(*_geoIp, *_appsFlyer, *this); }

private:
    Inject<AppsFlyerAnalyticsProvider> _appsFlyer;
    Inject<ICallGeoIp> _geoIp;
};

DESCRIBE(TaskInitializeAppsflyer) {
    INJECT(_appsFlyer, _geoIp);
}

/// Lets the attribution kit begin to report.
class TaskStartAppsFlyer : public Task {
public:
    static void Describe(Type<TaskStartAppsFlyer>& type);

protected:
    void DoStart() override {
        _appsFlyer->StartSdk();
        Complete();
    }

private:
    Inject<AppsFlyerAnalyticsProvider> _appsFlyer;
};

DESCRIBE(TaskStartAppsFlyer) {
    INJECT(_appsFlyer);
}

/// Names the player to the analytics, and reports the first session of each day.
class TaskTrackAppLaunch : public Task {
public:
    static void Describe(Type<TaskTrackAppLaunch>& type);

protected:
    void DoStart() override {
        _analytics->SetUserId(_staticModel->LocalUserId());
        const std::string today = DateTime::Now().Date().ToString();
        // Any difference counts as a new day, so a device clock set back also leads to a report.
        if (Preferences::GetString(LastSessionDayKey) != today) {
            ReportFirstSession();
            // The day is stored after the report, so a report cut short by an exception is tried
            // again at the next launch.
            Preferences::SetString(LastSessionDayKey, today);
        }
        Complete();
    }

private:
    void ReportFirstSession() const {
        // Pointer size tells how the running program was built: 8 bytes give "64Bits", 4 give
        // "32Bits". A 32-bit build on a 64-bit device counts as 32.
        constexpr bool Is64Bit = sizeof(void*) == sizeof(int64_t);
        // This goes straight to one provider, past the front-end, so the others do not see it.
        _gameAnalytics->SendEvent(DesignEvent(Is64Bit ? "64Bits" : "32Bits", {}, {"CPU"}));

        Map<std::string, std::string> amounts;
        for (const std::string& resourceId : _staticModel->Resources()) {
            amounts.Add(resourceId, std::to_string(_userController->GetResourceAmount(resourceId)));
        }
        _appsFlyer->SendEvent(DesignEvent("SESSION", amounts, {}, 0));
    }

    Inject<IAnalyticsProvider> _analytics;
    Inject<GameAnalyticsProvider> _gameAnalytics;
    Inject<AppsFlyerAnalyticsProvider> _appsFlyer;
    Inject<IGameStaticModel> _staticModel;
    Inject<UserController> _userController;
};

DESCRIBE(TaskTrackAppLaunch) {
    INJECT(_analytics, _gameAnalytics, _appsFlyer, _staticModel, _userController);
}

} // namespace game
