#pragma once

#include "game/features/prestige/ui/StellarPrestigeRevampMenuUIService.h"
#include "game/park/effects/ICurrencyRewardAnimation.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class CurrencyRewardsUseCases;

/// Lets the new stars fly into those that are held, and counts them and their bonus up as they land.
class PrestigeInProgressWidget : public BaseWidgetOf<IPrestigeInProgressWidgetUIModel>,
                                 public ICurrencyRewardAnimationEventsListener {
public:
    static void Describe(Type<PrestigeInProgressWidget>& type);

    /// The prestige itself follows the last star, and the callback that.
    void AnimateStarsObtained(const Action<>& onPrestigeProcessCompleted);

    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override {}
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) override;
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override;

protected:
    void RefreshInternal() override;

private:
    void ShowStars();

    Inject<IStellarPrestigeRevampMenuUIService> _stellarPrestigeUIService;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Ref<Label> _currentStarsLabel;
    Ref<Label> _starsToObtainLabel;
    Ref<Label> _currentBonusLabel;
    Ref<Node> _starsOrigin;
    Ref<Node> _starsTarget;
    float _delayToHideMenu = 2; ///< In seconds.

    double _accumulatedDelta = 0;
    Action<> _onPrestigeProcessCompleted;
};

} // namespace game
