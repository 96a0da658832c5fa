#pragma once

#include "engine/tween/Tween.h"
#include "game/features/prizes/ui/PrizeGoalWidget.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class RectTransform;
}

namespace game {

/// The prizes of one track, in the order in which they are won.
class ITierPrizesWidgetUIModel : public virtual Object {
public:
    virtual std::string TierId() const = 0;
    virtual List<Ref<IPrizeGoalWidgetUIModel>> Prizes() const = 0;
};

/// The line between two prizes.
class PrizeSeparator : public BaseWidgetOf<int> {};

class PrizeSeparatorPool : public WidgetPool<PrizeSeparator> {};

/// A track's prizes, each in the template of its kind.
class PrizeGoalWidgetPool
    : public WidgetMultiTypePool<PrizeGoalWidget, IPrizeGoalWidgetUIModel, IPrizeGoalWidgetEventsListener> {
public:
    static void Describe(Type<PrizeGoalWidgetPool>& type);

    void ShowPrizes(float showFrecuency, int instantShowUntilIndex);

protected:
    std::string GetSceneObjectType(const Ref<IPrizeGoalWidgetUIModel>& goal) const override;
    void SpawnWidgetInternal(PrizeGoalWidget& spawnedWidget) override;
    void DespawnWidgetsInternal() override;

private:
    bool _showPrizeSeparator = true;
    Ref<PrizeSeparatorPool> _prizeSeparatorPool;
    Sequence _sequence;
};

/// One track of a pass. Its owner sets the listener and the model, spawns and refreshes, and then reveals the prizes.
class TierPrizesWidget : public BaseWidgetOf<ITierPrizesWidgetUIModel> {
public:
    static void Describe(Type<TierPrizesWidget>& type);

    void SetListener(const Ref<IPrizeGoalWidgetEventsListener>& listener);
    void SpawnWidgets();
    void DespawnWidgets();

    /// Those up to an index appear at once, and the others one every `showFrecuency` seconds.
    void ShowPrizes(float showFrecuency, int instantShowUntilIndex);
    void ShowPrizesInstantly();

    const List<Ref<PrizeGoalWidget>>& Widgets() const;
    List<Ref<RectTransform>> GetPrizesPositions() const;
    /// The first prize whose goal lies beyond these points, if there is one.
    Ref<PrizeGoalWidget> GetNextPrizeFromReference(double referenceValue) const;
    Ref<PrizeGoalWidget> GetNextClaimablePrize() const;

protected:
    void RefreshInternal() override;

private:
    Ref<PrizeGoalWidgetPool> _prizeWidgetPool;
};

} // namespace game
