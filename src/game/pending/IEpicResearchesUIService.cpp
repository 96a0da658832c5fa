// Not built yet: what the menus show of the epic researches.

#include "game/ui/facilities/epic_researches/IEpicResearchesUIService.h"

#include "game/ui/facilities/epic_researches/EpicResearchMenuGroupNew.h"

namespace game::ui {

namespace {

// Answers as if there were no epic researches: the lists are empty and the checks are false,
// whatever type, category or id is asked for.
class PendingEpicResearchesUIService : public IEpicResearchesUIService {
public:
    void Initialize() override {}
    List<std::string> GetResearchIDsByType(eResearchType) const override { return {}; }
    List<std::string> GetResearchIDsByCategory(eResearchCategory, const std::string&) const override { return {}; }
    bool HasNewLevelToCheck(const std::string&) const override { return false; }
    // Nothing is marked here, so HasNewLevelToCheck and AnyNewLevelsToCheck answer the same before
    // and after this call.
    void UpdateResearchLevelsChecks(eResearchType) override {}
    bool AnyNewLevelsToCheck(eResearchType type) const override { return false; }
    bool CanUpgradePremiumResearch(const std::string& researchId) const override { return false; }
};

} // namespace

REGISTER(EpicResearchMenuGroupNew);

// The service class is local to this file, so others get it through the container, by its
// interface.
void EpicResearchesUIInstaller::InstallBindings(Container& container) {
    container.Bind<IEpicResearchesUIService>().To<PendingEpicResearchesUIService>();
}

} // namespace game::ui
