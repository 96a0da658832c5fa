#pragma once

#include "game/features/rotating_events/ui/end/RideSelectableTokenWidgetUIModel.h"
#include "game/features/rotating_events/ui/end/SelectableTokenWidget.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class LegendaryRideBonusWidgetPool;
class ParallaxEffect;
class TokensProgressBarWidget;

/// What a ride's card shows in both of its states.
class SelectableTokenBaseState
    : public ListenedStateWidget<ISelectableTokenWidgetUIModel, ISelectableTokenWidgetEventsListener> {
public:
    static void Describe(Type<SelectableTokenBaseState>& type);

    void Refresh() override;
    void SetIsSelectable(bool isSelectable);

protected:
    virtual void RefreshSelectableTokensAmount();
    void SubscribeToEventsInternal() override;

private:
    void RefreshProgressBar();

    Ref<GalvoraButton> _button;
    Ref<Label> _tokenNameLabel;
    Ref<LegendaryRideBonusWidgetPool> _bonusWidgetPool;
    Ref<Label> _selectableTokensAmountLabel;
    Ref<Image> _selectableTokenImage;
    Ref<Image> _tokenIllustration;
    Ref<Image> _progressTokenImage;
    Ref<ParallaxEffect> _progressPattern;
    Ref<Image> _backgroundProgressBar;
    Ref<Image> _stripesProgressBar;
    Ref<TokensProgressBarWidget> _progressBarWidget;
};

/// The player has no token of this ride yet.
class SelectableTokenNewState : public StateFor<SelectableTokenBaseState, ISelectableTokenWidgetUIModel::eState::NEW> {
};

/// The card also tells the ride's level.
class SelectableTokenUnlockedState
    : public StateFor<SelectableTokenBaseState, ISelectableTokenWidgetUIModel::eState::UNLOCKED> {
public:
    static void Describe(Type<SelectableTokenUnlockedState>& type);

    void Refresh() override;

protected:
    virtual void RefreshLevel();

private:
    Ref<Label> _levelLabel;
};

} // namespace game
