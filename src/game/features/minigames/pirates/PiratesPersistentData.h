/*
 * Holds the saved state of a run: its points, its chests and how far it has come.
 */
#pragma once

#include "game/features/minigames/IMinigameController.h"

namespace game {

struct ChestContentPersistentData {
    static void Describe(Type<ChestContentPersistentData>& type);

    bool hasSkull = false;
    int points = 0;
    bool isOpened = false;
};

/// What the save keeps of a run.
class PiratesPersistentData : public MinigamePersistentData {
public:
    static void Describe(Type<PiratesPersistentData>& type);

    // A finished run has nothing left at stake: with 50 points saved, this gives 50 before
    // gameFinished is set and 0 after it.
    int PointsInPlay() const override { return gameFinished ? 0 : points; }

    int points = 0;
    int lastGoalCheckPoints = 0;
    List<ChestContentPersistentData> chestsContent;
    bool hasConsumedKey = false;
    bool gameFinished = false;
};

} // namespace game
