// Not built yet: the draft boosters. None is ever active.

#include "game/features/boosters/drafts/DraftBoosterSystem.h"

namespace game {

// Leaves the game's numbers as they are: no groups, no time remaining, and multipliers that change
// nothing.
List<Ref<DraftBoosterGroupModel>> DraftBoosterSystem::GetActiveBoosterGroupModels() const {
    return {};
}

// 1 is the neutral factor: 50 times 1 stays 50, where 0 would wipe it out.
float DraftBoosterSystem::GetTotalBoosterMultiplier() const {
    return 1;
}

void DraftBoosterSystem::Initialize() {}

void DraftBoosterSystem::Tick(float deltaTime) {}

void DraftBoosterSystem::SimulateOffline() {}

void DraftBoosterSystem::ResetEventGroupModels() {}

float DraftBoosterSystem::GetGoldenGatesMultiplier() const {
    return 1;
}

int DraftBoosterSystem::GetMinimalBoosterRemainingTime() const {
    return 0;
}
// onSuccess is never called, because no item is consumed.
void DraftBoosterSystem::ConsumeBoosterItem(const std::string& itemId, const Action<>& onSuccess) {}

} // namespace game
