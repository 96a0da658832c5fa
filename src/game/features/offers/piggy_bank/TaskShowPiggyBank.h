#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class GalvoraUISystem;
class IPiggyBankSystem;
class SaveSystem;
class TutorialSystem;

/// Offers a piggy bank that is ready to a returning player, and waits until its menu has been closed.
class TaskShowPiggyBank : public Task {
public:
    static void Describe(Type<TaskShowPiggyBank>& type);

protected:
    void DoStart() override;

private:
    bool ShouldShow() const;

    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<SaveSystem> _saveSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
