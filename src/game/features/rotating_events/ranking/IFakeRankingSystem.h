#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class FakeRankingSystemPersistentModel : public PendingRecord {};

/// The player's place in one ranking.
class IFakeRankingController : public virtual Object {
public:
    virtual void AddPoints(double points) = 0;
    virtual void RefreshDifficulty(int difficulty) = 0;
    virtual int GetLocalUserPosition() const = 0;
};

/// The minigames' rankings against generated players.
class IFakeRankingSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual Ref<FakeRankingSystemPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<FakeRankingSystemPersistentModel>& record) = 0;
};

/// Binds the rankings against made-up rivals.
struct FakeRankingModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
