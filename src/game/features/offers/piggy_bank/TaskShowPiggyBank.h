#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class GalvoraUISystem;
class IPiggyBankSystem;
class PiggyBankClaimService;
class SaveSystem;
class TutorialSystem;

/// Offers a piggy bank that is ready to a returning player, and waits until its menu has been closed. It also
/// asks for the gems that an earlier one still owes.
class TaskShowPiggyBank : public Task {
public:
    static void Describe(Type<TaskShowPiggyBank>& type);

protected:
    void DoStart() override;

private:
    bool ShouldShow() const;

    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<PiggyBankClaimService> _claimService;
    Inject<SaveSystem> _saveSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
