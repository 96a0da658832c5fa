// Not built yet: the managers' events. None ever runs.

#include "game/features/managers_event/IManagersEventsService.h"

namespace game {

namespace {

// Its answers agree with each other: CurrentEvent() is null while HasActiveEvent() is false, so
// callers that test the latter first never reach the null.
class PendingManagersEventsService : public IManagersEventsService {
public:
    void Initialize() override {}
    void Dispose() override {}
    bool HasActiveEvent() const override { return false; }
    Ref<IWeekdayEventController> CurrentEvent() const override { return nullptr; }
    // A probability of 0 rules the special client out.
    float GetSpecialClientProbability() const override { return 0; }
    ManagerEventPointsData GetPointsGenerated(int visitorId, const std::string& generatorId) const override {
        // The same result for every visitor and generator, as neither id is read.
        return {};
    }
    bool IsServiceAvailable() const override { return false; }
};

} // namespace

void ManagersEventsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IManagersEventsService>().To<PendingManagersEventsService>();
}

} // namespace game
