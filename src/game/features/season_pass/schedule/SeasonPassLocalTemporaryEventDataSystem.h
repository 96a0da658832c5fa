#pragma once

#include "game/features/season_pass/SeasonPassPersistentData.h"
#include "game/features/season_pass/schedule/ITemporaryEventData.h"

namespace game {

class IGameDynamicModel;
class ServerTimeController;

/// Runs the "LOCAL" passes one after another, round and round, with a pause between two. Their order is that in which
/// they register. It waits for ever on a pass that may not start.
class SeasonPassLocalTemporaryEventDataSystem : public ITemporaryEventData {
public:
    // In seconds, unless the player's variables say otherwise.
    static constexpr int DEFAULT_DURATION = 2592000;
    static constexpr int DEFAULT_COOLDOWN = 86400;
    static constexpr const char* DURATION_VARIABLE_ID = "season_pass_local_duration";
    static constexpr const char* COOLDOWN_VARIABLE_ID = "season_pass_local_cooldown";

    static void Describe(Type<SeasonPassLocalTemporaryEventDataSystem>& type);

    /// Forgets the passes, and any answer that is still to come.
    void Initialize();
    void SetOnChangeState(const Action<EventState>& onChangeState) override;
    void SetEventConditionsChecker(const Ref<IEventConditionsChecker>& checker) override;
    void Tick(float deltaTime);

    /// Never: all the passes share this source, and it cannot answer for one of them.
    bool IsActive() const override { return false; }
    int StartActiveTimestamp() const override { return _state.startTimestamp; }
    int ShouldEndActiveTimestamp() const override { return _state.endTimestamp; }
    bool IsInActiveTime(int timestamp) const override;

    SeasonPassLocalTemporaryEventPersistentData GeneratePersistentData() const { return _state; }
    void LoadPersistentData(const SeasonPassLocalTemporaryEventPersistentData& record) { _state = record; }

private:
    int NextPass() const;
    void StartNextPass(int startTimestamp);

    Inject<ServerTimeController> _serverTimeController;
    Inject<IGameDynamicModel> _gameDynamicModel;

    List<Weak<IEventConditionsChecker>> _checkers;
    List<Action<EventState>> _onChangeState;
    SeasonPassLocalTemporaryEventPersistentData _state;
    bool _waitingResponse = false;
};

} // namespace game
