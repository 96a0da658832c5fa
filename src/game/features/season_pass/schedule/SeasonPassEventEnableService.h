#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class GalvoraSeasonPassEventStaticModel;
class ISeasonPassEventController;
class ISeasonPassEventSystem;
class MarketSystem;
class SeasonPassEventModel;
class ServerTimeController;
class UserModel;

/// Decides whether a season may start.
class ISeasonPassEventEnableService : public virtual Object {
public:
    /// Calls one of the two, now or when the server has answered.
    virtual void CheckSeasonPassEventStartConditions(ISeasonPassEventController& seasonPassEvent,
                                                     const Action<int>& onConditionMet,
                                                     const Action<>& onNotConditionMet, int startTimestamp) = 0;
};

/// Allows one pass at a time, to a player who has come far enough, once the server knows of its season.
class SeasonPassEventEnableService : public ISeasonPassEventEnableService {
public:
    static constexpr const char* MAIN_ISLAND_ID = "main";
    static constexpr int RetrySeconds = 30;

    static void Describe(Type<SeasonPassEventEnableService>& type);

    void CheckSeasonPassEventStartConditions(ISeasonPassEventController& seasonPassEvent,
                                             const Action<int>& onConditionMet, const Action<>& onNotConditionMet,
                                             int startTimestamp) override;
    bool TryingToStart() const { return _tryingToStart; }

private:
    bool HasComeFarEnough(const GalvoraSeasonPassEventStaticModel& pass) const;
    void StartOnServer(const Ref<SeasonPassEventModel>& pass, const std::string& seasonId, const Action<>& onStarted,
                       const Action<>& onRefused);

    Inject<CallFactory> _callFactory;
    Inject<UserModel> _userModel;
    Inject<ServerTimeController> _serverTime;
    Inject<MarketSystem> _marketSystem;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;

    bool _tryingToStart = false;
    int _nextTryTimestamp = 0;
};

} // namespace game
