// Not built yet: the season pass. It gathers no points, and its record is handed back as it was loaded.

#include "game/features/season_pass/ISeasonPassEventSystem.h"

#include "game/base/server/CallFactory.h"
#include "game/features/season_pass/SeasonPassCalls.h"

namespace game {

namespace {

// The three queries agree: no event is active, the list of controllers is empty and the current
// pass is null. A caller may test any of them, but must not use the current pass without a null
// check.
class PendingSeasonPassEventSystem : public ISeasonPassEventSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void SimulateOffline() override {}
    bool IsAnySeasonPassEventActive() const override { return false; }
    List<Ref<ISeasonPassEventController>> EventControllers() const override { return {}; }
    Ref<ISeasonPassEventController> GetCurrentSeasonPass() const override { return nullptr; }
    Ref<SeasonPassSystemPersistentData> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<SeasonPassSystemPersistentData>& record) override { _record.Keep(record); }

private:
    KeptRecord<SeasonPassSystemPersistentData> _record;
};

} // namespace

REGISTER(SeasonPassSystemPersistentData);

// The points are dropped, even when addToCache is true: they are not set aside for a later pass,
// and the kept record does not change. The variant with a particle does the same and shows no
// particle.
void SeasonPassPointsUseCases::AddPointsToCurrentSeasonPass(int points, bool addToCache, const std::string& sourceId) {}

void SeasonPassPointsUseCases::AddPointsToCurrentSeasonPassWithParticle(int points, bool addToCache,
                                                                        const std::string& sourceId) {}

void SeasonPassModuleInstaller::InstallBindings(Container& container) {
    container.Bind<ISeasonPassEventSystem>().To<PendingSeasonPassEventSystem>();
    container.Bind<SeasonPassPointsUseCases>();
    // The season pass's server calls are bound here along with the services, although neither the
    // system nor the use cases above make use of them.
    BindCalls<CallStartSeasonPassEvent, CallClaimSeasonPassReward, CallClaimAllSeasonPassRewards>(container);
}

} // namespace game
