/*
 * Draws a manager's card in one of three states, for hiring, upgrading and the highest level, and
 * plays a short celebration of a new level. SetManager or ShowManager gives the card its model,
 * RefreshInternal picks the state from it, and the state fills its labels, starting with the part
 * that all three share. A click travels the other way, from the state to the card as its listener
 * and on to the UI service. That call redraws nothing here; the card changes when it is refreshed
 * or when PlayUpgradeAnimation() is called.
 */
#include "game/features/managers/ui/GeneratorManagerWidget.h"

#include "engine/animation/Animator.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationWidget.h"
#include "game/features/managers/ui/TokensProgressSlider.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {
namespace {

using eState = IGeneratorManagerWidgetModel::eState;

} // namespace

/// Celebrates a manager's new level.
class GeneratorManagerWidgetAnimation : public Component {
public:
    static void Describe(Type<GeneratorManagerWidgetAnimation>& type) {
        INJECT(_audioSystem);
        FIELDS(_iconFlashAnimation, _levelUpSparks, _bonusFx, _levelLabel);
    }

    // The steps follow one another: the label grows until 0.1 s, the flash comes at 0.25 s after
    // the pause, and the label shrinks back between 0.35 s and 0.45 s.
    Sequence Play() {
        return NewSequence()
            .SetLink(*this)
            .AppendCallback({this, &GeneratorManagerWidgetAnimation::Begin})
            .Append(Tweens::Scale(*_levelLabel, LevelScale, StepSeconds))
            .AppendInterval(SuspenseSeconds)
            .AppendCallback({this, &GeneratorManagerWidgetAnimation::Flash})
            .AppendInterval(StepSeconds)
            .Append(Tweens::Scale(*_levelLabel, 1.0f, StepSeconds));
    }

private:
    static constexpr float LevelScale = 1.2f;
    static constexpr float StepSeconds = 0.1f;
    static constexpr float SuspenseSeconds = 0.15f;

    void Begin() {
        _bonusFx->Play();
        // An earlier run that was cut short may have left the label enlarged, so each run starts
        // from the normal size.
        _levelLabel->SetLocalScale(Vec3(1));
    }

    void Flash() {
        _audioSystem->Play(Sounds::StarsComplete);
        _iconFlashAnimation->SetTrigger("show");
        _levelUpSparks->Play();
    }

    Inject<AudioSystem> _audioSystem;
    Ref<Animator> _iconFlashAnimation;
    Ref<ParticleSystem> _levelUpSparks;
    Ref<ParticleSystem> _bonusFx;
    // A plain node is enough, as only its scale changes.
    Ref<Node> _levelLabel;
};

/// Who the manager is, where they work, and their tokens.
class GeneratorManagerWidgetBaseState : public StateWidget<IGeneratorManagerWidgetModel> {
public:
    static void Describe(Type<GeneratorManagerWidgetBaseState>& type) {
        FIELDS(_name, _icon, _rarityTab, _generatorIcon, _rarityLabel, _tokensSlider);
        // The states differ in what they contain. The one for the highest level, for instance,
        // does not call ShowCanLevelUp(), so it has no use for the button's texts or the gems
        // sign.
        OPTIONAL_FIELDS(_rideLabel, _generatorNameLabel, _distantIslandLabel, _correctIslandContent,
                        _distintIslandContent, _legendaryContent, _animation, _levelUpTexts, _gemsSign);
    }

    void SetListener(const Ref<IGeneratorManagerWidgetListener>& listener) { _listener = listener; }

    // The derived states call this first and then write their own parts, which lets them replace
    // what was set here.
    void Refresh() override {
        RefreshPortrait();
        RefreshWorkplace();
        _tokensSlider->SetTokenIcon(_model->TokenIcon());
        // With 3 tokens of 10 the text is "3/10"; the second argument is the filled share of the
        // bar.
        _tokensSlider->SetData(_model->CurrentTokens() + "/" + _model->TokenForNextLevel(), _model->TokensProgress());
    }

    void PlayUpgradeAnimation() {
        if (_animation) {
            _animation->Play();
        }
    }

protected:
    void InitializeInternal() override { _tokensSlider->Initialize(); }
    // Sent whatever the colour of the button. The card does not check whether the level is
    // affordable, and leaves that to the service.
    void OnLevelUpClicked() { _listener->LevelUpGeneratorManager(_model->ManagerId()); }

    /// The button is green while it levels the manager, and blue while it sells what is missing for that, for gems.
    void ShowCanLevelUp(MarketButton& button, const List<Ref<Node>>& alerts) const {
        // Read once, so that the background, the outlines, the alerts and the gems sign agree with
        // each other.
        const bool canLevelUp = _model->CanLevelUp();
        button.SetBackground(Sprite::Load(canLevelUp ? "button_green" : "button_blue"));
        for (const Ref<Label>& text : _levelUpTexts) {
            text->SetOutlineColor(canLevelUp ? OnGreen : OnBlue);
        }
        for (const Ref<Node>& alert : alerts) {
            alert->SetActive(canLevelUp);
        }
        _gemsSign->SetActive(!canLevelUp);
    }

