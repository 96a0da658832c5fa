/*
 * Offers the save conversion as a greeting. TryShow asks the converter whether one is available,
 * opens the popup if so, and returns that same answer, so the caller knows whether anything was
 * shown.
 */
#include "game/boot/park/greetings/Greeting.h"
#include "game/boot/saves/SaveModeConverter.h"
#include "game/ui/PopupsSystem.h"

namespace game {

class TaskShowMigrationPopup : public Greeting {
public:
    static void Describe(Type<TaskShowMigrationPopup>& type) { INJECT(_saveModeConverter); }

private:
    bool TryShow() override {
        const bool isDue = _saveModeConverter->HasConversionAvailable();
        if (isDue) {
            _uiSystem->Popups->ShowMigrationPopup();
        }
        return isDue;
    }

    Inject<SaveModeConverter> _saveModeConverter;
};

REGISTER(TaskShowMigrationPopup);

} // namespace game
