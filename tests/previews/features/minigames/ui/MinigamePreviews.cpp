/*
 * Works out whether a preview's next reward is the last one.
 */
#include "previews/features/minigames/ui/MinigamePreviews.h"

namespace game {

bool TestMinigameRewardsUIModel::IsOnLastReward() const {
    return totalRewardsAmount == rewardsCollected + 1;
}

} // namespace game
