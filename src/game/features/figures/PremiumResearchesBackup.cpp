/*
 * Copies the player's research records so that they can be compared with later ones.
 */
#include "game/features/figures/PremiumResearchesBackup.h"

#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

DESCRIBE(PremiumResearchesBackup) {
    INJECT(_gameDynamicModel);
}

void PremiumResearchesBackup::TakeSnapshot() {
    // Drops the previous snapshot, so a record that is gone does not linger.
    _backup.Clear();
    for (const auto& [id, owned] : _gameDynamicModel->premiumResearches) {
        // A new object is needed: a shared reference would follow later changes to the record.
        const Ref<PremiumResearchDynamicModel> copy = New<PremiumResearchDynamicModel>();
        copy->templateId = owned->templateId;
        copy->level = owned->level;
        copy->tokens = owned->tokens;
        _backup.Set(owned->templateId, copy);
    }
}

REGISTER(DiPremiumResearchesInstaller);

void DiPremiumResearchesInstaller::InstallBindings(Container& container) {
    container.Bind<PremiumResearchesBackup>();
}

} // namespace game
