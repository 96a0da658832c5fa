#pragma once

#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
}

namespace game {

/// The reward that the player works towards: the next one, or the final one's chest.
class MinigameNextRewardWidget : public BaseWidgetOf<IMinigameRewardsUIModel> {
public:
    static void Describe(Type<MinigameNextRewardWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Node> _nextReward;
    Ref<Image> _nextRewardImage;
    Ref<Label> _nextRewardAmountLabel;
    Ref<Node> _finalReward;
    Ref<Image> _finalRewardImage;
    Ref<Sprite> _finalRewardNotReachedIcon;
    Ref<Sprite> _finalRewardReachedIcon;
};

} // namespace game
