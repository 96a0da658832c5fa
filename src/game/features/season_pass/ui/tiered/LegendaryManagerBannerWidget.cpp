/*
 * Shows which multiplier the legendary manager gives at its highest level, and which level that
 * is. The UI model looks the manager up by a fixed id and reads both values from it. The widget
 * picks a state from the model, and the state object fills the labels and passes clicks on its
 * info button to the listener.
 */
#include "game/features/season_pass/ui/tiered/LegendaryManagerBannerWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

// Holds what the banner's states share: the level label and the info button. The listener is kept
// weakly, so a state does not keep the menu that owns the banner alive.
class LegendaryManagerBannerBaseState : public StateWidget<ILegendaryManagerBannerWidgetUIModel> {
public:
    static void Describe(Type<LegendaryManagerBannerBaseState>& type) {
        FIELDS(_requiredLevelLabel);
        PARTS(_infoButton);
    }

    void SetListener(const Ref<ILegendaryManagerBannerWidgetEventsListener>& listener) { _listener = listener; }

    void Refresh() override {
        _requiredLevelLabel->SetText(
            Localization::GetFormatted("UI_LEGENDARY_MANAGER_AT_LEVEL_FORMAT", _model->RequiredLevel()));
    }

private:
    void SubscribeToEventsInternal() override {
        Listen(_infoButton->onClick, {this, [this] { _listener->OnLegendaryManagerBannerButtonClicked(); }});
    }

    Ref<Label> _requiredLevelLabel;
    Ref<GalvoraButton> _infoButton;
    Weak<ILegendaryManagerBannerWidgetEventsListener> _listener;
};

class LegendaryManagerBannerMultiplyIncomeState
    : public StateFor<LegendaryManagerBannerBaseState, ILegendaryManagerBannerWidgetUIModel::eState::MULTIPLY_INCOME> {
public:
    static void Describe(Type<LegendaryManagerBannerMultiplyIncomeState>& type) { FIELDS(_multiplierLabel); }

    void Refresh() override {
        // The base state fills the level label, so without this call only the multiplier would be
        // updated.
        StateFor::Refresh();
        // As on the manager's card.
        _multiplierLabel->SetText("x" + NumberUtils::ToReadableValue(1 + _model->MultiplierAmount()));
    }

private:
    Ref<Label> _multiplierLabel;
};

} // namespace

REGISTER(LegendaryManagerBannerBaseState);
REGISTER(LegendaryManagerBannerMultiplyIncomeState);
REGISTER(LegendaryManagerBannerWidget);

DESCRIBE(LegendaryManagerBannerWidgetUIModel) {
    INJECT(_managersSystem);
}

// The bonus is read at the top level, not at the level the player has reached, to match
// RequiredLevel. A result of 0.5 appears on the banner as x1.5, because the state adds 1.
double LegendaryManagerBannerWidgetUIModel::MultiplierAmount() const {
    return Manager().GetBonusValue(Manager().CurrentMaxLevel());
}

double LegendaryManagerBannerWidgetUIModel::RequiredLevel() const {
    return Manager().CurrentMaxLevel();
}

const IGeneratorManagerModel& LegendaryManagerBannerWidgetUIModel::Manager() const {
    return *_managersSystem->Find(IGeneratorManagersUIService::LEGENDARY_MANAGER_ID)->Model();
}

void LegendaryManagerBannerWidget::SetListenerInternal(
    const Ref<ILegendaryManagerBannerWidgetEventsListener>& listener) {
    // Clicks are handled inside the states, so each one needs the listener. The cast demands that
    // a state added to this widget derive from LegendaryManagerBannerBaseState.
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state.Cast<LegendaryManagerBannerBaseState>()->SetListener(listener);
    }
}

} // namespace game
