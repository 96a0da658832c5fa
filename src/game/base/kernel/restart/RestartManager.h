#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/Game.h"
#include "game/base/server/Errand.h"

namespace game {

class IAnalyticsProvider;
class IMessageBusGlobalSubscriber;
class KernelSettings;
class ServerTimeController;
class TaskManager;
class UserModel;

/// Runs the game afresh when it can no longer be trusted or has gone stale: after a synchronisation error, a long
/// stay in the background or sleep of the device, or a long time without a touch. All but the first wait for every
/// errand (see `Errand`), and follow when it has ended and its reward is there.
class RestartManager : public Component {
public:
    static void Describe(Type<RestartManager>& type);

    static constexpr const char* LAST_AWAKE_KEY_DAY = "af_awake_event_sent";

    void OnInject() override;

    void Restart();
    void RestartByMinimizedTimeout() { Restart(); }
    void RestartByInactivityTimeout();

    /// Turn both automatic restarts off and on, as is done around an advertisement.
    void DisableRestart();
    void EnableRestart();

    /// The player was away from then on, and the restart that pays for it is due or has begun. As long as the player
    /// holds that up, the park goes on earning, and this moment moves along.
    std::optional<DateTime> AwaySince();

    /// A park that is loaded pays for all time until then, so no restart has to.
    void OnAbsencePaid();

    void OnRestarted();

    bool IsInactivityCheckDisabled() const { return isInactivityCheckDisabled; }

    /// Either way, the time without a touch counts from now.
    void SetIsInactivityCheckDisabled(bool isDisabled);

    void SubscribeToEvents();
    void UnSubscribeToEvents();
    bool IsSubscribedToEvents() const { return _isSubscribedToEvents; }

    /// From the start of a restart until a task of its list clears it. The park neither ticks nor saves meanwhile.
    bool IsDoingRestart = false;

protected:
    void OnStart() override;
    void OnAppPause(bool isPaused) override;
    virtual void OnSyncError();

private:
    void OnUpdate() override;
    void RunRestartList(TaskManager& list);
    bool IsBusy();
    bool IsParkLoading() const; ///< Behind its splash.
    void OnPause();
    void OnResume();
    void NoticeSleep();
    Routine ReportEachNewDay();

    Inject<IMessageBusGlobalSubscriber> _messageBus;
    Inject<KernelSettings> _kernelSettings;
    Inject<ServerTimeController> _serverTime;
    Inject<UserModel> _user;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Ref<TaskManager> restartTasks;
    Ref<TaskManager> inactivityTasks;
    std::optional<Errand> _advertisement;
    std::optional<DateTime> _pauseStartedTime;
    std::optional<DateTime> _lastFrameTime;
    double _lastFrameRealTime = 0;
    double _lastErrandTime = 0;
    std::optional<DateTime> _awaySince;
    double _lastTouchTime = 0;
    bool isInactivityCheckDisabled = true;
    bool _isSubscribedToEvents = false;
    bool _isVideoBeingPlayed = false;
    bool _videoHasFocus = false; ///< The present pause is the video's doing.
};

} // namespace game
