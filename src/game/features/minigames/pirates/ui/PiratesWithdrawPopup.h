/*
 * Declares the popup that weighs ending the run against the next reward. SetData has to run before
 * each showing, since it fetches the model that the labels and the big reward's details depend on.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class GalvoraButton;
class IMinigameRewardsUIModel;
class IPiratesMenuUIService;
class IPiratesWithdrawPopupUIModel;
class MinigamesRewardInfoPopup;

/// Offers to end the run and keep its points, and shows how near that brings the next reward.
class PiratesWithdrawPopup : public PopupMenu {
public:
    static void Describe(Type<PiratesWithdrawPopup>& type);

    void SetData();

protected:
    void SubscribeToEventsInternal() override;
    void PostHide() override;

private:
    void StartPulsing();
    void ShowNextReward(const IMinigameRewardsUIModel& rewards);
    void ShowBigReward();
    void OnWithdrawClicked();

    Inject<IPiratesMenuUIService> _piratesMenuUIService;
    Ref<GalvoraButton> _withdrawButton;
    Ref<Label> _resultLabel;
    Ref<Label> _totalLabel;
    Ref<Label> _pointsLabel;
    Ref<Node> _nextReward;
    Ref<Image> _nextRewardIcon;
    // Shown until the last reward is next; the magnifier tab then takes its place.
    Ref<Node> _amountTab;
    Ref<Label> _nextRewardAmount;
    Ref<GalvoraButton> _bigRewardButton;
    Ref<Node> _magnifierTab;
    Ref<MinigamesRewardInfoPopup> _bigRewardInfoPopup;

    // Replaced by each SetData, and null unless the pirates are being played.
    Ref<IPiratesWithdrawPopupUIModel> _model;
    // Kept so that the endless pulse can be stopped on hiding or before a new one starts.
    Tween _pulse;
};

} // namespace game
