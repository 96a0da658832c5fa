/*
 * Sends the pending boosters to the server, one try at a time, in a routine that looks once a
 * second whether the call has ended. Success is read from the user model's `boosters_converted`,
 * not from which callback came. The task completes whether or not the conversion worked.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallFactory.h"
#include "game/features/boosters/drafts/CallConvertBoostersToItems.h"
#include "game/features/boosters/drafts/DraftBoosterItemConversionService.h"
#include "game/park/model/GalvoreUserModel.h"

namespace game {

/// Turns the boosters of an old save into items. Those that cannot be converted now stay in the save for the next
/// start.
class TaskConvertBoostersToItems : public Task {
public:
    static constexpr int CONVERT_MAX_TRIES = 3;

    static void Describe(Type<TaskConvertBoostersToItems>& type);

protected:
    void DoStart() override { StartRoutine(Convert()); }

private:
    Routine Convert() {
        auto& pending = _conversionService->pendingData;
        // The flag is checked before each try, so a success ends the loop and a user converted
        // earlier makes no call.
        for (int tries = 0; pending && !_userModel->boosters_converted && tries < CONVERT_MAX_TRIES; ++tries) {
            const Promise<bool> hasEnded;
            const Ref<CallConvertBoostersToItems> call = _callFactory->Create<CallConvertBoostersToItems>();
            call->SetData(*pending);
            // Both callbacks resolve to the same value, as the promise marks the end of the call
            // and not its outcome.
            call->Call(Unowned([hasEnded] { hasEnded.Resolve(true); }),
                       Unowned([hasEnded] { hasEnded.Resolve(true); }));
            while (!hasEnded.IsResolved()) {
                co_await Seconds(1);
            }
        }
        if (_userModel->boosters_converted) {
            pending.reset();
        }
        Complete();
    }

    Inject<CallFactory> _callFactory;
    Inject<DraftBoosterItemConversionService> _conversionService;
    Inject<GalvoreUserModel> _userModel;
};

DESCRIBE(TaskConvertBoostersToItems) {
    INJECT(_callFactory, _conversionService, _userModel);
}

} // namespace game
