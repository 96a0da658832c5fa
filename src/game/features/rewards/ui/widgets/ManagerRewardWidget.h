#pragma once

#include "engine/tween/Tween.h"
#include "game/features/rewards/ui/widgets/LevelUpRewardWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IManagerRewardUIModel;
class TokensProgressSlider;

/// Fragments of a manager, which fill the bar towards hiring or improving them.
class ManagerRewardWidget : public LevelUpRewardWidget {
public:
    static void Describe(engine::Type<ManagerRewardWidget>& type);

    Sequence PlayRewardAnimation() override;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;

private:
    IManagerRewardUIModel& Manager() const;
    void RefreshRide();

    /// The bar stops when it is full; its label counts on.
    void ShowFragments(float fragments);
    void LevelUpAnimation();

    Ref<Node> _generatorIconTab;
    Ref<Node> _newTab;
    Ref<Node> _rideTab;
    Ref<Image> _tokenIcon;
    Ref<Image> _generatorIcon;
    Ref<Label> _rarityLabel;
    Ref<Label> _rarityTagLabel;
    Ref<Label> _descriptionLabel;
    Ref<Label> _generatorName;
    Ref<TokensProgressSlider> _barSlider;
};

} // namespace game
