#include "game/kernel/tasks/Task.h"
#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/hud/main/MainMenu.h"

namespace game::quests {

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

} // namespace game::quests
