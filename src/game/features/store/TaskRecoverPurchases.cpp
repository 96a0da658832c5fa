#include "game/base/kernel/tasks/Task.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/InAppSystem.h"

namespace game {

/// Delivers and presents what the player paid for just before the game last ended, and later on what the store has
/// charged for after its time.
class TaskRecoverPurchases : public Task {
public:
    static void Describe(Type<TaskRecoverPurchases>& type);

private:
    void DoStart() override {
        _inAppSystem->paidLate.RemoveAllOf(this);
        _inAppSystem->paidLate.Add({this, [this] { Recover({}); }});
        Recover({this, &Task::Complete});
    }

    void Recover(const Action<>& onShown) {
        const auto show = [this, onShown](const GachaPrizes& prizes) {
            if (prizes.IsEmpty()) {
                onShown();
            } else {
                _rewardsUIService->ShowRewards(prizes, onShown);
            }
        };
        _adapter->RecoverPurchases({this, show});
    }

    Inject<InAppSystem> _inAppSystem;
    Inject<IGalvoraInAppPurchaseAdapter> _adapter;
    Inject<IRewardsUIService> _rewardsUIService;
};

DESCRIBE(TaskRecoverPurchases) {
    INJECT(_inAppSystem, _adapter, _rewardsUIService);
}

} // namespace game
