/*
 * Sets the user id on the analytics at each run, then compares today's date with the one kept in
 * the preferences to decide whether a session report is due. The report sends the build's word
 * size to one provider and the player's resource amounts to another. The task completes within
 * `DoStart` either way.
 */
#include "engine/core/calendar/DateTime.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/base/services/analytics/AppsFlyerAnalyticsProvider.h"
#include "game/base/services/analytics/GameAnalyticsProvider.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

using platform::Preferences;

constexpr const char* LastSessionDayKey = "af_first_session_send";

} // namespace

/// Names the player to the analytics, and reports the first session of each day.
class TaskTrackAppLaunch : public Task {
public:
    static void Describe(Type<TaskTrackAppLaunch>& type);

protected:
    void DoStart() override {
        _analytics->SetUserId(_staticModel->LocalUserId());
        const std::string today = DateTime::Now().Date().ToString();
        // Only equality counts, not order: a clock set back by a day also leads to a new report.
        if (Preferences::GetString(LastSessionDayKey) != today) {
            ReportFirstSession();
            // Stored after the report, so a run that ends inside `ReportFirstSession` leaves the
            // old day in place and the next run reports again.
            Preferences::SetString(LastSessionDayKey, today);
        }
        Complete();
    }

private:
    void ReportFirstSession() const {
        // Tells the build, not the processor: 8-byte pointers give "64Bits", while a 32-bit build
        // gives "32Bits" even on a 64-bit device.
        constexpr bool Is64Bit = sizeof(void*) == sizeof(int64_t);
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
