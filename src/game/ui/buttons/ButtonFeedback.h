#pragma once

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

    Inject<AudioSystem> _soundService;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IMessageBus> _messageBus;
};

} // namespace game
