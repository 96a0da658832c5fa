/*
 * Keeps the slots' labels in step with the power-up by listening to the use cases between
 * Initialize and Dispose. Slots are addressed by their position in the rewards list, the same
 * index the use cases take.
 */
#include "game/features/minigames/pachinko/slots/RewardViewsManager.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/slots/RewardView.h"

namespace game {

DESCRIBE(RewardViewsManager) {
    INJECT(_pachinkoUseCases);
    FIELDS(rewards);
}

void RewardViewsManager::Initialize() {
    // Dispose must undo this, or the use cases would go on notifying this component.
    _pachinkoUseCases->AddPowerupListener(*this);
}

void RewardViewsManager::Dispose() {
    _pachinkoUseCases->RemovePowerupListener(*this);
}

int RewardViewsManager::GetRewardsAmount() const {
    return rewards.Count();
}

Ref<RewardView> RewardViewsManager::GetRewardView(int index) const {
    if (!rewards.HasIndex(index)) {
        Debug::LogErrorFormat("#Pachinko# No reward with index {0} was set.", index);
        return nullptr;
    }
    return rewards[index];
}

void RewardViewsManager::RefreshViews() {
    for (const Ref<RewardView>& slot : rewards) {
        slot->Refresh();
    }
}

void RewardViewsManager::OnPowerupActivated() {
    RefreshViews();
    for (int index = 0; index < rewards.Count(); ++index) {
        // The labels are already new here; only slots that now pay play the effect, so one at 0
        // stays still.
        if (_pachinkoUseCases->GetRewardForIndex(index) > 0) {
            rewards[index]->PlayPrizeFX();
        }
    }
}

void RewardViewsManager::OnPowerupDeactivated() {
    RefreshViews();
}

} // namespace game
