#include "game/quests/tutorial/TutorialSystem.h"

namespace game::quests {

bool TutorialsController::IsPlaying(ETutorial tutorial) const {
    return false;
}

REGISTER(TutorialSystem);

Ref<TutorialsController> TutorialSystem::Controller() const {
    return nullptr;
}

bool TutorialSystem::IsCompleted(ETutorial tutorial) const {
    // The vans, the investors, the boosters and the vaults wait for these.
    return tutorial == ETutorial::FinishBasic || tutorial == ETutorial::UpgradeShop ||
           tutorial == ETutorial::BuildBackery;
}

bool TutorialSystem::ShouldStartAnyEntryTutorial() const {
    return false;
}

bool TutorialSystem::IsAnyTutorialRunning() const {
    return false;
}

} // namespace game::quests
