/*
 * Shows on a manager's card whether the vault is automated, through one state for each value of
 * the model's eState. Both states share a base that holds the arrow, hands it a model of its own
 * and refreshes it. The disabled state adds the level that is needed and an info panel, which
 * opens on a press and closes some seconds after the release. One tween, _hiding, times that
 * closing, and showing or hiding the panel kills it first.
 */
#include "game/features/managers/ui/GeneratorManagerAutomatizationWidget.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationArrowWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

namespace {

using AutomationModel = IGeneratorManagerAutomatizationWidgetUIModel;

constexpr float SecondsToRead = 4;

class GeneratorManagerAutomatizationBaseState : public StateWidget<AutomationModel> {
public:
    static void Describe(Type<GeneratorManagerAutomatizationBaseState>& type) { PARTS(_arrowWidget); }

    void Refresh() override { _arrowWidget->Refresh(); }

protected:
    void SetDataInternal(const Ref<AutomationModel>& model) override {
        _arrowWidget->SetData(model->ArrowWidgetModel());
    }

    Ref<GeneratorManagerAutomatizationArrowWidget> _arrowWidget;
};

class GeneratorManagerAutomatizationACTIVEState
    : public StateFor<GeneratorManagerAutomatizationBaseState, AutomationModel::eState::ACTIVE> {};

/// Names the level that is needed, and explains itself when it is tapped.
class GeneratorManagerAutomatizationDISABLEDState
    : public StateFor<GeneratorManagerAutomatizationBaseState, AutomationModel::eState::DISABLED> {
public:
    static void Describe(Type<GeneratorManagerAutomatizationDISABLEDState>& type) {
        FIELDS(_atLevelLabel, _infoPanel);
        PARTS(_button);
    }

    void Refresh() override {
        StateFor::Refresh();
        _atLevelLabel->SetText(_model->AtLevelText());
    }

    // Entering and leaving both close the panel, so that neither an open panel nor a pending timer
    // carries over to the next visit.
    void OnStateEnter() override { HideInfo(); }
    void OnStateExit() override { HideInfo(); }

private:
    void InitializeInternal() override {
        StateFor::InitializeInternal();
        HideInfo();
    }

    void SubscribeToEventsInternal() override {
        StateFor::SubscribeToEventsInternal();
        Listen(_button->onClickStarted, {this, &GeneratorManagerAutomatizationDISABLEDState::ShowInfo});
        Listen(_button->onClickReleasedImmediately,
               {this, &GeneratorManagerAutomatizationDISABLEDState::HideInfoOnceRead});
    }

    void ShowInfo() {
        // After a release at 0 s the panel would close at 4 s. A new press at 3 s has to cancel
        // that timer, or the panel would vanish while it is being held open.
        _hiding.Kill();
        _infoPanel->SetActive(true);
    }

    void HideInfo() {
        _hiding.Kill();
        _infoPanel->SetActive(false);
    }

    void HideInfoOnceRead() {
        _hiding = Tweens::After(SecondsToRead, {this, &GeneratorManagerAutomatizationDISABLEDState::HideInfo});
        // The callback points at this object, so the timer is tied to it.
        _hiding.SetLink(*this);
    }

    Ref<Label> _atLevelLabel;
    Ref<GalvoraButton> _button;
    Ref<Node> _infoPanel;
    Tween _hiding;
};

} // namespace

REGISTER(GeneratorManagerAutomatizationWidget);
REGISTER(GeneratorManagerAutomatizationBaseState);
REGISTER(GeneratorManagerAutomatizationACTIVEState);
REGISTER(GeneratorManagerAutomatizationDISABLEDState);

} // namespace game
