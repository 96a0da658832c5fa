/*
 * Draws one quest row as a set of state widgets, of which the row selects one by the state its
 * model reports. The in-progress, completed and locked states share the base that draws icon,
 * text, progress and reward; the cooldown state shows just its text. Clicks go from a state's
 * button to the listener, with a quest or tier id read from the model. The row must therefore pass
 * its listener on to its states before a button can be used.
 */
#include "game/features/quests/ui/rows/QuestWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/prizes/PassTiers.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

namespace {

using eState = IQuestWidgetUIModel::eState;

// Common base of the row's states. It holds the listener weakly, so a state does not keep the
// listener alive.
class QuestBaseState : public StateWidget<IQuestWidgetUIModel> {
public:
    void SetListener(const Ref<IQuestWidgetEventsListener>& listener) { _listener = listener; }

protected:
    Weak<IQuestWidgetEventsListener> _listener;
};

/// What the quest asks, how far it has come, and what it pays.
class QuestActiveBaseState : public QuestBaseState {
public:
    static void Describe(Type<QuestActiveBaseState>& type) {
        OPTIONAL_FIELDS(_questImage, _rewardImage, _questDescLabel, _rewardAmountLabel);
        OPTIONAL_PARTS(_progressBarWidget);
    }

    // Each part is optional and is tested before use, so one layout may leave out, say, the reward
    // while another shows it all. The bar needs its new model before its own refresh, or it would
    // redraw the old progress.
    void Refresh() override {
        if (_progressBarWidget) {
            _progressBarWidget->SetData(_model->ProgressBarModel());
            _progressBarWidget->Refresh();
        }
        if (_questImage) {
            _questImage->SetSprite(_model->QuestIcon());
        }
        if (_rewardImage) {
            _rewardImage->SetSprite(_model->RewardIcon());
        }
        if (_rewardAmountLabel) {
            _rewardAmountLabel->SetText(NumberUtils::ToReadableValue(_model->RewardAmount()));
        }
        if (_questDescLabel) {
            _questDescLabel->SetText(_model->QuestDesc());
        }
    }

private:
    Ref<Image> _questImage;
    Ref<Image> _rewardImage;
    Ref<Label> _questDescLabel;
    Ref<Label> _rewardAmountLabel;
    Ref<QuestProgressBarWidget> _progressBarWidget;
};

class QuestInProgressState : public StateFor<QuestActiveBaseState, eState::IN_PROGRESS> {
public:
    static void Describe(Type<QuestInProgressState>& type) {
        FIELDS(_autoHideNavigationButton);
        PARTS(_navigationButton);
    }

    void Refresh() override {
        StateFor::Refresh();
        _navigationButton->SetInteractable(_model->CanNavigate());
        // With the flag off, a quest that leads nowhere keeps its button in sight but disabled;
        // with it on, the button disappears as well.
        if (_autoHideNavigationButton) {
            _navigationButton->GetNode().SetActive(_model->CanNavigate());
        }
    }

private:
    void SubscribeToEventsInternal() override {
        // The id is read from the model at the click, not stored at subscription, so it belongs to
        // the quest shown at that time.
        Listen(_navigationButton->onClick,
               {this, [this] { _listener->OnQuestNavigationButtonClicked(_model->QuestId()); }});
    }

    Ref<GalvoraButton> _navigationButton;
    bool _autoHideNavigationButton = true;
};

class QuestCompletedState : public StateFor<QuestActiveBaseState, eState::COMPLETED> {
public:
    static void Describe(Type<QuestCompletedState>& type) { PARTS(_claimButton); }

private:
    void SubscribeToEventsInternal() override {
        Listen(_claimButton->onClick, {this, [this] { _listener->OnClaimQuestButtonClicked(_model->QuestId()); }});
    }

    Ref<GalvoraButton> _claimButton;
};

class QuestLockedState : public StateFor<QuestActiveBaseState, eState::LOCKED> {
public:
    static void Describe(Type<QuestLockedState>& type) {
        OPTIONAL_FIELDS(_alert, _priceLabel);
        PARTS(_purchaseTierButton);
    }

    void Refresh() override {
        StateFor::Refresh();
        if (_alert) {
            // Marks a quest whose goal is already reached while its tier is still locked.
            _alert->SetActive(_model->IsCompleted());
        }
        // Remembered even without a label, because the click handler compares against it.
        _shownPrice = _model->TierPrice();
        if (_priceLabel) {
            _priceLabel->SetText(_shownPrice);
        }
    }

private:
    void SubscribeToEventsInternal() override {
        Listen(_purchaseTierButton->onClick, {this, &QuestLockedState::OnPurchaseTierClicked});
    }

    // Guards against buying at a price the player has not seen. If the row was drawn at 100 and
    // the model now says 120, the first click only redraws the row and the next one reports the
    // tier. An empty price that stays empty passes straight through.
    void OnPurchaseTierClicked() {
        if (_model->TierPrice() != _shownPrice) {
            Refresh();
            return;
        }
        _listener->OnQuestPurchaseTierButtonClicked(_model->TierId());
    }

    Ref<GalvoraButton> _purchaseTierButton;
    Ref<Node> _alert;
    Ref<Label> _priceLabel;
    std::string _shownPrice;
};

class QuestCooldownState : public StateFor<QuestBaseState, eState::COOLDOWN> {
public:
    static void Describe(Type<QuestCooldownState>& type) { FIELDS(_cooldownLabel); }

    void Refresh() override { _cooldownLabel->SetText(_model->CooldownText()); }

private:
    // The text depends on time passing, so it is read again on each tick and not just when the row
    // is refreshed.
    void TickInternal(float deltaTime) override { Refresh(); }

    Ref<Label> _cooldownLabel;
};

} // namespace

REGISTER(QuestActiveBaseState);
REGISTER(QuestInProgressState);
REGISTER(QuestCompletedState);
REGISTER(QuestLockedState);
REGISTER(QuestCooldownState);
REGISTER(QuestSeparatorWidget);
REGISTER(QuestWidgetCellView);
REGISTER(QuestSeparatorWidgetCellView);

DESCRIBE(QuestProgressBarWidget) {
    FIELDS(_fillPattern);
}

DESCRIBE(QuestWidget) {
    FIELDS(_sceneObjectType);
}

void QuestProgressBarWidget::InitializeInternal() {
    ProgressBarLabelWidget::InitializeInternal();
    _fillPattern->Initialize();
}

void QuestProgressBarWidget::TickInternal(float deltaTime) {
    _fillPattern->Tick(deltaTime);
}

List<std::string> QuestWidget::GetSceneObjectTypes() {
    // One look of the row per pass tier. A row's own type, set in its scene data, is what
    // SceneObjectType answers.
    return {PassTiers::Free, PassTiers::Premium, PassTiers::Elite};
}

void QuestWidget::SetListenerInternal(const Ref<IQuestWidgetEventsListener>& listener) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        // The cast expects each state widget of the row to derive from QuestBaseState; a new state
        // has to do so too to receive the listener.
        state.Cast<QuestBaseState>()->SetListener(listener);
    }
}

} // namespace game
