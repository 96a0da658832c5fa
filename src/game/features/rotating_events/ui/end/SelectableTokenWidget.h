#pragma once

#include "game/features/rotating_events/ui/end/RideSelectableTokenWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class UIVisibilityAnimationBase;

/// Hears a tap on a ride's card.
class ISelectableTokenWidgetEventsListener : public virtual Object {
public:
    virtual void OnSelectableTokenButtonClicked(const std::string& tokenId) = 0;
};

/// The card of a ride to choose. Until a choice is made it is neither selected nor unselected. The selected one takes
/// no taps.
class SelectableTokenWidget
    : public WidgetWithListenedStates<ISelectableTokenWidgetUIModel, ISelectableTokenWidgetEventsListener> {
public:
    static void Describe(Type<SelectableTokenWidget>& type);

    void Select();
    void Unselect();
    UIVisibilityAnimationBase& VisibilityAnimation() const;

protected:
    void InitializeInternal() override;

private:
    void SetIsSelectable(bool isSelectable);

    Ref<UIVisibilityAnimationBase> _visibilityAnimation;
    Ref<UIVisibilityAnimationBase> _selectAnimation;
    Ref<Node> _unselectVeil;
    std::optional<bool> _isSelected;
};

/// The cards, of which one can be selected.
class SelectableTokenWidgetPool
    : public WidgetPool<SelectableTokenWidget, ISelectableTokenWidgetUIModel, ISelectableTokenWidgetEventsListener> {
public:
    static void Describe(Type<SelectableTokenWidgetPool>& type);

    /// They appear one after another.
    void PlayShowAnimation();
    void Select(const std::string& tokenId);
    const Ref<SelectableTokenWidget>& SelectedWidget() const { return _selectedWidget; }

protected:
    void DespawnWidgetsInternal() override { _selectedWidget = nullptr; }

private:
    float _showFrecuencyVisibility = 0.08f; ///< Seconds from one card to the next.
    Ref<SelectableTokenWidget> _selectedWidget;
};

} // namespace game
