#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class DraftsPersistentModel : public PendingRecord {};

/// Saves and loads the drafts.
class GalvoraDraftPersistentGeneratorService : public virtual Object {
public:
    Ref<DraftsPersistentModel> Save();
    void Load(const Ref<DraftsPersistentModel>& record);

private:
    KeptRecord<DraftsPersistentModel> _record;
};

} // namespace game
