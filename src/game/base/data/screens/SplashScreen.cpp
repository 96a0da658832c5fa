/*
 * Runs the boot screen: it resets itself on injection, then copies the scene's load progress to
 * the bar on each update. Errors appear in a popup, and Unlock also brings up the button that
 * enters the scene by hand.
 */
#include "game/base/data/screens/SplashScreen.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/settings/GameSettings.h"
#include "game/base/kernel/scenes/Kernel.h"

namespace game {

namespace {

constexpr int SceneToEnterId = 1;
constexpr float FadeInSeconds = 0.1f;
constexpr float FadeOutSeconds = 1;

} // namespace

DESCRIBE(SplashScreen) {
    INJECT(_gameSettings, _staticModel);
    FIELDS(progressBar, enterButton, popupError, popupErrorText, downloadingText, UI, _fadeGroup, _userIDLabel,
           _versionLabel);
    METHODS(OnEnterButtonClick);
}

void SplashScreen::OnInject() {
    // Called directly to reset the screen; it needs the injected kernel, so it cannot run earlier.
    OnInAnimationStart();
    RefreshUserInfo();
}

void SplashScreen::OnInAnimationStart() {
    // The base resets progress to 0, which reaches the bar through RefreshProgressUI.
    LoadingScreen::OnInAnimationStart();
    _sceneModel = _kernel->settings->GetSceneById(SceneToEnterId);
    enterButton->GetNode().SetActive(false);
    popupError->SetActive(false);
}

Tween SplashScreen::Show() {
    // The node is activated before the fade, or the fade would run unseen.
    return LoadingScreen::Show().Append(Tweens::Fade(*_fadeGroup, 1, FadeInSeconds).SetEase(Ease::Linear));
}

Tween SplashScreen::Hide() {
    // The reverse of Show: the node goes inactive only after the fade has ended.
    return NewSequence()
        .Append(Tweens::Fade(*_fadeGroup, 0, FadeOutSeconds).SetEase(Ease::Linear))
        .Append(LoadingScreen::Hide());
}

void SplashScreen::RefreshProgressUI() {
    progressBar->SetValue(progress);
}

void SplashScreen::RefreshUserInfo() {
    // Either may still be unset, and OnUpdate calls this again, so the labels fill in once both
    // are there.
    if (_gameSettings && _staticModel) {
        _versionLabel->SetText("v" + ToText(_gameSettings->APP_VERSION));
        _userIDLabel->SetText(_staticModel->LocalUserId());
    }
}

void SplashScreen::ShowError(const std::string& text) {
    popupError->SetActive(true);
    popupErrorText->SetText(text);
}

void SplashScreen::Unlock(const std::string& text) {
    ShowError(text);
    enterButton->GetNode().SetActive(true);
}

void SplashScreen::OnEnterButtonClick() {
    _kernel->MarksLoadingScreenAsShown();
    _kernel->EnterScene(_sceneModel, this);
}

void SplashScreen::OnUpdate() {
    RefreshUserInfo();
    // The scene forgets its progress once it is entered, and this screen has yet to fade.
    if (_sceneModel && _sceneModel->loadProgress > progress) {
        SetProgress(_sceneModel->loadProgress);
    }
}

} // namespace game
