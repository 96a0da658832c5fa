/*
 * Declares the vertical bar, its marks and the pool that spawns them. The pool gives a mark its
 * number at spawning, and the mark writes it to its labels at the next refresh, so a number set
 * later stays unseen until then.
 */
#pragma once

#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace engine {
class Label;
}

namespace game {

class ParallaxEffect;

/// The number of a level, beside its prizes.
class NewSeasonPassMilestoneWidget : public MilestoneWidget {
public:
    static void Describe(Type<NewSeasonPassMilestoneWidget>& type);

    void SetNumber(int number) { _number = number; }

protected:
    void RefreshInternal() override;

private:
    Ref<Node> _reachedContent;
    Ref<Node> _notReachedContent;
    List<Ref<Label>> _numberLabels;
    int _number = 1;
};

/// Numbers its marks from 1.
class NewSeasonPassMilestoneWidgetPool : public WidgetPool<NewSeasonPassMilestoneWidget, IMilestoneUIModel> {
protected:
    // Numbering from 1 relies on the new mark being in _widgets already; if it were added
    // afterwards, the first would get 0.
    void SpawnWidgetInternal(NewSeasonPassMilestoneWidget& mark) override { mark.SetNumber(_widgets.Count()); }
};

/// The bar that runs down between the tracks.
class NewSeasonPassMilestonesProgressBar
    : public MilestonesProgressBarWidget<NewSeasonPassMilestoneWidgetPool, NewSeasonPassMilestoneWidget> {
public:
    static void Describe(Type<NewSeasonPassMilestonesProgressBar>& type);

protected:
    void InitializeInternal() override;
    void TickInternal(float deltaTime) override;

private:
    Ref<ParallaxEffect> _pattern;
};

} // namespace game
