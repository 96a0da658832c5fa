/*
 * Turns a bonus into the text that its type calls for: a percentage, a factor or the bare number.
 */
#include "game/features/researches/ui/PermanentResearchWidgetModel.h"

#include "engine/core/locale/Format.h"

namespace game {

DESCRIBE(PermanentResearchWidgetModel) {
    INJECT(_researchesSystem);
}

std::string PermanentResearchWidgetModel::FormatBonus(float bonus) const {
    switch (ResearchType()) {
    case eGameResearchType::PERCENTSUM:
        // Unrounded, a hundred times 0.15 would read "15.000001".
        return Format("+{0:0.###}%", bonus * 100);
    case eGameResearchType::MULTIPLIER:
        return Format("x{0}", bonus);
    default:
        return Format("{0}", bonus);
    }
}

} // namespace game
