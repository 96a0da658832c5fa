/*
 * Draws an upgrade card in its three states and turns presses of its button into calls to the
 * listener. The base state fills what the states share, and the states for sale and locked add
 * their own parts after it. The widget hands its listener to each state, and the state for sale
 * reports clicks and releases with the generator's id and the upgrade's type. The pool at the end
 * picks the template for a card by the kind of its upgrade.
 */
#include "game/park/ui/widgets/GeneratorUpgradeWidget.h"

#include "engine/render/particles/ParticleSystem.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/base/PlayStateChange.h"
#include "game/ui/widgets/base/StateAnimationData.h"

namespace game {
namespace {

using eUpgradeState = IGeneratorUpgradeWidgetUIModel::eState;

constexpr Vec3 GainPunch{0.1f};

} // namespace

class GeneratorUpgradeStateAnimationData : public StateAnimationData<eUpgradeState> {};

/// What a card shows in every state.
class GeneratorUpgradeBaseState : public StateWidget<IGeneratorUpgradeWidgetUIModel> {
public:
    static void Describe(Type<GeneratorUpgradeBaseState>& type) {
        FIELDS(_backgroundImage, _upgradeImage, _nameLabel, _statImage, _statValueLabel);
    }

    void SetListener(const Ref<IGeneratorUpgradeWidgetEventsListener>& listener) { _listener = listener; }

    void Refresh() override {
        _backgroundImage->SetColor(_model->BackgroundColor());
        _nameLabel->SetText(_model->Name());
        _upgradeImage->SetSprite(_model->UpgradeIcon());
        _statImage->SetSprite(_model->StatIcon());
        _statImage->SetColor(_model->StatColor());
        _statValueLabel->SetText(_model->StatTextValue());
    }

protected:
    // Weak, so a card does not keep its listener alive; a page can own the cards and listen to
    // them without a cycle of references.
    Weak<IGeneratorUpgradeWidgetEventsListener> _listener;

private:
    Ref<Image> _backgroundImage;
    Ref<Image> _upgradeImage;
    Ref<Label> _nameLabel;
    Ref<Image> _statImage;
    Ref<Label> _statValueLabel;
};

/// A card that is for sale.
class GeneratorUpgradeInProgressState : public StateFor<GeneratorUpgradeBaseState, eUpgradeState::IN_PROGRESS> {
public:
    static void Describe(Type<GeneratorUpgradeInProgressState>& type) {
        INJECT(_evolutionUIService);
        FIELDS(_statWidget);
        OPTIONAL_FIELDS(_particleSystem);
        PARTS(_upgradeButton);
    }

    void Refresh() override {
        StateFor::Refresh();
        _upgradeButton->GetNode().SetName(_model->ButtonName());
        _upgradeButton->SetCost(_model->CostUpgrade());
        // Asked after SetCost, so that the answer is about the price now shown.
        _upgradeButton->SetInteractable(_upgradeButton->HasResources());
    }

    /// A purchase that locks or completes the card takes the button from under the finger.
    void OnStateExit() override {
        // The button's own release may not arrive once the state is left, so the listener is told
        // here. A card that changes state with no finger on it reports nothing.
        if (_upgradeButton->IsPressedDown()) {
            OnReleased();
        }
    }

protected:
    void SubscribeToEventsInternal() override {
        Listen(_upgradeButton->onClick, {this, &GeneratorUpgradeInProgressState::OnClicked});
        Listen(_upgradeButton->onClickReleased, {this, &GeneratorUpgradeInProgressState::OnReleased});
    }

private:
    void OnClicked() {
        if (_particleSystem) {
            _particleSystem->Play();
        }
        // Ends a punch that still runs before the next begins. Clicks repeat while the button is
        // held, and a punch that started from a half-scaled node could leave it at the wrong size.
        _scaleTween.Complete();
        _scaleTween = Tweens::PunchScale(*_statWidget, GainPunch, _upgradeButton->ClickDelay());
        // Read before the listener is told, because the purchase may fulfil this requirement and
        // put another in its place.
        const std::string requirement = _evolutionUIService->GetNextRequirementToAccomplish();
        _listener->OnUpgradeButtonClicked(_model->GeneratorId(), _model->Type());
        // The hold ends only if there was a requirement and the click changed it. Going from "A"
        // to "B", or from "A" to none, ends it; staying at "A" does not, and neither does starting
        // with none.
        if (!requirement.empty() && _evolutionUIService->GetNextRequirementToAccomplish() != requirement) {
            _upgradeButton->EndHold(); // Who held it for the next stage now needs the money for that.
        }
    }

    void OnReleased() { _listener->OnUpgradeButtonReleased(_model->GeneratorId(), _model->Type()); }

    Inject<IEvolutionUIService> _evolutionUIService;
    Ref<BuyButtonRepeatable> _upgradeButton;
    Ref<ParticleSystem> _particleSystem;
    Ref<Node> _statWidget;
    Tween _scaleTween;
};

/// A card that says what it waits for.
class GeneratorUpgradeConditionLockedState
    : public StateFor<GeneratorUpgradeBaseState, eUpgradeState::CONDITION_LOCKED> {
public:
    static void Describe(Type<GeneratorUpgradeConditionLockedState>& type) {
        FIELDS(_conditionInfoLabel);
        OPTIONAL_FIELDS(_conditionIconImage);
    }

    void Refresh() override {
        StateFor::Refresh();
        _conditionInfoLabel->SetText(_model->ConditionInfo());
        if (_conditionIconImage) {
            const Ref<Sprite> icon = _model->ConditionIcon();
            _conditionIconImage->SetSprite(icon);
            // Hides the image when the model has no icon, and shows it again when a later refresh
            // brings one.
            _conditionIconImage->GetNode().SetActive(static_cast<bool>(icon));
        }
    }

private:
    Ref<Label> _conditionInfoLabel;
    Ref<Image> _conditionIconImage;
};

// Adds nothing to the shared parts, but gives the maximum a state type of its own to switch to.
class GeneratorUpgradeMaxState : public StateFor<GeneratorUpgradeBaseState, eUpgradeState::MAX> {};

REGISTER(GeneratorUpgradeStateAnimationData);
REGISTER(GeneratorUpgradeBaseState);
REGISTER(GeneratorUpgradeInProgressState);
REGISTER(GeneratorUpgradeConditionLockedState);
REGISTER(GeneratorUpgradeMaxState);
REGISTER(GeneratorUpgradeWidgetPool);

DESCRIBE(GeneratorUpgradeWidget) {
    FIELDS(_sceneObjectType, _stateAnimationData);
}

void GeneratorUpgradeWidget::SetListenerInternal(const Ref<IGeneratorUpgradeWidgetEventsListener>& listener) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        // The cast requires each state of the card to derive from GeneratorUpgradeBaseState, even
        // one that never calls the listener.
        state.Cast<GeneratorUpgradeBaseState>()->SetListener(listener);
    }
}

void GeneratorUpgradeWidget::OnStateChanged() {
    PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
}

// A level upgrade gets the "LevelUp" template. Any other upgrade gets the type of the first
// template in _templates, so the order of that list matters.
std::string GeneratorUpgradeWidgetPool::GetSceneObjectType(const Ref<IGeneratorUpgradeWidgetUIModel>& upgrade) const {
    if (GeneratorUpgradeUtils::IsLevelUpgrade(GeneratorUpgradeUtils::ToGeneratorUpgrade(upgrade->Type()))) {
        return TYPE_LEVEL_UP;
    }
    return _templates.First()->GetComponent<GeneratorUpgradeWidget>()->SceneObjectType();
}

} // namespace game
