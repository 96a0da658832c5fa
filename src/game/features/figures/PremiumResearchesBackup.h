#pragma once

#include "engine/scene/Scene.h"
#include "game/features/figures/PremiumResearchStaticModel.h"

namespace game {

class MarketGameDynamicModel;

/// The levels and tokens as they were before a purchase or a claim, for the screens that show before and after.
class PremiumResearchesBackup : public virtual Object {
public:
    static void Describe(Type<PremiumResearchesBackup>& type);

    void TakeSnapshot();
    Ref<PremiumResearchDynamicModel> Get(const std::string& templateId) const { return _backup.GetOr(templateId); }

private:
    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Map<std::string, Ref<PremiumResearchDynamicModel>> _backup;
};

/// Binds the backup.
class DiPremiumResearchesInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
