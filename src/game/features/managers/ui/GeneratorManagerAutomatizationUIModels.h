/*
 * Binds the interfaces of the automation widgets to one manager, by joining each interface with
 * the shared base that holds the id and the injected services.
 */
#pragma once

#include "game/features/managers/ui/GeneratorManagerAutomatizationArrowWidget.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationWidget.h"
#include "game/features/managers/ui/GeneratorManagerUIModelBase.h"

namespace game {

/// Whether a manager empties the vault of their ride.
class GeneratorManagerAutomatizationArrowWidgetUIModel : public IGeneratorManagerAutomatizationArrowWidgetUIModel,
                                                         public GeneratorManagerUIModelBase {
public:
    using GeneratorManagerUIModelBase::GeneratorManagerUIModelBase;

    // This eState is the arrow's own enum; the wider model below has a separate one with the same
    // two names.
    eState State() const override;
};

/// The same, with the level from which they do.
class GeneratorManagerAutomatizationWidgetUIModel : public IGeneratorManagerAutomatizationWidgetUIModel,
                                                    public GeneratorManagerUIModelBase {
public:
    using GeneratorManagerUIModelBase::GeneratorManagerUIModelBase;

    eState State() const override;
    // Makes a new arrow model at each call, so a caller that wants to keep one must hold on to it.
    Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel> ArrowWidgetModel() const override;
    std::string AtLevelText() const override;
};

} // namespace game
