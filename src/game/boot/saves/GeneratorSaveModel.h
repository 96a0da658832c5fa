/*
 * Holds the saved values of one zone of an island, with the defaults that a newly added zone
 * starts from.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// One generator in the save. Its fields are listed in `IslandSaveModel.cpp`.
class GeneratorSaveModel : public virtual Object {
public:
    static void Describe(Type<GeneratorSaveModel>& type);

    // `GetOrAddZone` gives `id` and `templateId` the same value, the key of the zone in its
    // island's map.
    std::string id;
    std::string templateId;
    // 0 is unbuilt. A new island sets 1 on the first zone of each kind.
    int level = 0;
    int productIndex = 0;
    int employeesBought = 0;
    int employeesGifted = 0;
    double speedMultiplier = 1;
    double costMultiplier = 1;
    double productionMultiplier = 1;
    int speedLevel = 1;
    int maxPeopleInQueue = 4;
    int camerasBought = 0;
    int securityBought = 0;
    bool isVaultFull = false;
    float vaultSeconds = 0;
    int researchLevel = 0;
    Array<float> employeesTimeLeft;
    std::string manager;
    bool firstBuildResearchCompleted = false;
    int firstBuildConstructionEndTimestamp = 0;
    Array<int> constructionMilestonesResearched;
    int constructionMilestoneInProgressLevel = -1;
    int constructionMilestoneEndTimestamp = 0;
};

} // namespace game
