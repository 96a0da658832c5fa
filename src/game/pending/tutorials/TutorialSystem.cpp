// Not built yet: the tutorials. None ever plays.

#include "game/features/tutorials/TutorialSystem.h"

namespace game {

bool TutorialsController::IsPlaying(ETutorial tutorial) const {
    return false;
}

void TutorialsController::SendEventToController(const std::string& eventName) {}

void TutorialSystem::Initialize() {}

Ref<Tutorial> TutorialSystem::FindTutorial(ETutorial tutorial) const {
    return nullptr;
}

bool TutorialSystem::ShouldStartAnyTutorial() const {
    return false;
}

void TutorialSystem::StartTutorial() {}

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

} // namespace game
