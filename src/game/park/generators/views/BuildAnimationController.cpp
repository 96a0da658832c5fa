#include "game/park/generators/views/BuildAnimationController.h"

#include "engine/core/Time.h"
#include "engine/core/locale/Localization.h"
#include "engine/graphs/StateMachine.h"
#include "engine/render/Screen.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/MainMenu.h"
#include "game/park/effects/QuestProgressFxUseCases.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/views/BuildAnimationActions.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/animations/UIAnimations.h"

namespace game {

namespace {

constexpr float SecondsToSeeBanner = 1;

/// Without them the banner would flash up between any two menus.
constexpr float SecondsOfQuietBefore = 2;

} // namespace

DESCRIBE(BuildAnimationController) {
    INJECT(_container, _marketSystem, _uiSystem, _gameplaySystem, _tutorialSystem);
    FIELDS(_fireworksParticles, _widget, _nameLabel, _icon);
    type.Requires<StateMachine>();
}

void BuildAnimationController::Initialize() {
    if (_stateMachine) {
        return;
    }
    _stateMachine = GetComponent<StateMachine>();
    _slideHeight = static_cast<float>(Screen::Height()) / 2;
    _isWidgetVisible = true;
    Stop();
    HideWidget(0);
}

void BuildAnimationController::Play(const std::string& zoneId, const std::string& nameKey, const Action<>& onFinished) {
    // A celebration that is still running starts over for the new ride.
    KeepIfUnseen();
    Stop();
    const Ref<GeneratorControllerBase> ride = _marketSystem->FindController(zoneId);
    if (!ride) {
        Debug::LogError("No controller for for shop " + zoneId + ". Cancelling build animation.");
        return;
    }

    _onFinished = onFinished.Weakly();
    _isAnimating = true;
    _opening = {ride, nameKey};
    _secondsInSight = 0;
    Begin(_opening);
}

void BuildAnimationController::Stop() {
    _stateMachine->SetComponentEnabled(false);
    _isAnimating = false;
}

void BuildAnimationController::ShowWidget(float duration, const Action<>& onFinished) {
    if (std::exchange(_isWidgetVisible, true)) {
        onFinished();
        return;
    }
    _slide.Complete();
    _slide = NewSequence().Append(UIAnimations::ShowVerticalIn(*_widget, duration, -_slideHeight));
    _slide.SetLink(*this).AppendCallback(onFinished);
}

void BuildAnimationController::HideWidget(float duration, const Action<>& onFinished) {
    if (!std::exchange(_isWidgetVisible, false)) {
        onFinished();
        return;
    }
    _slide.Complete();
    _slide = NewSequence().Append(
        UIAnimations::HideVerticalOut(*_widget, duration, _slideHeight, /*isSameInDirection=*/false));
    _slide.SetLink(*this).AppendCallback(onFinished);
}

void BuildAnimationController::Finish() {
    const bool isFirstTime = _isAnimating;
    KeepIfUnseen();
    Stop();
    if (!isFirstTime) {
        return;
    }
    std::exchange(_onFinished, {})();
    // The menu that held the quests' progress back may have closed during the celebration.
    if (!_uiSystem->HasMenuVisible()) {
        _container->Resolve<QuestProgressFxUseCases>()->TryShowCache();
    }
}

void BuildAnimationController::OnUpdate() {
    if (_isAnimating && _isWidgetVisible && _gameplaySystem->IsRunning() && !_uiSystem->HasMenuVisible()) {
        _secondsInSight += Time::DeltaTime();
    }
    _secondsOfQuiet = !_unseen.IsEmpty() && IsParkQuiet() ? _secondsOfQuiet + Time::DeltaTime() : 0;
    if (_secondsOfQuiet >= SecondsOfQuietBefore && !_stateMachine->IsComponentEnabled()) {
        ShowAgain(_unseen.TakeAt(0));
    }
}

/// The tutorials wait until the greetings are over, so whoever does not want to stand among them asks whether they may.
bool BuildAnimationController::IsParkQuiet() const {
    return _gameplaySystem->IsRunning() && !_uiSystem->HasMenuVisible() && _tutorialSystem->AreTutorialSystemActive() &&
           _uiSystem->GetMainMenu().IsParkAtRest();
}

void BuildAnimationController::KeepIfUnseen() {
    if (_isAnimating && _secondsInSight < SecondsToSeeBanner) {
        _unseen.Add(_opening);
    }
}

/// Unless an expansion or a journey has taken the ride away.
void BuildAnimationController::ShowAgain(const Opening& opening) {
    const Ref<GeneratorControllerBase> ride = opening.ride;
    if (ride && _marketSystem->FindController(ride->Model()->id) == ride) {
        Begin(opening);
        _stateMachine->SwitchTo(0); // At once, or the graph could close an office that a tap opens just now.
    }
}

void BuildAnimationController::Begin(const Opening& opening) {
    _nameLabel->SetText(Localization::Get(opening.nameKey, "SHOPS"));
    _icon->SetSprite(Sprite::FindOrReport("icon_" + ToLower(opening.nameKey)));
    _stateMachine->SetComponentEnabled(true);
    PrepareActions();
    SetGraphVariable("RideView", opening.ride->View()->GetAnimationPosition());
    SetGraphVariable("FireworksParticles", _fireworksParticles->GetNode());
}

void BuildAnimationController::PrepareActions() {
    for (const Ref<StateAction>& action : _stateMachine->Actions()) {
        _container->InjectInto(*action);
        if (const Ref<BuildAnimationAction> own = action.As<BuildAnimationAction>()) {
            own->Controller = this;
        }
    }
}

void BuildAnimationController::SetGraphVariable(const std::string& name, const Ref<Node>& node) {
    if (const GraphNode* variable = _stateMachine->FindVariable<GraphNode>(name)) {
        variable->SetValue(node);
    }
}

} // namespace game
