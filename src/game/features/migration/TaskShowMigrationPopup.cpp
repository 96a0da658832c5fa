#include "game/boot/park/greetings/ParkPopupTask.h"
#include "game/boot/saves/SaveModeConverter.h"
#include "game/ui/PopupsSystem.h"

namespace game {

class TaskShowMigrationPopup : public ParkPopupTask {
public:
    static void Describe(Type<TaskShowMigrationPopup>& type);

private:
    bool TryShow() override {
        if (!_saveModeConverter->HasConversionAvailable() || MustStartTutorial()) {
            return false;
        }
        _uiSystem->Popups->ShowMigrationPopup();
        return true;
    }

    Inject<SaveModeConverter> _saveModeConverter;
};

DESCRIBE(TaskShowMigrationPopup) {
    INJECT(_saveModeConverter);
}

} // namespace game
