#include "game/ui/facilities/epic_researches/IEpicResearchesUIService.h"

namespace game::ui {

namespace {

class PendingEpicResearchesUIService : public IEpicResearchesUIService {
public:
    void Initialize() override {}
    bool AnyNewLevelsToCheck(eResearchType type) const override { return false; }
};

} // namespace

void EpicResearchesUIInstaller::InstallBindings(Container& container) {
    container.Bind<IEpicResearchesUIService>().To<PendingEpicResearchesUIService>();
}

} // namespace game::ui
