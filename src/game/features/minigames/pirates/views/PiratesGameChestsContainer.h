#pragma once

#include "game/Game.h"

namespace game {

class IPiratesChestView;

/// Where a number of chests stand, and where the shuffle gathers them.
struct SlotsInfo {
    static void Describe(Type<SlotsInfo>& type);

    Ref<Node> Center;
    List<Ref<Node>> Slots;
};

/// The places for two to five chests.
class PiratesGameChestsContainer : public Component {
public:
    static void Describe(Type<PiratesGameChestsContainer>& type);

    /// Throws for any other count.
    SlotsInfo ChestSlots(int chestCount) const;
    /// Puts each chest into its slot.
    void SetChestParents(const List<Ref<IPiratesChestView>>& chests) const;

private:
    SlotsInfo _2ChestSlots;
    SlotsInfo _3ChestSlots;
    SlotsInfo _4ChestSlots;
    SlotsInfo _5ChestSlots;
};

} // namespace game
