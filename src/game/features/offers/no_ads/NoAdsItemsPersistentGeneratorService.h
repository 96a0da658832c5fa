#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class NoAdsGroupPersistentModel : public PendingRecord {};

/// Saves and loads the running no-ads items.
class NoAdsItemsPersistentGeneratorService : public virtual Object {
public:
    Ref<NoAdsGroupPersistentModel> Save();
    void Load(const Ref<NoAdsGroupPersistentModel>& record);

private:
    KeptRecord<NoAdsGroupPersistentModel> _record;
};

} // namespace game
