#pragma once

#include "game/Game.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

/// What the bar over a ride shows of its vault.
class IGeneratorVaultBarWidgetModel : public virtual Object {
public:
    enum class eState { IN_PROGRESS, COMPLETED };

    virtual eState State() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() = 0;
    virtual double MoneyGenerated() const = 0;
};
ENUM_NAMES(IGeneratorVaultBarWidgetModel::eState, IN_PROGRESS, COMPLETED);

} // namespace game
