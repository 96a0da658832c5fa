#pragma once

#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

/// A bar that fills by orders of magnitude, so that millions already show on the way to trillions. It is cut into
/// segments at each thousandth of its maximum, and the later ones get more room.
class WorldMapCustomFillProgressBar : public ProgressBarLabelWidget {
public:
    struct DebugThresholdInfo {
        std::string ToString() const;

        std::string ReadableAmount;
        float NormalizedProgress = 0;
        float SegmentWeight = 0;
    };

    static void Describe(Type<WorldMapCustomFillProgressBar>& type);

    void CalculateMoneyPrefixThresholds(double maxAmount);
    /// The segments' shares of the bar, which add up to 1.
    const List<float>& CalculateAndNormalizeSegmentWeights();
    /// From 0 to 1.
    float GetProgressBarValue(double currentAmount, double maxAmount);

    // For tuning it.
    void OnBarBaseWeightUpdated() { CalculateMoneyPrefixThresholds(_currentMaxAmountForThresholdCalculation); }
    void RecalculateThresholdsDebug() { CalculateMoneyPrefixThresholds(1e18); }
    List<DebugThresholdInfo> DebugReadableThresholds();

protected:
    void RefreshSlider(double currentAmount, double maxAmount) override;

private:
    List<double> DivisionPoints(double maxAmount) const;

    double minAmountConsideration = 0; ///< Where the bar starts.
    float barBaseWeight = 0.5f;        ///< Each segment is 2 to this power longer than the one before.
    double minPrefixDivisionThreshold = 1e6;
    int maxPrefixDivisions = 9;

    List<double> _calculatedThresholds;
    double _currentMaxAmountForThresholdCalculation = 0;
    std::optional<List<float>> _cachedSegmentWeights;
};

class WorldMapInaugurateMoneyProgressBar : public WorldMapCustomFillProgressBar {};
class WorldMapInaugurateEvolutionRequirementProgressBar : public ProgressBarLabelWidget {};
class WorldMapInaugurateIslandRequirementProgressBar : public ProgressBarLabelWidget {};

} // namespace game
