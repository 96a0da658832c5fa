/*
 * Builds a premium bonus card from a widget and a child widget for each state. The card maps the
 * model's state to a face, hands its listener down to the faces and animates the change. Each face
 * is tied to its state through StateFor, so a new eState value needs a face of its own here.
 */
#pragma once

#include "game/features/offers/premium_bonuses/ui/IPremiumBonusesUIService.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class BuyButtonBasic;
class IResourceUIModel;

// Hears what a press on a locked card's buy button leads to: the bonus id for a purchase, or the
// price when gems are short.
class IPremiumBonusWidgetEventsListener : public virtual Object {
public:
    virtual void OnBuyPremiumBonusButtonClicked(const std::string& premiumBonusId) = 0;
    virtual void OnBuyPremiumBonusNoResources(int price) = 0;
};

// Fixes the template to this card's states and gives it a name, under which the type is
// registered.
class PremiumBonusStateAnimationData : public StateAnimationData<IPremiumBonusWidgetUIModel::eState> {};

/// The card of one premium bonus, with its price until it is bought.
class PremiumBonusWidget : public WidgetWithStates<IPremiumBonusWidgetUIModel, IPremiumBonusWidgetEventsListener> {
public:
    static void Describe(Type<PremiumBonusWidget>& type);

private:
    // The state is asked of the model at each refresh, so a bonus that has been unlocked turns its
    // card over at the next one.
    void RefreshInternal() override { SetState(_model->State()); }
    void SetListenerInternal(const Ref<IPremiumBonusWidgetEventsListener>& listener) override;
    void OnStateChanged() override;

    Ref<PremiumBonusStateAnimationData> _stateAnimationData;
};

class PremiumBonusWidgetPool
    : public WidgetPool<PremiumBonusWidget, IPremiumBonusWidgetUIModel, IPremiumBonusWidgetEventsListener> {};

/// A face of that card, with what the bonus gives.
class PremiumBonusBaseState : public StateWidget<IPremiumBonusWidgetUIModel> {
public:
    static void Describe(Type<PremiumBonusBaseState>& type);

    void SetListener(const Ref<IPremiumBonusWidgetEventsListener>& listener) { _listener = listener; }
    void Refresh() override;

protected:
    // Weak because the listener can be the submenu that holds these cards through its pool; a
    // strong reference back would close a cycle.
    Weak<IPremiumBonusWidgetEventsListener> _listener;

private:
    Ref<Image> _bonusImage;
    Ref<Image> _statImage;
    Ref<Label> _nameLabel;
    Ref<Label> _statValueLabel;
};

// Adds nothing to the shared face, as a bought bonus has no price or button to show.
class PremiumBonusUnlockedState : public StateFor<PremiumBonusBaseState, IPremiumBonusWidgetUIModel::eState::UNLOCKED> {
};

class PremiumBonusLockedState : public StateFor<PremiumBonusBaseState, IPremiumBonusWidgetUIModel::eState::LOCKED> {
public:
    static void Describe(Type<PremiumBonusLockedState>& type);

    void Refresh() override;

private:
    void SubscribeToEventsInternal() override;

    Ref<BuyButtonBasic> _buyButton;
    Ref<Node> _canBuyAlert;
};

} // namespace game
