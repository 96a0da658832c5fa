// Not built yet: the quests of the rotating events. Their record is handed back as it was loaded.

#include "game/features/rotating_events/IRotatingEventQuestsSystem.h"

namespace game {

namespace {

class PendingRotatingEventQuestsSystem : public IRotatingEventQuestsSystem {
public:
    bool IsEventActive() const override { return false; }
    // Read together with IsEventActive: 0 here comes with no event running, not with a new set of
    // quests that is due now.
    int TimeUntilNextQuests() const override { return 0; }
    void RefreshQuestsProgress() override {}
    // The controller is not stored, so this system holds no reference to the event after the call.
    void Initialize(const Ref<RotatingEventBaseController>& eventController) override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
    Ref<RotatingEventQuestsPersistentModel> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<RotatingEventQuestsPersistentModel>& record) override { _record.Keep(record); }
    bool HasPremiumPass() const override { return false; }
    // The id is ignored and nothing is paid. The claimable count stays at 0 and the kept record is
    // unchanged, so a claim leaves no trace in the save.
    void ClaimQuest(const std::string& questId) override {}
    void ClaimAllQuest() override {}
    int ClaimableQuestsAmount() const override { return 0; }
    List<Ref<IRotatingEventQuestController>> Quests() const override { return {}; }

private:
    KeptRecord<RotatingEventQuestsPersistentModel> _record;
};

} // namespace

void RotatingEventQuestsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IRotatingEventQuestsSystem>().To<PendingRotatingEventQuestsSystem>();
}

REGISTER(RotatingEventQuestsPersistentModel);

} // namespace game
