#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class SeasonPassQuestsPersistentData : public PendingRecord {};

/// The quests that earn points for the season pass.
class ISeasonPassQuestsService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual Ref<SeasonPassQuestsPersistentData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<SeasonPassQuestsPersistentData>& record) = 0;
    virtual int QuestToClaimAmount() const = 0;
};

/// Binds the season pass's quests.
struct SeasonPassGameInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
