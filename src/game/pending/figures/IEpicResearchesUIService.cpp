// Not built yet: what the menus show of the epic researches.

#include "game/features/figures/ui/IEpicResearchesUIService.h"

#include "game/features/figures/ui/EpicResearchMenuGroupNew.h"

namespace game {

namespace {

// Answers the menus as if there were no researches: both id lists are empty, no level is new and
// no upgrade is possible.
class PendingEpicResearchesUIService : public IEpicResearchesUIService {
public:
    void Initialize() override {}
    List<std::string> GetResearchIDsByType(eResearchType) const override { return {}; }
    List<std::string> GetResearchIDsByCategory(eResearchCategory, const std::string&) const override { return {}; }
    bool HasNewLevelToCheck(const std::string&) const override { return false; }
    // Has nothing to mark: HasNewLevelToCheck() and AnyNewLevelsToCheck() return false whether or
    // not this has run.
    void UpdateResearchLevelsChecks(eResearchType) override {}
    bool AnyNewLevelsToCheck(eResearchType type) const override { return false; }
    bool CanUpgradePremiumResearch(const std::string& researchId) const override { return false; }
};

} // namespace

REGISTER(EpicResearchMenuGroupNew);

void EpicResearchesUIInstaller::InstallBindings(Container& container) {
    // The class is in an unnamed namespace, so other files get it through this binding and not by
    // name.
    container.Bind<IEpicResearchesUIService>().To<PendingEpicResearchesUIService>();
}

} // namespace game
