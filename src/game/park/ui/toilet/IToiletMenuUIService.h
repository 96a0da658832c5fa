#pragma once

#include "game/park/ui/widgets/UpgradesPage.h"

namespace game {

class IToiletUpgradesSubMenuModel : public IUpgradesPageModel {};

class IToiletMenuUIModel : public virtual Object {
public:
    virtual Ref<IToiletUpgradesSubMenuModel> ToiletUpgradesSubMenuModel() const = 0;
};

/// What the toilets' menu shows and does.
class IToiletMenuUIService : public virtual Object {
public:
    virtual Ref<IToiletMenuUIModel> GetMenuUIModel(const std::string& generatorId) = 0;
    virtual void UpgradeGenerator(const std::string& generatorId, const std::string& upgrade) = 0;
    /// Scans the walkways once, after a run of purchases.
    virtual void CheckRefreshPathfinding(const std::string& generatorId, const std::string& upgrade) = 0;
};

} // namespace game
