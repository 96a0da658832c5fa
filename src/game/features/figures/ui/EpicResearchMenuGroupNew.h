#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// A figure for each of a list of epic researches, by their ids.
class EpicResearchMenuGroupNew : public BaseWidgetOf<ByValue<List<std::string>>> {};

} // namespace game
