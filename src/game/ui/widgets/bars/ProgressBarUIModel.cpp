/*
 * Constructs the model of a bar from two amounts and a function that writes them, with a default
 * for the latter.
 */
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

#include "game/ui/utils/NumberUtils.h"

namespace game {

ProgressBarUIModel::ProgressBarUIModel(double currentAmount, double maxAmount)
    : ProgressBarUIModel(currentAmount, maxAmount,
                         [](double amount) { return NumberUtils::ToReadableValueNoDecimals(amount); }) {}

// Amounts are stored as given, even beyond the maximum; `ProgressFill` limits the fraction when it
// draws.
ProgressBarUIModel::ProgressBarUIModel(double currentAmount, double maxAmount, NumberToText numberToTextMethod)
    : _currentAmount(currentAmount), _maxAmount(maxAmount), _numberToTextMethod(std::move(numberToTextMethod)) {}

} // namespace game
