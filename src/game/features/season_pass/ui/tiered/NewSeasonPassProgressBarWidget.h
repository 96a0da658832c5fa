#pragma once

#include "game/features/season_pass/ui/tiered/SeasonPassUIModel.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

class ParallaxEffect;
class SeasonPassPointsUseCases;

class INewSeasonPassProgressBarModel : public IProgressBarLabelModel {
public:
    virtual bool IsCompleted() const = 0;
};

/// The way through the current level, without the points that are held back.
class NewSeasonPassProgressBarUIModel : public INewSeasonPassProgressBarModel, public SeasonPassUIModel {
public:
    static void Describe(Type<NewSeasonPassProgressBarUIModel>& type);
    using SeasonPassUIModel::SeasonPassUIModel;

    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override;
    bool IsCompleted() const override { return Pass().HasCompletedAllSteps(); }

    // For the animation that releases the points.
    void SetCurrentAmountOverride(std::optional<int> amount) { _currentAmountOverride = amount; }
    void SetMaxAmountOverride(std::optional<int> amount) { _maxAmountOverride = amount; }

private:
    Inject<SeasonPassPointsUseCases> _pointsUseCases;
    std::optional<int> _currentAmountOverride;
    std::optional<int> _maxAmountOverride;
};

/// The bar over the tracks, which says so when the pass is complete.
class NewSeasonPassProgressBarWidget : public ProgressBarLabelWidget {
public:
    static void Describe(Type<NewSeasonPassProgressBarWidget>& type);

    float DurationFullLevel = 0.5f; ///< In seconds.

protected:
    using ProgressBarLabelWidget::RefreshInternal;
    void InitializeInternal() override;
    void TickInternal(float deltaTime) override;
    void RefreshInternal(double currentAmount, double maxAmount) override;

private:
    Ref<Node> _completedContent;
    Ref<Node> _uncompletedContent;
    Ref<ParallaxEffect> _fillPattern;
};

} // namespace game
