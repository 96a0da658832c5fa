#include "game/base/kernel/tasks/Task.h"
#include "game/boot/park/ParkActivity.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

/// From now on, tells the player when the park can no longer be saved. A disk that stays full is mentioned once.
class TaskWarnOfFailedSaves : public Task {
public:
    static void Describe(Type<TaskWarnOfFailedSaves>& type);

protected:
    void DoStart() override {
        StartRoutine(Watch());
        Complete();
    }

private:
    Routine Watch() {
        while (true) {
            co_await Until([this] { return _saveSystem->HasNewFailure() && _parkActivity->IsIdle(); });
            _saveSystem->OnFailureMentioned();
            _popups->ShowLabelPopup("UI_SAVE_FAILED_TITLE", "UI_SAVE_FAILED_DESC");
        }
    }

    Inject<SaveSystem> _saveSystem;
    Inject<ParkActivity> _parkActivity;
    Inject<PopupsSystem> _popups;
};

DESCRIBE(TaskWarnOfFailedSaves) {
    INJECT(_saveSystem, _parkActivity, _popups);
}

} // namespace game
