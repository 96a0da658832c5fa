#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// The island's premium rides that are on sale, above the office's list.
class PremiumGeneratorOfficeManagerSubmenu : public BaseWidget {
public:
    void Refresh();
};

} // namespace game
