#pragma once

#include "engine/ui/events/PointerEvent.h"
#include "game/Game.h"

namespace game {

class AudioSystem;
class IMessageBus;
class TutorialSystem;

/// What both families of buttons do about a click besides raising it: they sound, and they tell a running tutorial.
class ButtonFeedback {
public:
    static constexpr const char* DefaultClickSound = "ui_button_click";

    static void Describe(Type<ButtonFeedback>& type);

protected:
    void PlayClip(const std::string& soundName) const;
    bool IsTutorialRunning() const;

    /// Tutorials wait for buttons by the names of their nodes.
    void ReportClickToTutorial(const Node& button) const;

    /// The finger has slipped off, so its release is no tap for a tutorial either, unless a held button has clicked.
    /// Without a tutorial it may still click the engine's button, from which a press can shrink away on the rim.
    void GiveUp(PointerEvent& event) const { event.isEligibleForClick &= _hasClicked || !IsTutorialRunning(); }

    Inject<AudioSystem> _soundService;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IMessageBus> _messageBus;
    bool _hasClicked = false; ///< During the latest press.
};

} // namespace game
