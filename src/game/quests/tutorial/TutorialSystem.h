#pragma once

#include "game/quests/tutorial/ETutorial.h"

namespace game::quests {

/// Runs the tutorials.
class TutorialsController : public virtual Object {
public:
    bool IsPlaying(ETutorial tutorial) const;
};

/// Guides the player through what is new.
class TutorialSystem : public Component {
public:
    /// Empty while no tutorials are loaded.
    Ref<TutorialsController> Controller() const;
    bool IsCompleted(ETutorial tutorial) const;
    bool IsAnyTutorialRunning() const;
    /// The very first tutorial, during which the park runs at a pace of its own.
    bool IsBasicTutorialPlaying() const {
        return tutorialsActive && Controller() && Controller()->IsPlaying(ETutorial::Basic);
    }
    bool tutorialsActive = false;
    bool ShouldStartAnyEntryTutorial() const;
};

} // namespace game::quests
