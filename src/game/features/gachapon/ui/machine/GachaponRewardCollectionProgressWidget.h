#pragma once

#include "game/features/collections/ui/CollectionBannerUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Image;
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
    /// The bar's colours for the figures of one rarity, for a layout that tints it.
    struct RarityColors {
        static void Describe(Type<RarityColors>& type);

        std::string rarity;
        Color backColor;
        Color topColor;
        Color patternColor;
    };

    static void Describe(Type<GachaponRewardCollectionProgressBaseState>& type);

    void Refresh() override;

    /// The first row serves a rarity that has none. There must be one.
    const RarityColors& FindRarityColors(const std::string& rarity) const;

private:
    Ref<Label> _titleLabel;
    Ref<Label> _progressLabel;
    Ref<Slider> _slider;
    Ref<ParallaxEffect> _pattern;
    Color _collectibleLabelColor;

    List<RarityColors> _rarityColors;
    Ref<Image> _sliderBackImage;
    Ref<Image> _sliderTopImage;
    Ref<Image> _sliderPatternImage;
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
