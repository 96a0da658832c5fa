#pragma once

#include "game/kernel/tasks/Task.h"

namespace game::modules {
class IPiggyBankSystem;
}
namespace game::quests {
class TutorialSystem;
}
namespace game::server {
class SaveSystem;
}
namespace game::ui {
class GalvoraUISystem;
}

namespace game::modules {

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

} // namespace game::modules
