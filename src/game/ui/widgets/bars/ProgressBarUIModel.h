#pragma once

#include "game/Game.h"

namespace game {

/// Writes an amount for a label.
using NumberToText = std::function<std::string(double)>;

/// An amount on its way to a maximum.
class IProgressBarModel : public virtual Object {
public:
    virtual double CurrentAmount() const = 0;
    virtual double MaxAmount() const = 0;
};

class IProgressBarLabelModel : public IProgressBarModel {
public:
    virtual NumberToText NumberToTextMethod() const = 0;
};

/// The ready-made model of a bar.
class ProgressBarUIModel : public IProgressBarLabelModel {
public:
    /// Writes its amounts short and without decimals.
    ProgressBarUIModel(double currentAmount, double maxAmount);
    ProgressBarUIModel(double currentAmount, double maxAmount, NumberToText numberToTextMethod);

    double CurrentAmount() const override { return _currentAmount; }
    double MaxAmount() const override { return _maxAmount; }
    NumberToText NumberToTextMethod() const override { return _numberToTextMethod; }
    void SetCurrentAmount(double amount) { _currentAmount = amount; }
    void SetMaxAmount(double amount) { _maxAmount = amount; }
    void SetNumberToTextMethod(NumberToText method) { _numberToTextMethod = std::move(method); }

private:
    double _currentAmount;
    double _maxAmount;
    NumberToText _numberToTextMethod;
};

} // namespace game
