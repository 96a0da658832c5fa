/*
 * Runs the ticket at the head of a track and the tag that hangs from it. The ticket gives the tag
 * its model, and the tag shows one state widget for each state: nothing, a claim or a purchase. On
 * each tick the ticket compares the current price with the one it last showed and refreshes on a
 * difference. A tap goes to the listener as a claim or a purchase, according to the state at that
 * moment.
 */
#include "game/features/prizes/ui/PassTicketWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/base/PlayStateChange.h"

namespace game {

namespace {

using eTagState = IPassTicketTagWidgetUIModel::eState;

class PassTicketTagBaseState : public StateWidget<IPassTicketTagWidgetUIModel> {};

class PassTicketTagNoneState : public StateFor<PassTicketTagBaseState, eTagState::NONE> {};

/// A tag with a count of the prizes that wait.
class PassTicketTagCountingState : public PassTicketTagBaseState {
public:
    static void Describe(Type<PassTicketTagCountingState>& type) { FIELDS(_alert, _alertAmount); }

    void Refresh() override {
        _alert->SetActive(_model->AlertAmount() > 0);
        _alertAmount->SetText(NumberUtils::ToReadableValue(_model->AlertAmount()));
    }

private:
    Ref<Node> _alert;
    Ref<Label> _alertAmount;
};

class PassTicketTagClaimState : public StateFor<PassTicketTagCountingState, eTagState::CLAIM> {};

class PassTicketTagPurchaseState : public StateFor<PassTicketTagCountingState, eTagState::PURCHASE> {
public:
    static void Describe(Type<PassTicketTagPurchaseState>& type) { FIELDS(_priceLabel); }

    void Refresh() override {
        _priceLabel->SetText(_model->Price());
        // Runs the counting refresh as well, so a tag with a price also shows how many prizes
        // wait.
        StateFor::Refresh();
    }

private:
    Ref<Label> _priceLabel;
};

} // namespace

REGISTER(PassTicketTagNoneState);
REGISTER(PassTicketTagCountingState);
REGISTER(PassTicketTagClaimState);
REGISTER(PassTicketTagPurchaseState);
REGISTER(PassTicketTagStateAnimationData);

DESCRIBE(PassTicketTagWidget) {
    FIELDS(_stateAnimationData);
}

DESCRIBE(PassTicketWidget) {
    FIELDS(_tagRoom);
    PARTS(_button, _ticketTagWidget);
}

void PassTicketTagWidget::OnStateChanged() {
    PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
}

bool PassTicketWidget::IsTagVisible() const {
    return _ticketTagWidget->Model()->State() != eTagState::NONE;
}

void PassTicketWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, &PassTicketWidget::OnClicked});
}

void PassTicketWidget::SetDataInternal(const Ref<IPassTicketWidgetUIModel>& model) {
    // TicketTagModel creates a new model on each call, so it is called once here and later reads
    // go through the tag's Model().
    _ticketTagWidget->SetData(model->TicketTagModel());
}

void PassTicketWidget::RefreshInternal() {
    _ticketTagWidget->Refresh();
    _tagRoom->SetActive(IsTagVisible());
    // Records what the tag has just drawn. Without this HasPriceChanged would stay true, the
    // ticket would refresh on every tick and a tap could not reach the purchase.
    _shownPrice = _ticketTagWidget->Model()->Price();
}

void PassTicketWidget::TickInternal(float deltaTime) {
    if (HasPriceChanged()) {
        Refresh();
    }
}

bool PassTicketWidget::HasPriceChanged() const {
    const IPassTicketTagWidgetUIModel& tag = *_ticketTagWidget->Model();
    // Only a purchase depends on the price, so in other states a different price neither causes a
    // refresh nor holds back a tap.
    return tag.State() == eTagState::PURCHASE && tag.Price() != _shownPrice;
}

void PassTicketWidget::OnClicked() {
    // If the price changed since the last refresh, this tap only updates the tag. The player has
    // to tap again, with the new price in view, to buy.
    if (HasPriceChanged()) {
        Refresh();
        return;
    }
    const eTagState state = _ticketTagWidget->Model()->State();
    if (state == eTagState::CLAIM) {
        _listener->OnClaimTierRewardsButtonClicked(_model->TierId());
    } else if (state == eTagState::PURCHASE) {
        _listener->OnPurchaseTierButtonClicked(_model->TierId());
    }
}

} // namespace game
