// Not built yet: the season pass's quests. Their record is handed back as it was loaded.

#include "game/features/season_pass/ISeasonPassQuestsService.h"

namespace game {

namespace {

class PendingSeasonPassQuestsService : public ISeasonPassQuestsService {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
    Ref<SeasonPassQuestsPersistentData> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<SeasonPassQuestsPersistentData>& record) override { _record.Keep(record); }
    int QuestToClaimAmount() const override { return 0; }

private:
    KeptRecord<SeasonPassQuestsPersistentData> _record;
};

} // namespace

REGISTER(SeasonPassQuestsPersistentData);

void SeasonPassGameInstaller::InstallBindings(Container& container) {
    container.Bind<ISeasonPassQuestsService>().To<PendingSeasonPassQuestsService>();
}

} // namespace game
