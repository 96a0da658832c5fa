#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

class IOrderSlotController;

/// A time as the board writes it: "1h 5m".
std::string ToOrderTime(double seconds);

/// The seconds of work that are left of an order.
class OrderWorkingProgressBarUIModel : public IProgressBarLabelModel {
public:
    explicit OrderWorkingProgressBarUIModel(const Ref<IOrderSlotController>& slot);

    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override { return ToOrderTime; }

private:
    Ref<IOrderSlotController> _slot;
};

} // namespace game
