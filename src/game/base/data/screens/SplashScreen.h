#pragma once

#include "game/base/data/screens/LoadingScreen.h"

namespace engine {
class Button;
class CanvasGroup;
class Label;
class Slider;
}
namespace game {

class GameSettings;
class IGameStaticModel;
class SceneModel;

/// The loading screen of the boot scene. It shows the version and the user's id, and leads into the park.
class SplashScreen : public LoadingScreen {
public:
    static void Describe(Type<SplashScreen>& type);

    void OnInject() override;
    void OnInAnimationStart() override;
    Tween Show() override;
    Tween Hide() override;
    void RefreshProgressUI() override;
    void RefreshUserInfo();

    void ShowError(const std::string& text);

    /// Shows the error, and a button with which to enter all the same.
    void Unlock(const std::string& text);
    void OnEnterButtonClick();

private:
    void OnStart() override { RefreshUserInfo(); }
    void OnUpdate() override;

    Inject<GameSettings> _gameSettings;
    Inject<IGameStaticModel> _staticModel;
    Ref<Slider> progressBar;
    Ref<Button> enterButton;
    Ref<Node> popupError;
    Ref<Label> popupErrorText;
    Ref<Label> downloadingText;
    Ref<Node> UI;
    Ref<CanvasGroup> _fadeGroup;
    Ref<Label> _userIDLabel;
    Ref<Label> _versionLabel;
    Ref<SceneModel> _sceneModel;
};

} // namespace game
