#include "game/park/generators/views/BuildAnimationController.h"

#include "engine/core/locale/Localization.h"
#include "engine/graphs/StateMachine.h"
#include "engine/render/Screen.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/effects/QuestProgressFxUseCases.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/views/BuildAnimationActions.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/animations/UIAnimations.h"

namespace game {

DESCRIBE(BuildAnimationController) {
    INJECT(_container, _marketSystem);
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
    Stop();
    const Ref<GeneratorControllerBase> ride = _marketSystem->FindController(zoneId);
    if (!ride) {
        Debug::LogError("No controller for for shop " + zoneId + ". Cancelling build animation.");
        return;
    }

    _onFinished = onFinished.Weakly();
    _isAnimating = true;
    _nameLabel->SetText(Localization::Get(nameKey, "SHOPS"));
    _icon->SetSprite(Sprite::FindOrReport("icon_" + ToLower(nameKey)));
    _stateMachine->SetComponentEnabled(true);
    PrepareActions();
    SetGraphVariable("RideView", ride->View()->GetAnimationPosition());
    SetGraphVariable("FireworksParticles", _fireworksParticles->GetNode());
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
    Stop();
    std::exchange(_onFinished, {})();
    // The menu that held the quests' progress back may have closed during the celebration.
    if (!_container->Resolve<GalvoraUISystem>()->HasMenuVisible()) {
        _container->Resolve<QuestProgressFxUseCases>()->TryShowCache();
    }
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
