// Not built yet: the rotating events. None ever runs.

#include "game/features/rotating_events/RotatingEventsService.h"

namespace game {

void RotatingEventsService::Tick(float deltaTime) {}

bool RotatingEventsService::hasEvent() const {
    return false;
}

bool RotatingEventsService::isEventActive() const {
    return false;
}

bool RotatingEventsService::CanEnter() const {
    return false;
}

bool RotatingEventsService::IsQuestEvent() const {
    return false;
}

// Null goes with hasEvent and isEventActive being false. Callers must check before they use either
// controller.
Ref<RotatingEventBaseController> RotatingEventsService::eventController() const {
    return nullptr;
}

Ref<IFakeRankingController> RotatingEventsService::rankingController() const {
    return nullptr;
}

// The score is not sent, even when force is true. onError runs before the method returns, so a
// caller that waits for an answer is not left hanging.
void RotatingEventRankingService::UpdateRankingScore(const std::string& id, int minScoreToRank, double score,
                                                     bool force, const Action<>& onSuccess, const Action<>& onError) {
    onError();
}

void RotatingEventsInstaller::InstallBindings(Container& container) {
    container.Bind<RotatingEventsService>();
    container.Bind<RotatingEventRankingService>();
}

void RotatingEventsService::Initialize() {}

// Stays false even when the loaded record names an island in currentEventIslandID, so a saved
// event does not bring its island back.
bool RotatingEventsService::shouldLoadEventIsland() const {
    return false;
}

void RotatingEventsService::CheckAnalytics() {}

Ref<RotatingEventSaveModel> RotatingEventsService::GetSaveModel() {
    return _record.Get();
}

// GetSaveModel hands this record back, so saving does not lose the island id that was loaded.
void RotatingEventsService::Load(const Ref<RotatingEventSaveModel>& record) {
    _record.Keep(record);
}

DESCRIBE(RotatingEventSaveModel) {
    FIELDS(currentEventIslandID);
}

double RotatingEventsService::CurrentProgress() const {
    return 0;
}

} // namespace game
