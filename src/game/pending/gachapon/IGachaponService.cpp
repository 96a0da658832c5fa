// Not built yet: the gachapon machine. Its record is handed back as it was loaded.

#include "game/features/gachapon/IGachaponService.h"

namespace game {

namespace {

// Runs no ticket clock: Tick() adds nothing, so the counts and the time left stay at 0.
class PendingGachaponService : public IGachaponService {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
    Ref<GachaponPersistentData> GeneratePersistentData() override { return _record.Get(); }
    // The record doesn't feed the counts below: even if it holds tickets, GachaponTickets()
    // returns 0.
    void LoadPersistentData(const Ref<GachaponPersistentData>& record) override { _record.Keep(record); }
    int GachaponTickets() const override { return 0; }
    // With 0 of 0 tickets, a test for "below the maximum" fails and one for "full" passes;
    // dividing one by the other would divide by zero.
    int MaxGachaponTickets() const override { return 0; }
    float TimeLeftTicketsGeneration() const override { return 0; }
    int GachaponTicketsGeneratedNext() const override { return 0; }

private:
    KeptRecord<GachaponPersistentData> _record;
};

} // namespace

REGISTER(GachaponPersistentData);

void GachaponModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IGachaponService>().To<PendingGachaponService>();
}

} // namespace game
