#pragma once

#include "game/Game.h"

namespace game {

class DraftBoosterItemConversionService;
class DraftBoosterSystem;

/// Boosters that an old save held outside the inventory.
struct DraftBoosterPersistentModel {
    static void Describe(Type<DraftBoosterPersistentModel>& type);

    std::string modelId;
    int quantity = 0;
    bool recently_adquired = false;
};

struct DraftBoosterGroupPersistentModel {
    static void Describe(Type<DraftBoosterGroupPersistentModel>& type);

    std::string park;
    float multiplier = 0;
    double remainingTime = 0;
    List<int> turns; ///< See `BoostTimes`.
};

/// What the save keeps of the boosters.
class DraftBoostersPersistentModel : public virtual Object {
public:
    static void Describe(Type<DraftBoostersPersistentModel>& type);

    std::optional<List<DraftBoosterPersistentModel>> draftBoostersModels; ///< Until they have been converted.
    List<DraftBoosterGroupPersistentModel> draftBoostersGroupModels;
};

/// Saves and loads the timers.
class DraftBoosterPersistentGeneratorService : public virtual Object {
public:
    static void Describe(Type<DraftBoosterPersistentGeneratorService>& type);

    Ref<DraftBoostersPersistentModel> Save();
    void Load(const Ref<DraftBoostersPersistentModel>& record);

private:
    Inject<DraftBoosterSystem> _system;
    Inject<DraftBoosterItemConversionService> _conversionService;
};

} // namespace game
