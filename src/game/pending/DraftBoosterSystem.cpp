/*
 * Has no boosters to offer: the list of groups is empty, and neither ticks nor offline time change
 * that.
 */
#include "game/modules/shared/drafts/DraftBoosterSystem.h"

namespace game::modules {

List<Ref<DraftBoosterGroupModel>> DraftBoosterSystem::GetActiveBoosterGroupModels() const {
    return {};
}

float DraftBoosterSystem::GetTotalBoosterMultiplier() const {
    // A factor of 1 leaves a product unchanged, where 0 would wipe it out.
    return 1;
}

void DraftBoosterSystem::Initialize() {}

void DraftBoosterSystem::Tick(float deltaTime) {}

void DraftBoosterSystem::SimulateOffline() {}

} // namespace game::modules
