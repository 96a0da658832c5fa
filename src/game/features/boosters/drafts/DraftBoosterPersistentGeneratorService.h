#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class DraftBoostersPersistentModel : public PendingRecord {};

/// Saves and loads the drafted boosters.
class DraftBoosterPersistentGeneratorService : public virtual Object {
public:
    Ref<DraftBoostersPersistentModel> Save();
    void Load(const Ref<DraftBoostersPersistentModel>& record);

private:
    KeptRecord<DraftBoostersPersistentModel> _record;
};

/// Binds the draft boosters and what saves them.
struct DraftBoosterInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
