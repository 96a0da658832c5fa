#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class ITokenEntityController;

/// The tokens that a legendary ride has towards its next level.
class LegendaryRideProgressBarWidgetModel : public ProgressBarUIModel {
public:
    explicit LegendaryRideProgressBarWidgetModel(const Ref<ITokenEntityController>& controller);
};

/// The bar of those tokens.
class LegendaryRideProgressBarWidget : public BaseWidgetOf<IProgressBarLabelModel> {
public:
    void SetAsMaxReached();
};

} // namespace game
