#pragma once

#include "game/features/collections/ui/CollectionBannerUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Label;
class Slider;
} // namespace engine

namespace game {

class ParallaxEffect;

enum class eGachaponRewardCollectionState { IN_PROGRESS, COMPLETED };

ENUM_NAMES(eGachaponRewardCollectionState, IN_PROGRESS, COMPLETED);

/// The collection's name, and how many of its figures the player has.
class GachaponRewardCollectionProgressBaseState : public StateWidget<ICollectionBannerUIModel> {
public:
    static void Describe(Type<GachaponRewardCollectionProgressBaseState>& type);

    void Refresh() override;

private:
    Ref<Label> _titleLabel;
    Ref<Label> _progressLabel;
    Ref<Slider> _slider;
    Ref<ParallaxEffect> _pattern;
    Color _collectibleLabelColor;
};

class GachaponRewardCollectionInProgressState
    : public StateFor<GachaponRewardCollectionProgressBaseState, eGachaponRewardCollectionState::IN_PROGRESS> {};

class GachaponRewardCollectionCompletedState
    : public StateFor<GachaponRewardCollectionProgressBaseState, eGachaponRewardCollectionState::COMPLETED> {};

/// The collection of the figure that was won. It is completed while its reward can be claimed.
class GachaponRewardCollectionProgressWidget : public WidgetWithStates<ICollectionBannerUIModel> {
protected:
    void RefreshInternal() override;
};

} // namespace game
