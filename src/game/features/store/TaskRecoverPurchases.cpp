#include "game/base/kernel/tasks/Task.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"

namespace game {

/// Delivers and presents what the player paid for just before the game last ended.
class TaskRecoverPurchases : public Task {
public:
    static void Describe(Type<TaskRecoverPurchases>& type);

private:
    void DoStart() override { _adapter->RecoverPurchases({this, &TaskRecoverPurchases::ShowPrizes}); }

    void ShowPrizes(const GachaPrizes& prizes) {
        if (prizes.IsEmpty()) {
            Complete();
        } else {
            _rewardsUIService->ShowRewards(prizes, {this, &Task::Complete});
        }
    }

    Inject<IGalvoraInAppPurchaseAdapter> _adapter;
    Inject<IRewardsUIService> _rewardsUIService;
};

DESCRIBE(TaskRecoverPurchases) {
    INJECT(_adapter, _rewardsUIService);
}

} // namespace game