    // Within reach of the derived states because the one for the highest level replaces its text.
    Ref<TokensProgressSlider> _tokensSlider;

private:
    // Outline colours of the button's texts, one for each background, so both have to be kept in
    // step with the sprites chosen in ShowCanLevelUp().
    static constexpr Color OnGreen = Color::Rgb(0x27692C);
    static constexpr Color OnBlue = Color::Rgb(0x1D4F92);

    void RefreshPortrait() {
        const bool hasRide = _model->HasGeneratorAssociated();
        _name->SetText(_model->Name());
        _icon->SetSprite(_model->Icon());
        _generatorIcon->SetSprite(_model->GeneratorIcon());
        _rarityTab->SetColor(_model->RarityColor());
        _rarityLabel->SetText(_model->Rarity());
        // The two labels exclude each other: a manager with a ride shows the ride label, one
        // without shows the rarity. In a layout without a ride label the rarity stays visible for
        // both.
        if (_rideLabel) {
            _rarityLabel->GetNode().SetActive(!hasRide);
            _rideLabel->GetNode().SetActive(hasRide);
        }
        if (_generatorNameLabel) {
            // A manager without a ride has no ride's name to show, so the name of the bonus takes
            // its place.
            _generatorNameLabel->SetText(hasRide ? _model->GeneratorName() : _model->BonusName());
        }
    }

    // Exactly one of the three panels ends up active. A layout that lacks one of them is left as
    // it is.
    void RefreshWorkplace() {
        if (!_correctIslandContent || !_distintIslandContent || !_legendaryContent) {
            return;
        }
        const bool hasRide = _model->HasGeneratorAssociated();
        // With a ride, the island decides. Without one, the fragments do: enough of them opens the
        // same panel as being on the right island, and too few leave the legendary panel.
        const bool isUsable = hasRide ? _model->CanBeUsedInCurrentIsland() : _model->HasEnoughtFragmentsToLevelUp();
        _correctIslandContent->SetActive(isUsable);
        _distintIslandContent->SetActive(hasRide && !isUsable);
        _legendaryContent->SetActive(!hasRide && !isUsable);
        _distantIslandLabel->SetText(Localization::GetFormatted("UI_NOT_CORRECT_ISLAND", _model->GeneratorName()));
    }

    Ref<Label> _name;
    Ref<Image> _icon;
    Ref<Image> _rarityTab;
    Ref<Image> _generatorIcon;
    Ref<Label> _rarityLabel;
    Ref<Label> _rideLabel;
    Ref<Label> _generatorNameLabel;
    Ref<Label> _distantIslandLabel;
    Ref<Node> _correctIslandContent;
    Ref<Node> _distintIslandContent;
    Ref<Node> _legendaryContent;
    Ref<GeneratorManagerWidgetAnimation> _animation;
    List<Ref<Label>> _levelUpTexts; ///< Those on the button.
    Ref<Node> _gemsSign;            ///< On the button's corner.
    // The card holds its states and is itself their listener, so a strong reference here would
    // close a cycle.
    Weak<IGeneratorManagerWidgetListener> _listener;
};

// Offers the manager for hire: it shows the bonus that hiring would bring, but neither a level nor
// a present bonus.
class GeneratorManagerWidgetHireState : public StateFor<GeneratorManagerWidgetBaseState, eState::HIRE> {
public:
    static void Describe(Type<GeneratorManagerWidgetHireState>& type) {
        FIELDS(_nextBonusLabel, _hireButtonIcon, _hireButton, _tokensPriceLabel, _discoveryPointsPriceLabel,
               _canLevelUpAlerts);
    }

    void Refresh() override {
        StateFor::Refresh();
        _nextBonusLabel->SetText(_model->NextBonus());
        _tokensPriceLabel->SetText(_model->TokenForNextLevel());
        _discoveryPointsPriceLabel->SetText(_model->LevelUpCost());
        _hireButtonIcon->SetSprite(_model->TokenIcon());
        ShowCanLevelUp(*_hireButton, _canLevelUpAlerts);
    }

protected:
    void SubscribeToEventsInternal() override {
        // Hiring sends the same request as levelling; the service tells them apart by the manager,
        // if it needs to.
        Listen(_hireButton->onClick, {this, &GeneratorManagerWidgetHireState::OnLevelUpClicked});
    }

private:
    Ref<Label> _nextBonusLabel;
    Ref<Image> _hireButtonIcon;
    Ref<MarketButton> _hireButton;
    Ref<Label> _tokensPriceLabel;
    Ref<Label> _discoveryPointsPriceLabel;
    List<Ref<Node>> _canLevelUpAlerts;
};

// Adds the level and the present bonus to what the hiring state shows, so the present and the next
// bonus can be compared.
class GeneratorManagerWidgetUpgradeState : public StateFor<GeneratorManagerWidgetBaseState, eState::UPGRADE> {
public:
    static void Describe(Type<GeneratorManagerWidgetUpgradeState>& type) {
        FIELDS(_levelLabel, _bonusLabel, _nextBonusLabel, _upgradeButtonIcon, _upgradeButton, _tokensPriceLabel,
               _discoveryPointsPriceLabel, _canLevelUpAlerts);
    }

