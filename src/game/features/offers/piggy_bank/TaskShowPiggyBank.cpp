#include "game/features/offers/piggy_bank/TaskShowPiggyBank.h"

#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankClaimService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(TaskShowPiggyBank) {
    INJECT(_piggyBankSystem, _claimService, _saveSystem, _tutorialSystem, _uiSystem);
}

void TaskShowPiggyBank::DoStart() {
    _claimService->RetryOwedGems();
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

} // namespace game
