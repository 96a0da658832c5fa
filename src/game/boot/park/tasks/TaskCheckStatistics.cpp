/*
 * Walks the islands of the market model and records how far each has evolved, correcting the model
 * itself on the way.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

constexpr double AbsentStatistic = -1;

} // namespace

/// Brings the evolution statistics up to the islands, and counts the islands left behind as fully evolved.
class TaskCheckStatistics : public Task {
public:
    static void Describe(Type<TaskCheckStatistics>& type);

protected:
    void DoStart() override {
        RaiseStatistic(QuestConstants::REACH_EVOLUTION, _marketSystem->CurrentIslandModel()->evolution);
        for (const auto& [id, island] : _marketSystem->Model()->islands) {
            if (_marketSystem->GetNonEventIndexIslandPark(id) < _marketSystem->CurrentParkIndex()) {
                // This changes the model, and must come before the line that records the island.
                // With the current park at index 2, islands in parks 0 and 1 are set to their
                // maximum.
                island->evolution = island->MaxEvolutionLevel();
            }
            RaiseStatistic(QuestConstants::GetReachEvolutionInIsland(id), island->evolution);
        }
        Complete();
    }

private:
    void RaiseStatistic(const std::string& name, int evolution) {
        // A statistic only rises: 3 stays 3 when the evolution is 2. Absent reads as -1, so even
        // evolution 0 is recorded.
        if (_marketSystem->GetStatistic(name, AbsentStatistic) < evolution) {
            _marketSystem->SetStatistic(name, evolution);
        }
    }

    Inject<MarketSystem> _marketSystem;
};

DESCRIBE(TaskCheckStatistics) {
    INJECT(_marketSystem);
}

} // namespace game
