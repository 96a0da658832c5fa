#pragma once

#include "engine/tween/Tween.h"
#include "game/features/rewards/ui/widgets/LevelUpRewardWidget.h"

namespace engine {
class Image;
} // namespace engine

namespace game {

class ILegendaryTokenRewardUIModel;
class ITokenRewardProgressBarUIModel;
class SpecialRideBonusWidgetsPool;
class TokenRewardProgressBarWidget;

/// Tokens of a legendary ride, which fill its bar level by level.
class LegendaryTokenRewardWidget : public LevelUpRewardWidget {
public:
    static void Describe(engine::Type<LegendaryTokenRewardWidget>& type);

    Sequence PlayRewardAnimation() override;

protected:
    void RefreshInternal() override;
    void PostHide() override;

private:
    ILegendaryTokenRewardUIModel& Tokens() const;
    void RefreshProgressBar(const Ref<ITokenRewardProgressBarUIModel>& bar);

    /// The bar, and with it the levels and their bonuses.
    void ShowLevel(const Ref<ITokenRewardProgressBarUIModel>& bar);
    void AppendFill(const Sequence& sequence, const Ref<ITokenRewardProgressBarUIModel>& bar);
    Sequence OnLevelUp();

    Ref<Image> _tokenIcon;
    Ref<SpecialRideBonusWidgetsPool> _bonusPool;
    Ref<TokenRewardProgressBarWidget> _progressBarWidget;
    float _barFillDuration = 1;
    float _waitToRefill = 0.2f;
};

} // namespace game
