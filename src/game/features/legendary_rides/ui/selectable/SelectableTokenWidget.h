/*
 * Declares the model, the card and the pool of a choice between rides' tokens. Models go into the
 * pool's cards, clicks come out through the listener as token ids, and a choice goes back in
 * through the pool's Select. The pool remembers the chosen card until its widgets are despawned.
 */
#pragma once

#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class IProgressBarLabelModel;
class RotatingEventRewardStaticModel;
class UIVisibilityAnimationBase;

/// A ride whose tokens the winner of a chest may choose.
class ISelectableTokenWidgetUIModel : public virtual ISpecialRideUIModel {
public:
    enum class eState { UNLOCKED, NEW };

    virtual std::string TokenId() const = 0;
    virtual std::string RewardId() const = 0;
    virtual int SelectableTokensAmount() const = 0;
    virtual Color LabelColor() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
    // Worked out on each call, so it follows the ride's progress. NEW needs both counts below 1:
    // level 0 with 0 tokens is NEW, but level 0 with 5 tokens is already UNLOCKED.
    eState State() const { return Level() < 1 && TokensCurrentLevel() < 1 ? eState::NEW : eState::UNLOCKED; }
};
ENUM_NAMES(ISelectableTokenWidgetUIModel::eState, UNLOCKED, NEW);

// SpecialRideUIModel answers for the ride, and this class adds what depends on the reward.
class RideSelectableTokenWidgetUIModel : public ISelectableTokenWidgetUIModel, public SpecialRideUIModel {
public:
    RideSelectableTokenWidgetUIModel(std::string rideId, const Ref<RotatingEventRewardStaticModel>& reward);

    std::string TokenId() const override;
    std::string RewardId() const override;
    int SelectableTokensAmount() const override;
    Color LabelColor() const override;
    Ref<IProgressBarLabelModel> ProgressBarModel() const override;

private:
    Ref<RotatingEventRewardStaticModel> _reward;
};

class ISelectableTokenWidgetEventsListener : public virtual Object {
public:
    // Passes the token's id, not the reward's. It is the same id that the pool's Select expects.
    virtual void OnSelectableTokenButtonClicked(const std::string& tokenId) = 0;
};

/// Its card. Until a choice is made it is neither selected nor unselected.
class SelectableTokenWidget
    : public WidgetWithListenedStates<ISelectableTokenWidgetUIModel, ISelectableTokenWidgetEventsListener> {
public:
    static void Describe(Type<SelectableTokenWidget>& type);

    void Select() { SetIsSelected(true); }
    void Unselect() { SetIsSelected(false); }
    // Dereferences the field, so the animation must be set on the card.
    UIVisibilityAnimationBase& VisibilityAnimation() const { return *_visibilityAnimation; }

protected:
    void InitializeInternal() override;

private:
    void SetIsSelected(bool isSelected);

    Ref<UIVisibilityAnimationBase> _visibilityAnimation;
    Ref<UIVisibilityAnimationBase> _selectAnimation;
    Ref<Node> _unselectVeil;
    // Decides only whether the select animation has to play. It is false both before a choice and
    // on an unselected card; the veil tells the two apart.
    bool _isSelected = false;
};

/// The cards, of which one can be selected.
class SelectableTokenWidgetPool
    : public WidgetPool<SelectableTokenWidget, ISelectableTokenWidgetUIModel, ISelectableTokenWidgetEventsListener> {
public:
    static void Describe(Type<SelectableTokenWidgetPool>& type);

    /// They appear one after another.
    void PlayShowAnimation();
    void Select(const std::string& tokenId);
    // Null until Select finds a card, and again after a despawn. The reference follows later
    // choices, so copy it to keep one card.
    const Ref<SelectableTokenWidget>& SelectedWidget() const { return _selectedWidget; }

protected:
    // Without this the pool would go on naming a card that it has already taken back.
    void DespawnWidgetsInternal() override { _selectedWidget = nullptr; }

private:
    // The gap between the starts of two neighbouring cards, not the length of one animation.
    float _showFrecuencyVisibility = 0.08f; ///< In seconds.
    Ref<SelectableTokenWidget> _selectedWidget;
};

} // namespace game
