#pragma once

#include "game/Game.h"

namespace game {

class IProgressGoalsExtraDataSystem;
class IProgressGoalsSystem;

/// Reports how far the player has come to the server, with the figures gathered since the last report.
class GalvoraProgressGoalsAdapter : public virtual Object {
public:
    static constexpr const char* EVOLUTION_COMPLETED_FORMAT = "ISLE_{0}_EVOLUTION_{1}";
    static constexpr const char* START_GOAL_ID = "_START";
    static constexpr const char* CURRENT_PROGRESS_GOAL_KEY = "CURRENT_PROGRESS_GOAL";

    static void Describe(Type<GalvoraProgressGoalsAdapter>& type);

    /// Like "ISLE_001_EVOLUTION_002".
    static std::string GetEvolutionGoalID(int islandIndex, int evolutionIndex);
    static std::string GetCurrentProgressGoalID();
    void SetCurrentProgressGoal(int islandIndex, int evolutionIndex);

    void SendStartEvent();
    void SendEvolutionCompleted(int islandIndex, int evolutionIndex, const Action<>& onSuccess = {},
                                const Action<>& onFail = {});

    /// The figures start afresh at once, so those of a failed report are not sent again.
    void SendProgressGoal(const std::string& goalId, const Action<>& onSuccess = {}, const Action<>& onFail = {});

    /// Calls neither callback when there is no finished event to report.
    void TrySendEventCompletedProgressGoal(const Action<>& onSuccess, const Action<>& onFail);
    void TrySendEventCompleted() { TrySendEventCompletedProgressGoal({}, {}); }

    /// Held back until the save has been loaded, because restoring a purchase is no conversion.
    void SendNoAdsConverted();
    void SetCanSendNoAdsConverted() { _canSendNoAdsConverted = true; }

private:
    Inject<IProgressGoalsSystem> _progressGoalsSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraDataSystem;
    bool _canSendNoAdsConverted = false;
};

/// Binds the reports of progress.
struct GalvoraProgressGoalsInstaller {
    static void InstallBindings(Container& container) { container.Bind<GalvoraProgressGoalsAdapter>(); }
};

} // namespace game
