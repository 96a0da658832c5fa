#include "game/base/kernel/tasks/Task.h"
#include "game/hud/MainMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// From here on the HUD may announce a completed quest.
class TaskAllowQuestPopup : public Task {
public:
    static void Describe(Type<TaskAllowQuestPopup>& type);

private:
    void DoStart() override {
        _uiSystem->GetMainMenu().SetCanShowQuestPopup(true);
        Complete();
    }

    Inject<GalvoraUISystem> _uiSystem;
};

DESCRIBE(TaskAllowQuestPopup) {
    INJECT(_uiSystem);
}

} // namespace game
