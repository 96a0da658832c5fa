#pragma once

#include "game/base/server/game_events/BiGameEventModel.h"

namespace game {

class CoreServerSettings;
class IBiGameEventSystem;
class IGameDynamicModel;

enum class eResourceEventType { SINK, EARN };
ENUM_NAMES(eResourceEventType, SINK, EARN);

/// What the game can report to our own server. Until the park has given the queue a data provider, all do nothing.
class BiGameEventUseCases : public virtual Object {
public:
    using Texts = List<std::string>;

    /// The statistic in which the server counts the player's sessions.
    static constexpr const char* NUM_SESSIONS = "NUM_SESSIONS";

    static void Describe(Type<BiGameEventUseCases>& type);

    void EnqueueSessionStart();
    void EnqueueEndSessionEvent(float sessionTime);
    void EnqueueGoalEvent();
    /// Reports the time played since the last such report.
    void EnqueueGoalDurationEvent();
    void EnqueueResourceEvent(eResourceEventType eventType, double amount, const std::string& resource,
                              const Texts& eventParams = {});
    void EnqueueUniqueObjectiveEvent(const std::string& objectiveName, const List<double>& values = {},
                                     const Texts& parameters = {});
    void EnqueueMultipleObjectiveEvent(const std::string& objectiveName, const List<double>& values = {},
                                       const Texts& parameters = {});
    void EnqueueRewardedAdEvent(double price, const Texts& parameters);
    void EnqueueRewardedNoAdsEvent(const Texts& parameters);
    void EnqueueInterstitialAdEvent(double price, const Texts& parameters);
    void EnqueueBannerAdEvent(double price);
    void EnqueueErrorEvent(const std::string& errorMessage, const std::string& stackTrace,
                           const std::string& errorType);

private:
    /// Empty without a data provider.
    Ref<BiGameEventModel> CreateRecord(const std::string& name, const List<double>& values, const Texts& parameters);
    void Enqueue(const std::string& name, const List<double>& values, const Texts& parameters);
    double SessionCount() const;

    Inject<IBiGameEventSystem> _system;
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<CoreServerSettings> _serverSettings;
};

/// Binds the queue and its call.
struct BiGameEventDomainInstaller {
    static void InstallBindings(Container& container);
};

/// Binds the operations that fill the queue.
struct BiGameEventUseCasesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
