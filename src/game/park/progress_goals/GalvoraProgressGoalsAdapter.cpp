/*
 * Sends the player's progress goals to the server system together with the figures gathered for
 * them. Goals and events follow the same path: serialise the figures, reset them, then send. The
 * id of the current goal is kept in the preferences, apart from what is sent.
 */
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"

#include "engine/core/locale/Format.h"
#include "game/base/server/ProgressGoalsSystem.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

DESCRIBE(GalvoraProgressGoalsAdapter) {
    INJECT(_progressGoalsSystem, _progressGoalsExtraDataSystem);
}

// Both indices are padded with zeros to three digits, so island 2 and evolution 15 become "002"
// and "015". Changing the padding would make ids stored earlier differ from new ones.
std::string GalvoraProgressGoalsAdapter::GetEvolutionGoalID(int islandIndex, int evolutionIndex) {
    return Format(EVOLUTION_COMPLETED_FORMAT, fmt::format("{:03}", islandIndex), fmt::format("{:03}", evolutionIndex));
}

std::string GalvoraProgressGoalsAdapter::GetCurrentProgressGoalID() {
    // Until a goal has been stored, the first evolution of the first island counts as the current
    // one.
    return Preferences::GetString(CURRENT_PROGRESS_GOAL_KEY, GetEvolutionGoalID(0, 0));
}

void GalvoraProgressGoalsAdapter::SetCurrentProgressGoal(int islandIndex, int evolutionIndex) {
    Preferences::SetString(CURRENT_PROGRESS_GOAL_KEY, GetEvolutionGoalID(islandIndex, evolutionIndex));
}

void GalvoraProgressGoalsAdapter::SendStartEvent() {
    // Keeps a new player's first start from being counted as a second session.
    Preferences::SetInt(GameplaySystem::SameSessionKey, 1);
    SendProgressGoal(START_GOAL_ID);
}

void GalvoraProgressGoalsAdapter::SendEvolutionCompleted(int islandIndex, int evolutionIndex, const Action<>& onSuccess,
                                                         const Action<>& onFail) {
    SendProgressGoal(GetEvolutionGoalID(islandIndex, evolutionIndex), onSuccess, onFail);
    // Stored as soon as the goal is handed over, without waiting for either callback.
    SetCurrentProgressGoal(islandIndex, evolutionIndex);
}

void GalvoraProgressGoalsAdapter::SendProgressGoal(const std::string& goalId, const Action<>& onSuccess,
                                                   const Action<>& onFail) {
    // The figures must be read before the reset on the next line, which starts the count for the
    // next goal. Event figures are left alone, as they go out with the event's own goal.
    const std::string figures = _progressGoalsExtraDataSystem->GetSerializedData();
    _progressGoalsExtraDataSystem->ResetAllNonEventVariables();
    _progressGoalsSystem->SendGoalWithExtraData(goalId, figures, "", "", "", Unowned(onSuccess), Unowned(onFail));
}

void GalvoraProgressGoalsAdapter::TrySendEventCompletedProgressGoal(const Action<>& onSuccess, const Action<>& onFail) {
    // When there is no event data to send, neither callback is called, so a caller must not wait
    // for one.
    if (!_progressGoalsExtraDataSystem->CanSendEventData()) {
        return;
    }
    // The id and the figures are both copied out before the event's variables are reset, so the
    // send does not depend on what the reset clears.
    const std::string eventId = _progressGoalsExtraDataSystem->GetEventId();
    const std::string figures = _progressGoalsExtraDataSystem->GetEventSerializedData();
    _progressGoalsExtraDataSystem->ResetEventVariables();
    _progressGoalsSystem->SendEventCompletedWithExtraData(eventId, figures, "", "", "", Unowned(onSuccess),
                                                          Unowned(onFail));
}

void GalvoraProgressGoalsAdapter::SendNoAdsConverted() {
    if (_canSendNoAdsConverted) {
        _progressGoalsSystem->SendNoAdsConverted();
    }
}

} // namespace game
