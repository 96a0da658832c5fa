#include "game/park/ui/base/GeneratorMenu.h"

#include "engine/core/Time.h"
#include "engine/input/Gestures.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/hud/header/Header.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/ui/camera/ICameraMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/utils/Parallax.h"

namespace game {
namespace {

constexpr float HudSeconds = 0.2f;
constexpr double ImpatientSeconds = 1;

} // namespace

DESCRIBE(GeneratorMenu) {
    INJECT(_cameraMenuUIService, _input);
    FIELDS(_defaultCameraCenterzoom);
    PARTS(_parallaxEffect);
}

void GeneratorMenu::SetData(const std::string& generatorId) {
    _cameraMenuUIService->CenterCameraOnGenerator(generatorId, _defaultCameraCenterzoom);
    SetDataInternal(generatorId);
}

/// Also when a window over it has closed.
void GeneratorMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    ExpectImpatience();
    Listen(Gestures::Current().touchStart, {this, &GeneratorMenu::OnTouch});
    Listen(Gestures::Current().simpleTap, {this, &GeneratorMenu::OnTap});
    Listen<MoneyVanClaimedEvent>(*MessageBus, {this, &GeneratorMenu::ExpectImpatience});
}

/// Who has tapped the building, a window over the menu or a food truck beside it may do so again before he sees the
/// answer.
void GeneratorMenu::ExpectImpatience() {
    _impatientUntil = Time::RealSinceStart() + ImpatientSeconds;
}

/// The income's breakdown goes as soon as it is touched, so before a slow tap has ended.
void GeneratorMenu::OnTouch(const Gesture&) {
    if (UiSystem->GetHeader().IsProfitsTooltipVisible()) {
        ExpectImpatience();
    }
}

void GeneratorMenu::OnTap(const Gesture& tap) {
    const bool isMeantForOther = tap.isOverUI || _input->IsFilterEnabled() || Time::RealSinceStart() < _impatientUntil;
    if (!isMeantForOther && CanClose()) {
        _audioSystem->Play(Sounds::Click);
        OnCloseButtonClicked();
    }
}

void GeneratorMenu::PreShow() {
    UiSystem->HideMainMenu(HudSeconds);
}

void GeneratorMenu::PreHide() {
    UiSystem->ShowMainMenu(HudSeconds);
    _cameraMenuUIService->ResetCenterCamera();
}

} // namespace game
