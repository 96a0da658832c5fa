/*
 * Turns an amount into a slider position: it finds the segment the amount falls in, adds up the
 * shares of those before it and interpolates linearly inside it. The division points are kept for
 * one maximum and worked out again when another arrives. That also drops the segments' shares,
 * which are recomputed at their next use.
 */
#include "game/features/world_map/ui/page/WorldMapCustomFillProgressBar.h"

#include "engine/ui/controls/Slider.h"
#include "game/ui/utils/NumberUtils.h"

#include <cmath>
#include <numeric>

namespace game {

namespace {

constexpr double PrefixStep = 1000;

float SumOfFirst(const List<float>& weights, int count) {
    return std::accumulate(weights.begin(), weights.begin() + count, 0.0f);
}

} // namespace

DESCRIBE(WorldMapCustomFillProgressBar) {
    FIELDS(minAmountConsideration, barBaseWeight, minPrefixDivisionThreshold, maxPrefixDivisions);
}

REGISTER(WorldMapInaugurateMoneyProgressBar);
REGISTER(WorldMapInaugurateEvolutionRequirementProgressBar);
REGISTER(WorldMapInaugurateIslandRequirementProgressBar);

void WorldMapCustomFillProgressBar::CalculateMoneyPrefixThresholds(double maxAmount) {
    _currentMaxAmountForThresholdCalculation = maxAmount;
    // The shares depend on the number of segments, so they can't outlive the old thresholds.
    _cachedSegmentWeights.reset();
    _calculatedThresholds =
        maxAmount > std::max(minAmountConsideration, 0.0) ? DivisionPoints(maxAmount) : List<double>();
    // A segment needs two points. With the default settings a maximum of 500000 yields only the
    // starting point 0, so the bar becomes one segment from 0 to 500000.
    if (_calculatedThresholds.Count() < 2) {
        _calculatedThresholds = {minAmountConsideration, maxAmount};
    }
}

List<double> WorldMapCustomFillProgressBar::DivisionPoints(double maxAmount) const {
    List<double> points;
    // With the default settings 5e12 gives 5e12, 5e9 and 5e6, and stops at 5e3, which is below the
    // threshold. The start is then added and the order reversed: 0, 5e6, 5e9, 5e12.
    for (double point = maxAmount;
         point >= minPrefixDivisionThreshold && point > 1 && points.Count() < maxPrefixDivisions; point /= PrefixStep) {
        points.Add(point);
    }
    if (points.IsEmpty() || points.Last() > minAmountConsideration) {
        points.Add(minAmountConsideration);
    }
    points.Reverse();
    return points;
}

const List<float>& WorldMapCustomFillProgressBar::CalculateAndNormalizeSegmentWeights() {
    if (!_cachedSegmentWeights) {
        List<float> weights;
        for (int segment = 0; segment < _calculatedThresholds.Count() - 1; ++segment) {
            // With a base weight of 0.5, three segments weigh 1, 1.41 and 2, which become shares
            // of about 0.23, 0.32 and 0.45.
            weights.Add(std::exp2(barBaseWeight * static_cast<float>(segment)));
        }
        const float sum = SumOfFirst(weights, weights.Count());
        _cachedSegmentWeights = weights.Select([sum](float weight) { return weight / sum; });
    }
    return *_cachedSegmentWeights;
}

float WorldMapCustomFillProgressBar::GetProgressBarValue(double currentAmount, double maxAmount) {
    if (_calculatedThresholds.IsEmpty() || _currentMaxAmountForThresholdCalculation != maxAmount) {
        CalculateMoneyPrefixThresholds(maxAmount);
    }
    // Anything below the first threshold counts as that threshold, which gives 0.
    const double amount = std::max(currentAmount, _calculatedThresholds.First());
    // The last threshold equals the maximum, so past this check the search below is sure to find
    // one above the amount. NaN also ends here, with a full bar.
    if (!(amount < maxAmount)) {
        return 1;
    }
    const int segment = _calculatedThresholds.FindIndex([amount](double threshold) { return threshold > amount; }) - 1;
    const double low = _calculatedThresholds[segment];
    // With thresholds 0, 5e6, 5e9 and 5e12, an amount of 2.5e9 lies in segment 1 with a share of
    // about 0.5, so the bar stands near 0.23 + 0.5 * 0.32 = 0.39.
    const double share = (amount - low) / (_calculatedThresholds[segment + 1] - low);
    const List<float>& weights = CalculateAndNormalizeSegmentWeights();
    return Clamp01(SumOfFirst(weights, segment) + static_cast<float>(share * weights[segment]));
}

List<WorldMapCustomFillProgressBar::DebugThresholdInfo> WorldMapCustomFillProgressBar::DebugReadableThresholds() {
    const List<float>& weights = CalculateAndNormalizeSegmentWeights();
    List<DebugThresholdInfo> infos;
    // There is one threshold more than there are segments, so the first row has a weight of 0.
    for (int index = 0; index < _calculatedThresholds.Count(); ++index) {
        infos.Add({NumberUtils::ToReadableValue(_calculatedThresholds[index]), Clamp01(SumOfFirst(weights, index)),
                   index > 0 ? weights[index - 1] : 0});
    }
    return infos;
}

std::string WorldMapCustomFillProgressBar::DebugThresholdInfo::ToString() const {
    return fmt::format("{} (Progress: {:.4f}, Weight: {:.4f})", ReadableAmount, NormalizedProgress, SegmentWeight);
}

void WorldMapCustomFillProgressBar::RefreshSlider(double currentAmount, double maxAmount) {
    _progressSlider->SetValue(GetProgressBarValue(currentAmount, maxAmount));
}

} // namespace game
