#include "game/modules/shared/tasks/TaskShowPiggyBank.h"

#include "game/modules/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/quests/tutorial/TutorialSystem.h"
#include "game/server/saves/MarketSaveModel.h"
#include "game/server/saves/SaveSystem.h"
#include "game/ui/core/GalvoraUISystem.h"

namespace game::modules {

DESCRIBE(TaskShowPiggyBank) {
    INJECT(_piggyBankSystem, _saveSystem, _tutorialSystem, _uiSystem);
}

void TaskShowPiggyBank::DoStart() {
    if (ShouldShow()) {
        _uiSystem->ShowPiggyBankMenu({this, &Task::Complete});
    } else {
        Complete();
    }
}

bool TaskShowPiggyBank::ShouldShow() const {
    const Ref<MarketSaveModel> save = _saveSystem->LastLoadedSaveModel;
    const bool hasPlayedBefore = save && save->timestamp >= 1;
    return _piggyBankSystem->IsBankActive() && _piggyBankSystem->CanBeClaimed() && hasPlayedBefore &&
           !_tutorialSystem->ShouldStartAnyEntryTutorial();
}

} // namespace game::modules
