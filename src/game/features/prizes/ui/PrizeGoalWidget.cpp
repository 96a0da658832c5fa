/*
 * Shows a prize on a track through one state widget for each state of its goal. The outer widget
 * selects the state on refresh, and the state widgets draw the prize and handle the claim button.
 * Since the button lives in a state, the outer widget passes the listener on to its states. Two
 * variants add content for managers and for ride tokens after the common refresh.
 */
#include "game/features/prizes/ui/PrizeGoalWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/prizes/ui/PrizeUIModel.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

namespace {

using eGoalState = IPrizeGoalWidgetUIModel::eState;

// The name each claim button gets on initialization, before a tutorial asks for another.
constexpr const char* UsualClaimButtonName = "ClaimPrizeButton";

class PrizeGoalBaseState : public StateWidget<IPrizeGoalWidgetUIModel> {
public:
    static void Describe(Type<PrizeGoalBaseState>& type) { OPTIONAL_FIELDS(_rewardImage, _rewardAmountLabel); }

    void SetListener(const Ref<IPrizeGoalWidgetEventsListener>& listener) { _listener = listener; }

    void Refresh() override {
        // Both fields are optional, so a state's layout may leave out the picture or the amount.
        if (_rewardImage) {
            _rewardImage->SetSprite(_model->Prize()->Icon());
        }
        if (_rewardAmountLabel) {
            _rewardAmountLabel->SetText(_model->Prize()->Description());
        }
    }

protected:
    Weak<IPrizeGoalWidgetEventsListener> _listener;

private:
    Ref<Image> _rewardImage;
    Ref<Label> _rewardAmountLabel;
};

class PrizeGoalNoneState : public StateFor<PrizeGoalBaseState, eGoalState::NONE> {};

class PrizeGoalClaimedState : public StateFor<PrizeGoalBaseState, eGoalState::CLAIMED> {};

class PrizeGoalClaimableState : public StateFor<PrizeGoalBaseState, eGoalState::CLAIMABLE> {
public:
    static void Describe(Type<PrizeGoalClaimableState>& type) { PARTS(_button); }

    GalvoraButton& ClaimButton() const { return *_button; }

private:
    void SubscribeToEventsInternal() override {
        // The prize id is read when the click comes, not when the handler is attached, so a widget
        // that was given another model reports its current prize.
        Listen(_button->onClick, {this, [this] { _listener->OnClaimPrizeButtonClicked(_model->Prize()->Id()); }});
    }

    Ref<GalvoraButton> _button;
};

/// A prize of a track that has not been bought wears a padlock, and glints once only the track's price is missing.
class PrizeGoalLockedState : public StateFor<PrizeGoalBaseState, eGoalState::LOCKED> {
public:
    static void Describe(Type<PrizeGoalLockedState>& type) {
        FIELDS(_fx);
        OPTIONAL_FIELDS(_lockIcon);
    }

    void Refresh() override {
        StateFor::Refresh();
        // The two signs are independent. On an owned track whose goal is not reached yet, the
        // prize is locked with neither the effect nor the padlock.
        _fx->SetActive(_model->HasReachedGoal());
        if (_lockIcon) {
            _lockIcon->SetActive(!_model->IsTrackOwned());
        }
    }

private:
    Ref<Node> _lockIcon;
    Ref<Node> _fx;
};

/// Fragments of a manager, with a halo for a legendary one.
class ManagerPrizeWidget : public PrizeGoalWidget {
public:
    static void Describe(Type<ManagerPrizeWidget>& type) { FIELDS(_legendaryContent); }

private:
    void RefreshInternal() override {
        PrizeGoalWidget::RefreshInternal();
        // The rarity exists only on the manager model, so a prize of another class leaves this
        // content as it was.
        if (const Ref<ManagerPrizeUIModel> manager = _model->Prize().As<ManagerPrizeUIModel>()) {
            for (const Ref<Node>& content : _legendaryContent) {
                // Set both ways, so a widget reused for a common manager drops the halo of an
                // earlier legendary one.
                content->SetActive(manager->Rarity() == eGeneratorManagerRarity::LEGENDARY);
            }
        }
    }

    List<Ref<Node>> _legendaryContent;
};

/// Tokens of a ride, which show the ride and the token.
class TokenEntityPrizeWidget : public PrizeGoalWidget {
public:
    static void Describe(Type<TokenEntityPrizeWidget>& type) { FIELDS(_allStatesTokenIcon); }

private:
    void RefreshInternal() override {
        PrizeGoalWidget::RefreshInternal();
        // Each icon in the list gets the token, whichever state is shown, so a change of state
        // needs no further work here.
        for (const Ref<Image>& icon : _allStatesTokenIcon) {
            icon->SetSprite(_model->Prize()->SmallIcon());
        }
    }

    List<Ref<Image>> _allStatesTokenIcon;
};

} // namespace

REGISTER(PrizeGoalBaseState);
REGISTER(PrizeGoalNoneState);
REGISTER(PrizeGoalClaimedState);
REGISTER(PrizeGoalClaimableState);
REGISTER(PrizeGoalLockedState);
REGISTER(ManagerPrizeWidget);
REGISTER(TokenEntityPrizeWidget);

DESCRIBE(PrizeGoalWidget) {
    FIELDS(_prizeType);
    OPTIONAL_FIELDS(_visibilityAnimation);
}

void PrizeGoalWidget::SetClaimButtonName(const std::string& name) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        // States of other classes give null here and are skipped, as they have no claim button.
        if (const Ref<PrizeGoalClaimableState> claimable = state.As<PrizeGoalClaimableState>()) {
            claimable->ClaimButton().GetNode().SetName(name);
        }
    }
}

void PrizeGoalWidget::InitializeInternal() {
    WidgetWithStates::InitializeInternal();
    // DisposeInternal leaves the name alone, so a name from an earlier use is replaced here, when
    // the widget is initialized again.
    SetClaimButtonName(UsualClaimButtonName);
    if (_visibilityAnimation) {
        _visibilityAnimation->Initialize();
    }
}

void PrizeGoalWidget::DisposeInternal() {
    WidgetWithStates::DisposeInternal();
    if (_visibilityAnimation) {
        _visibilityAnimation->Dispose();
    }
}

void PrizeGoalWidget::SetListenerInternal(const Ref<IPrizeGoalWidgetEventsListener>& listener) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        // Unlike the As above, this takes for granted that each state of this widget derives from
        // PrizeGoalBaseState. A new state must do so too.
        state.Cast<PrizeGoalBaseState>()->SetListener(listener);
    }
}

} // namespace game
