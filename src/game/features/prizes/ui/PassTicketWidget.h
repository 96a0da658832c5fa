#pragma once

#include "game/features/prizes/ui/PassTicketWidgetUIModel.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class GalvoraButton;

class IPassTicketWidgetEventsListener : public virtual Object {
public:
    virtual void OnClaimTierRewardsButtonClicked(const std::string& tierId) = 0;
    virtual void OnPurchaseTierButtonClicked(const std::string& tierId) = 0;
};

class PassTicketTagStateAnimationData : public StateAnimationData<IPassTicketTagWidgetUIModel::eState> {};

/// The tag that hangs from a ticket: a price, an invitation to claim, or nothing.
class PassTicketTagWidget : public WidgetWithStates<IPassTicketTagWidgetUIModel> {
public:
    static void Describe(Type<PassTicketTagWidget>& type);

protected:
    void RefreshInternal() override { SetState(_model->State()); }
    void OnStateChanged() override;

private:
    Ref<PassTicketTagStateAnimationData> _stateAnimationData;
};

/// The head of a track. A tap buys the track at the price on the tag, or claims all its prizes.
class PassTicketWidget : public BaseWidgetOf<IPassTicketWidgetUIModel, IPassTicketWidgetEventsListener> {
public:
    static void Describe(Type<PassTicketWidget>& type);

    bool IsTagVisible() const;

protected:
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IPassTicketWidgetUIModel>& model) override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void OnClicked();
    bool HasPriceChanged() const;

    Ref<GalvoraButton> _button;
    Ref<PassTicketTagWidget> _ticketTagWidget;
    Ref<Node> _tagRoom; ///< Lifts the caption above the tag.
    std::string _shownPrice;
};

} // namespace game
