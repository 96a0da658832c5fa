#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

class ParallaxEffect;

/// The way from one goal of an event to the next.
class IQuestRotatingEventPrizesProgressBarModel : public IProgressBarLabelModel {
public:
    virtual bool IsCompleted() const = 0;
};

/// The points of the step under way. Once all goals are reached, those of the last step.
class QuestRotatingEventPrizesProgressBarUIModel : public IQuestRotatingEventPrizesProgressBarModel,
                                                   public RotatingEventUIModel {
public:
    bool IsCompleted() const override { return CurrentEvent().Progress->HasReachMaxProgress(); }
    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override;
};

/// The way to the event's next prize.
class QuestRotatingEventPrizesProgressBarWidget : public ProgressBarLabelWidget {
public:
    static void Describe(Type<QuestRotatingEventPrizesProgressBarWidget>& type);

    Node& TargetFX() const { return *_targetFX; }

protected:
    using ProgressBarLabelWidget::RefreshInternal;
    void SetDataInternal(const Ref<IProgressBarLabelModel>& model) override;
    void RefreshInternal(double currentAmount, double maxAmount) override;

private:
    Ref<Node> _progressCompleted;
    Ref<Node> _progressUncompleted;
    Ref<ParallaxEffect> _fillPattern;
    Ref<Node> _targetFX;
    Ref<IQuestRotatingEventPrizesProgressBarModel> _progressBarModel;
};

} // namespace game
