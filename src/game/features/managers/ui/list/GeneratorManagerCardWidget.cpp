/*
 * Draws one manager's card in the list and reports clicks on it. The model's state picks one of
 * four state widgets, built in layers: a base for identity and tokens, a hired layer that adds
 * level and arrow widget, and small classes on top for what is special to one state. Each Refresh
 * calls the one below it first and then adds its own part. A click passes the manager's id to the
 * listener.
 */
#include "game/features/managers/ui/list/GeneratorManagerCardWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationArrowWidget.h"
#include "game/features/managers/ui/TokensProgressSlider.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

namespace {

using eState = IGeneratorManagerCardUIModel::eState;

/// Who the manager is, where they work, and their cards.
class GeneratorManagerCardBaseState : public StateWidget<IGeneratorManagerCardUIModel> {
public:
    static void Describe(Type<GeneratorManagerCardBaseState>& type) {
        FIELDS(_name, _bonus, _icon, _generatorIcon);
        // A card layout may leave the slider out, so each use of it is guarded.
        OPTIONAL_FIELDS(_tokensSlider);
    }

    void Refresh() override {
        _icon->SetSprite(_model->Icon());
        // The icon's parent is switched, not the icon, so that whatever surrounds it disappears
        // too when the manager has no generator.
        _generatorIcon->GetNode().Parent()->SetActive(_model->HasGeneratorAssociated());
        _generatorIcon->SetSprite(_model->GeneratorIcon());
        _name->SetText(_model->Name());
        _bonus->SetText(_model->BonusLabel());
        if (_tokensSlider) {
            _tokensSlider->SetTokenIcon(_model->TokenIcon());
            // The model gives both counts as text: "30" and "50" become "30/50". The fill comes
            // from a separate value, on which the slider changes its colours at 1.
            _tokensSlider->SetData(_model->CurrentTokens() + "/" + _model->TokenForNextLevel(),
                                   _model->TokensProgress());
        }
    }

protected:
    void InitializeInternal() override {
        // The slider is a plain component that finds the labels it colours in Initialize, so the
        // state has to make that call.
        if (_tokensSlider) {
            _tokensSlider->Initialize();
        }
    }

private:
    Ref<Label> _name;
    Ref<Label> _bonus;
    Ref<Image> _icon;
    Ref<Image> _generatorIcon;
    Ref<TokensProgressSlider> _tokensSlider;
};

/// Adds the level, and whether the vault empties itself.
class GeneratorManagerHiredCardState : public GeneratorManagerCardBaseState {
public:
    static void Describe(Type<GeneratorManagerHiredCardState>& type) {
        FIELDS(_level);
        PARTS(_arrowWidget);
    }

    void Refresh() override {
        GeneratorManagerCardBaseState::Refresh();
        _level->SetText(Localization::GetFormatted("UI_LEVEL_DOT", _model->Level()));
        _arrowWidget->Refresh();
    }

private:
    void SetDataInternal(const Ref<IGeneratorManagerCardUIModel>& model) override {
        // Decided when the model is set, not on Refresh, so a change in it shows only once the
        // card gets its data again.
        const bool hasVault = model->IsAutomatizationWidgetActive();
        _arrowWidget->GetNode().SetActive(hasVault);
        // Without a vault the model is cleared, so a reused card keeps nothing of its former
        // manager. Refresh still calls the widget then, so it has to cope with a null model.
        _arrowWidget->SetData(hasVault ? model->AutomatizationArrowWidgetModel() : nullptr);
    }

    Ref<Label> _level;
    Ref<GeneratorManagerAutomatizationArrowWidget> _arrowWidget;
};

// Only this state has the upgrade mark, as a manager at the last level has nothing left to upgrade
// to.
class GeneratorManagerUnlockedState : public StateFor<GeneratorManagerHiredCardState, eState::UNLOCKED> {
public:
    static void Describe(Type<GeneratorManagerUnlockedState>& type) { FIELDS(_upgradeableIndicator); }

    void Refresh() override {
        StateFor::Refresh();
        _upgradeableIndicator->SetActive(_model->CanUpgrade());
    }

private:
    Ref<Node> _upgradeableIndicator;
};

class GeneratorManagerLockedState : public StateFor<GeneratorManagerCardBaseState, eState::LOCKED> {};

/// Green while the player can hire them.
class GeneratorManagerNewState : public StateFor<GeneratorManagerCardBaseState, eState::NEW> {
public:
    void Refresh() override {
        StateFor::Refresh();
        // The sprite is set both ways on each refresh, so a green card turns blue again once the
        // player can no longer hire the manager.
        GetComponent<Image>()->SetSprite(Sprite::Load(_model->CanUpgrade() ? "card_green" : "card_blue"));
    }
};

class GeneratorManagerMaxLeveldState : public StateFor<GeneratorManagerHiredCardState, eState::MAX_LEVEL> {};

} // namespace

// The two shared layers are registered as well, as each describes fields that the states derived
// from it inherit.
REGISTER(GeneratorManagerCardBaseState);
REGISTER(GeneratorManagerHiredCardState);
REGISTER(GeneratorManagerLockedState);
REGISTER(GeneratorManagerNewState);
REGISTER(GeneratorManagerUnlockedState);
REGISTER(GeneratorManagerMaxLeveldState);
REGISTER(GeneratorManagerCardWidgetsPool);

DESCRIBE(GeneratorManagerCardWidget) {
    FIELDS(_button);
}

void GeneratorManagerCardWidget::SubscribeToEventsInternal() {
    WidgetWithStates::SubscribeToEventsInternal();
    Listen(_button->onClick, {this, &GeneratorManagerCardWidget::OnClick});
}

// The name follows the card's place, so it is set again on each refresh: a card at sibling index 2
// becomes GeneratorManagerCardWidget_2.
void GeneratorManagerCardWidget::RefreshInternal() {
    SetState(_model->State());
    // The tutorials point at a card by its place.
    GetNode().SetName(Format("GeneratorManagerCardWidget_{0}", GetNode().SiblingIndex()));
}

void GeneratorManagerCardWidget::OnClick() {
    // A card may be shown without a listener, and a click then does nothing.
    if (_listener) {
        _listener->OnManagerCardClicked(_model->Id());
    }
}

} // namespace game
