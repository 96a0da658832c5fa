#pragma once

#include "game/boot/saves/GeneratorSaveModel.h"

namespace game {

class GalvoraGameStaticModelProvider;
class PrestigeSaveModel;
class SaveModel;

/// The saved state of one island.
class IslandSaveModel : public virtual Object {
public:
    static void Describe(Type<IslandSaveModel>& type);

    /// An island as it is when first reached, and again after every evolution: one ride and nothing else.
    static Ref<IslandSaveModel> CreateInitialModel(const GalvoraGameStaticModelProvider& staticModel,
                                                   const std::string& templateId);
    static Ref<IslandSaveModel> CreateFromOld(const SaveModel& old);

    /// The record of a zone, which is added unbuilt when the island lacks it.
    GeneratorSaveModel& GetOrAddZone(const std::string& zoneId);

    std::string id;
    int evolution = 0;
    int currentArena = 0;
    int lastTimeVisited = 0; ///< In server seconds; 0 for never.
    double money = 0;
    double accumulatedMoney = 0;
    double recordMoney = 0;
    double moneyOnPockets = 0; ///< Only of converted saves.
    Map<std::string, Ref<GeneratorSaveModel>> zones;
    double evolutionMultiplier = 1;
    int shopsBuilded = 0;
    int customersServed = 0;
    Ref<PrestigeSaveModel> prestigeSaveModel;
    bool claimedFinishReward = false;
};

} // namespace game
