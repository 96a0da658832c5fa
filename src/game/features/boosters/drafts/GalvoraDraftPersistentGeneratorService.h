/*
 * Defines the record of the drafts in a save and the service that fills and reads it. Each part
 * holds a draft's id, its candidates and its last reset, which is enough to restore the offer and
 * its countdown without drawing again.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GalvoraDraftSystem;

struct DraftPersistentModel {
    static void Describe(Type<DraftPersistentModel>& type);

    std::string modelId;
    Map<std::string, int> candidates;
    // Server time. Loading passes it on unchanged, so an old stamp makes the draft overdue at the
    // next second.
    int lastResetTimeStamp = 0;
};

/// What the save keeps of the drafts.
class DraftsPersistentModel : public virtual Object {
public:
    static void Describe(Type<DraftsPersistentModel>& type);

    DraftPersistentModel premimumResearchesPersistentModel; ///< Saves spell it so.
    DraftPersistentModel draftBoostersPersistentModel;
};

/// Saves and loads the drafts.
class GalvoraDraftPersistentGeneratorService : public virtual Object {
public:
    static void Describe(Type<GalvoraDraftPersistentGeneratorService>& type);

    Ref<DraftsPersistentModel> Save();
    void Load(const Ref<DraftsPersistentModel>& record);

private:
    DraftPersistentModel Serialize(const std::string& modelId) const;
    void Deserialize(const DraftPersistentModel& draft);

    Inject<GalvoraDraftSystem> _draftSystem;
};

} // namespace game
