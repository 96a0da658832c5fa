#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/steps/StepWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class IRotatingEventQuestGroupRewardService;

/// The pack that every so many claimed quests bring.
class IQuestSetRewardWidgetUIModel : public virtual Object {
public:
    virtual bool CanClaim() const = 0;
    virtual int SetsToClaim() const = 0;
    virtual int CurrentProgress() const = 0;
    virtual int GoalProgress() const = 0;
    virtual std::string Info() const = 0;
    virtual Ref<Sprite> RewardIcon() const = 0;
    virtual List<Ref<IStepWidgetUIModel>> StepModels() const = 0;
};

/// The set that is under way in the running event.
class QuestSetRewardWidgetUIModel : public IQuestSetRewardWidgetUIModel, public RotatingEventUIModel {
public:
    static void Describe(Type<QuestSetRewardWidgetUIModel>& type);

    bool CanClaim() const override;
    int SetsToClaim() const override;
    int CurrentProgress() const override;
    int GoalProgress() const override;
    std::string Info() const override;
    Ref<Sprite> RewardIcon() const override;
    List<Ref<IStepWidgetUIModel>> StepModels() const override;

private:
    Inject<IRotatingEventQuestGroupRewardService> _groupRewardService;
};

/// Hears the button that claims the pack.
class IQuestSetRewardWidgetEventsListener : public virtual Object {
public:
    virtual void OnClaimQuestSetRewardButtonClicked() = 0;
};

/// The steps of the set, and the button for its pack once they are all done.
class QuestSetRewardWidget : public BaseWidgetOf<IQuestSetRewardWidgetUIModel, IQuestSetRewardWidgetEventsListener> {
public:
    static void Describe(Type<QuestSetRewardWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<Image> _rewardImage;
    Ref<Label> _infoLabel;
    Ref<StepWidgetPool> _stepWidgetPool;
    Ref<GalvoraButton> _claimButton;
    Ref<Node> _progressTab;
    Ref<Label> _currentProgressLabel;
    Ref<Label> _goalProgressLabel;
    Ref<Label> _alertLabel;
};

} // namespace game