    void Refresh() override {
        StateFor::Refresh();
        _bonusLabel->SetText(_model->Bonus());
        _nextBonusLabel->SetText(_model->NextBonus());
        _levelLabel->SetText(_model->Level());
        _discoveryPointsPriceLabel->SetText(_model->LevelUpCost());
        _upgradeButtonIcon->SetSprite(_model->TokenIcon());
        _tokensPriceLabel->SetText(_model->TokenForNextLevel());
        ShowCanLevelUp(*_upgradeButton, _canLevelUpAlerts);
    }

protected:
    void SubscribeToEventsInternal() override {
        Listen(_upgradeButton->onClick, {this, &GeneratorManagerWidgetUpgradeState::OnLevelUpClicked});
    }

private:
    Ref<Label> _levelLabel;
    Ref<Label> _bonusLabel;
    Ref<Label> _nextBonusLabel;
    Ref<Image> _upgradeButtonIcon;
    Ref<MarketButton> _upgradeButton;
    Ref<Label> _tokensPriceLabel;
    Ref<Label> _discoveryPointsPriceLabel;
    List<Ref<Node>> _canLevelUpAlerts;
};

// Has no button, so it neither subscribes to clicks nor shows a price or a next bonus.
class GeneratorManagerWidgetMaxState : public StateFor<GeneratorManagerWidgetBaseState, eState::MAX> {
public:
    static void Describe(Type<GeneratorManagerWidgetMaxState>& type) { FIELDS(_levelLabel, _bonusLabel); }

    void Refresh() override {
        StateFor::Refresh();
        _bonusLabel->SetText(_model->Bonus());
        _levelLabel->SetText(_model->Level());
        // Has to follow the shared refresh, which has just written the count of tokens into the
        // same slider. The 1 fills the bar.
        _tokensSlider->SetData(Localization::Get("SHOP_MAX_LEVEL"), 1);
    }

private:
    Ref<Label> _levelLabel;
    Ref<Label> _bonusLabel;
};

REGISTER(GeneratorManagerWidgetAnimation);
REGISTER(GeneratorManagerWidgetBaseState);
REGISTER(GeneratorManagerWidgetHireState);
REGISTER(GeneratorManagerWidgetUpgradeState);
REGISTER(GeneratorManagerWidgetMaxState);

DESCRIBE(GeneratorManagerWidget) {
    INJECT(_generatorManagersUIService);
    PARTS(_automatizationWidget);
}

void GeneratorManagerWidget::InitializeInternal() {
    WidgetWithStates::InitializeInternal();
    // Makes the card the listener of each state, so that a click on a state's button reaches
    // LevelUpGeneratorManager() below. Each state has to derive from the shared base for the cast
    // to hold.
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state.Cast<GeneratorManagerWidgetBaseState>()->SetListener(this);
    }
}

void GeneratorManagerWidget::SetManager(const std::string& managerId) {
    const Ref<IGeneratorManagerWidgetModel> manager = _generatorManagersUIService->GetGeneratorManagerModel(managerId);
    if (manager->IsWidgetActive()) {
        ShowManager(manager);
    } else {
        // The model is dropped as well as the node hidden, so RefreshVisibility() keeps the card
        // hidden until a manager is set again.
        SetData(nullptr);
        GetNode().SetActive(false);
    }
}

void GeneratorManagerWidget::ShowManager(const Ref<IGeneratorManagerWidgetModel>& manager) {
    SetData(manager);
    GetNode().SetActive(true);

    const bool showsAutomation = manager->IsAutomatizationWidgetActive();
    _automatizationWidget->GetNode().SetActive(showsAutomation);
    // Comes before Refresh(), because RefreshInternal() refreshes this widget too and it should by
    // then have the model of the new manager.
    _automatizationWidget->SetData(showsAutomation ? manager->AutomatizationWidgetModel() : nullptr);
    Refresh();
}

void GeneratorManagerWidget::RefreshVisibility() {
    // Changes only the visibility; the contents stay as they were last drawn.
    GetNode().SetActive(_model && _model->IsWidgetActive());
}

void GeneratorManagerWidget::RefreshInternal() {
    SetState(_model->State());
    _automatizationWidget->Refresh();
}

void GeneratorManagerWidget::PlayUpgradeAnimation() {
    // Comes first because a new level may change the state: after a hire the card moves from HIRE
    // to UPGRADE, and the animation has to play on the state that is now shown.
    Refresh();
    if (const auto state = _currentState.As<GeneratorManagerWidgetBaseState>()) {
        state->PlayUpgradeAnimation();
    }
}

void GeneratorManagerWidget::LevelUpGeneratorManager(const std::string& managerId) {
    _generatorManagersUIService->LevelUpGeneratorManager(managerId);
}

} // namespace game
