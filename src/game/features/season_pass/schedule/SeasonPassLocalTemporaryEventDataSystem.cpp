/*
 * Runs the seasons of several passes in turn by the server's clock. Once the cooldown is over,
 * each tick asks the checker of the next pass, unless an answer is still due, and a yes fixes the
 * season's times and activates the pass. Checkers and callbacks are matched by their index, so
 * each pass must register both, in the same order.
 */
#include "game/features/season_pass/schedule/SeasonPassLocalTemporaryEventDataSystem.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/server/ServerTimeController.h"

namespace game {

DESCRIBE(SeasonPassLocalTemporaryEventDataSystem) {
    INJECT(_serverTimeController, _gameDynamicModel);
}

void SeasonPassLocalTemporaryEventDataSystem::Initialize() {
    _checkers.Clear();
    _onChangeState.Clear();
    _state = {};
    _waitingResponse = false;
}

void SeasonPassLocalTemporaryEventDataSystem::SetOnChangeState(const Action<EventState>& onChangeState) {
    _onChangeState.Add(onChangeState.Weakly());
}

void SeasonPassLocalTemporaryEventDataSystem::SetEventConditionsChecker(const Ref<IEventConditionsChecker>& checker) {
    _checkers.Add(checker);
}

void SeasonPassLocalTemporaryEventDataSystem::Tick(float deltaTime) {
    const int now = _serverTimeController->GetServerTimestamp();
    if (_checkers.IsEmpty() || _waitingResponse || now <= _state.cooldownTimestamp) {
        return;
    }
    // Set before asking, because the checker may answer at once and both answers clear it.
    _waitingResponse = true;
    _checkers[NextPass()]->CheckEventStartActiveConditions(
        {this, &SeasonPassLocalTemporaryEventDataSystem::StartNextPass}, {this, [this] { _waitingResponse = false; }},
        now);
}

bool SeasonPassLocalTemporaryEventDataSystem::IsInActiveTime(int timestamp) const {
    return timestamp >= _state.startTimestamp && timestamp <= _state.endTimestamp;
}

int SeasonPassLocalTemporaryEventDataSystem::NextPass() const {
    // Keeps an index beyond the list usable: 3 with two passes gives 1. At least one checker must
    // be registered.
    return std::clamp(_state.currentIndex, 0, _checkers.Count() - 1);
}

void SeasonPassLocalTemporaryEventDataSystem::StartNextPass(int startTimestamp) {
    // An answer that nobody waits for, such as one that arrives after Initialize, starts nothing.
    if (!std::exchange(_waitingResponse, false)) {
        return;
    }
    const auto seconds = [this](const char* variable, int usual) {
        return static_cast<int>(_gameDynamicModel->GetVariableLong(variable, usual));
    };
    // Taken before the index moves on, so that the callback goes to the pass that was asked.
    const int pass = NextPass();
    _state.startTimestamp = startTimestamp;
    _state.endTimestamp = startTimestamp + seconds(DURATION_VARIABLE_ID, DEFAULT_DURATION);
    // A start at 1000 with a duration of 500 and a cooldown of 200 ends at 1500, and the next pass
    // is asked from 1701.
    _state.cooldownTimestamp = _state.endTimestamp + seconds(COOLDOWN_VARIABLE_ID, DEFAULT_COOLDOWN);
    _state.currentIndex = (_state.currentIndex + 1) % _checkers.Count();
    // Last, because the pass saves the park as it starts.
    _onChangeState[pass](EventState::ACTIVE);
}

} // namespace game
