#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// At which level a manager begins to empty the vault.
class IGeneratorManagerAutomatizationWidgetUIModel : public virtual Object {};

/// Tells on a manager's card whether the vault is automated.
class GeneratorManagerAutomatizationWidget : public BaseWidgetOf<IGeneratorManagerAutomatizationWidgetUIModel> {};

} // namespace game
