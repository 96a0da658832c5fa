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
#include "game/park/generators/model/GeneratorModelBase.h"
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
    _opening = {ride->Model(), nameKey};
    _secondsInSight = 0;
    Begin(*ride, nameKey);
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
    if (_isAnimating && _isWidgetVisible && _gameplaySystem->IsRunning() && !IsCovered()) {
        _secondsInSight += Time::DeltaTime();
    }
    _secondsOfQuiet = !_unseen.IsEmpty() && IsParkQuiet() ? _secondsOfQuiet + Time::DeltaTime() : 0;
    if (_secondsOfQuiet >= SecondsOfQuietBefore && !_stateMachine->IsComponentEnabled()) {
        ShowAgain(_unseen.TakeAt(0));
    }
}

/// The host stands before the banner, too.
bool BuildAnimationController::IsCovered() const {
    const Ref<TutorialsController> tutorials = _tutorialSystem->Controller();
    return _uiSystem->HasMenuVisible() || (tutorials && tutorials->IsDialogVisible());
}

/// The tutorials are off until the greetings are over.
bool BuildAnimationController::IsParkQuiet() const {
    return _gameplaySystem->IsRunning() && !_uiSystem->HasMenuVisible() && _tutorialSystem->AreTutorialSystemActive() &&
           _uiSystem->GetMainMenu().IsParkAtRest();
}

void BuildAnimationController::KeepIfUnseen() {
    if (_isAnimating && _secondsInSight < SecondsToSeeBanner) {
        _unseen.Add(_opening);
    }
}

/// Unless an expansion or a journey has taken the ride away. The new park has new models, but may use its controller.
void BuildAnimationController::ShowAgain(const Opening& opening) {
    const Ref<GeneratorModelBase> model = opening.ride;
    const Ref<GeneratorControllerBase> ride = model ? _marketSystem->FindController(model->id) : nullptr;
    if (ride && ride->Model() == model) {
        Begin(*ride, opening.nameKey);
        _stateMachine->SwitchTo(0); // At once, or the graph could close an office that a tap opens just now.
    }
}

void BuildAnimationController::Begin(const GeneratorControllerBase& ride, const std::string& nameKey) {
    _nameLabel->SetText(Localization::Get(nameKey, "SHOPS"));
    _icon->SetSprite(Sprite::FindOrReport("icon_" + ToLower(nameKey)));
    _stateMachine->SetComponentEnabled(true);
    PrepareActions();
    SetGraphVariable("RideView", ride.View()->GetAnimationPosition());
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
