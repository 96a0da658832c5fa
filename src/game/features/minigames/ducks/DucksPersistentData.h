#pragma once

#include "game/features/minigames/IMinigameController.h"

namespace game {

enum class eDuckSlotState { Covered, Failed, Succeed };
ENUM_NAMES(eDuckSlotState, Covered, Failed, Succeed);

struct DuckSlotPersistentData {
    static void Describe(Type<DuckSlotPersistentData>& type);

    int state = 0; ///< An `eDuckSlotState`.
    int realValue = 0;
    int triedValue = 0;
};

struct DuckLinePersistentData {
    static void Describe(Type<DuckLinePersistentData>& type);

    List<DuckSlotPersistentData> slots;
    int numberOfSlots = 0;
};

/// What the save keeps of the ducks. Without a current line, a new level begins.
class DucksPersistentData : public MinigamePersistentData {
public:
    static void Describe(Type<DucksPersistentData>& type);

    List<DuckLinePersistentData> cachedLines; ///< The earlier attempts, oldest first.
    DuckLinePersistentData currentLine;
    int numberOfSlots = 0;
    List<int> colorsSelected;
    List<int> slotsValuesAvailable;
    bool paidLine = false;
};

} // namespace game
