/*
 * Picks the layout for a number of chests and puts the chests into its slots, the first chest into
 * the first slot. Each layout needs at least as many slots as its number of chests.
 */
#include "game/features/minigames/pirates/views/PiratesGameChestsContainer.h"

#include "game/features/minigames/pirates/views/PiratesChestView.h"

namespace game {

DESCRIBE(SlotsInfo) {
    FIELDS(Center, Slots);
}

DESCRIBE(PiratesGameChestsContainer) {
    FIELDS(_2ChestSlots, _3ChestSlots, _4ChestSlots, _5ChestSlots);
}

SlotsInfo PiratesGameChestsContainer::ChestSlots(int chestCount) const {
    return Map<int, SlotsInfo>{{2, _2ChestSlots}, {3, _3ChestSlots}, {4, _4ChestSlots}, {5, _5ChestSlots}}.At(
        chestCount);
}

void PiratesGameChestsContainer::SetChestParents(const List<Ref<IPiratesChestView>>& chests) const {
    const SlotsInfo layout = ChestSlots(chests.Count());
    for (int index = 0; index < chests.Count(); ++index) {
        Node& chest = chests[index]->SceneObject();
        chest.SetParent(layout.Slots[index], Keep::Local);
        // Clears what earlier moves left behind, so that the chest stands exactly as its slot
        // does.
        chest.SetLocalPosition({});
        chest.SetLocalRotation(NoRotation);
        chest.SetLocalScale(Vec3(1));
    }
}

} // namespace game
