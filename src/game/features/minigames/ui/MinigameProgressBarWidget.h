#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

class IMinigamesUIService;
class IWeekdayEventController;

/// The points towards the next reward to claim, without those that are still flying.
class MinigameProgressBarUIModel : public IProgressBarLabelModel {
public:
    static void Describe(Type<MinigameProgressBarUIModel>& type);

    explicit MinigameProgressBarUIModel(Ref<IWeekdayEventController> event);

    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override;

private:
    Inject<IMinigamesUIService> _uiService;
    Ref<IWeekdayEventController> _event;
};

/// The same bar while it is empty.
class MinigameProgressBarResetUIModel : public MinigameProgressBarUIModel {
public:
    using MinigameProgressBarUIModel::MinigameProgressBarUIModel;

    double CurrentAmount() const override { return 0; }
};

/// The bar that a minigame's points fly to.
class MinigameProgressBarWidget : public ProgressBarLabelWidget {
public:
    static void Describe(Type<MinigameProgressBarWidget>& type);

    Node& FxTarget() const;

protected:
    void RefreshLabel(double currentAmount, double maxAmount) override;

private:
    Ref<Node> _fxTarget;
    Ref<Node> _maxSlash;
};

} // namespace game
