#pragma once

#include "game/Game.h"
#include "game/park/generators/research/PremiumResearchStaticModel.h"

namespace game::ui {

/// What the menus show of the epic researches.
class IEpicResearchesUIService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual bool AnyNewLevelsToCheck(eResearchType type) const = 0;
};

struct EpicResearchesUIInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::ui
