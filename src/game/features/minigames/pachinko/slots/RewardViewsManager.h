#pragma once

#include "game/features/minigames/pachinko/PachinkoMinigameController.h"

namespace game {

class PachinkoUseCases;
class RewardView;

/// The row of slots, whose labels follow the power-up.
class RewardViewsManager : public Component, public IPachinkoMinigameControllerPowerupEventsListener {
public:
    static void Describe(Type<RewardViewsManager>& type);

    void Initialize();
    void Dispose();

    int GetRewardsAmount() const;
    /// An index without a slot is logged, and gives nothing.
    Ref<RewardView> GetRewardView(int index) const;
    void RefreshViews();
    void OnPowerupActivated() override;
    void OnPowerupDeactivated() override;

private:
    Inject<PachinkoUseCases> _pachinkoUseCases;
    List<Ref<RewardView>> rewards;
};

} // namespace game
