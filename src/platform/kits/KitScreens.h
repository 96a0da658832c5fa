#pragma once

#include "engine/scene/Component.h"

namespace engine {
class Button;
class Label;
class Slider;
} // namespace engine

// What the desktop kits show in place of their vendors' screens.

namespace platform {

/// Shows a prefab over the whole game, whatever scenes come and go, until it is destroyed.
engine::Ref<engine::Node> OpenKitScreen(const std::string& prefabName);

/// While an ad or a dialog covers the game, the back key is not meant for the menus behind it.
bool IsGameCoveredByKit();

/// Has a kit do in a later frame what it was asked for: in the next one, unless the kit `isStuck`.
void RunInKit(const bool& isStuck, std::function<void()> work);

/// A window that any of its buttons closes. The back key declines it, unless it has to be answered.
class KitDialog : public engine::Component {
public:
    static void Describe(engine::Type<KitDialog>& type);

    /// `onAnswer` hears whether the accepting button was pressed.
    static KitDialog& Show(const std::string& prefabName, const engine::Action<bool>& onAnswer = {});
    /// For a dialog that asks about an amount.
    void SetFigure(const std::string& text);

protected:
    void OnUpdate() override;

private:
    engine::Routine Leave();
    void Answer(bool isAccepted);

    engine::Ref<engine::Button> _acceptButton;
    engine::Ref<engine::Button> _declineButton;
    engine::Ref<engine::Label> _figureLabel;
    bool _mustBeAnswered = false;
    engine::Action<bool> _onAnswer;
    engine::RoutineHandle _leaving;
};

/// Stands in for a full-screen ad: it counts down, and may be closed early.
class PlaceholderAd : public engine::Component {
public:
    static void Describe(engine::Type<PlaceholderAd>& type);

    /// `onWatched` comes before `onClosed`, and only when the countdown has run out.
    static void Show(float seconds, bool isRewarded, const engine::Action<>& onWatched,
                     const engine::Action<>& onClosed);

private:
    engine::Routine Play(float seconds, engine::Action<> onWatched);
    void Close();

    engine::Ref<engine::Button> _closeButton;
    engine::Ref<engine::Slider> _progressBar;
    engine::Ref<engine::Label> _secondsLabel;
    engine::Ref<engine::Node> _rewardHint;
    engine::Ref<engine::Node> _reward; ///< Waits at the end of the bar.
    engine::Ref<engine::Node> _thanks;
    engine::Action<> _onClosed;
};

} // namespace platform
