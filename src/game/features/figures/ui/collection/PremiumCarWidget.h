#pragma once

#include "game/features/figures/ui/collection/EpicResearchWidget.h"

namespace game {

/// A premium car, whose bonus is the passengers that it brings.
class PremiumCarWidget : public EpicResearchWidget {
protected:
    void RefreshData() override;
    void SetColorsAsPurchased() override;
};

} // namespace game
