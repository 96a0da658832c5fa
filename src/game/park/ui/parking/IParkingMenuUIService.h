#pragma once

#include "game/features/figures/ui/FiguresSubmenu.h"
#include "game/park/ui/widgets/UpgradesPage.h"

namespace game {

/// One kind of premium car.
class IPremiumVehicleWidgetUIModel : public virtual Object {
public:
    enum class eState { UNLOCKED, LOCKED };

    /// Of its research.
    virtual std::string Id() const = 0;
    virtual eState State() const = 0;
    virtual std::string Name() const = 0;
    virtual Ref<Sprite> VehicleIcon() const = 0;
    virtual int Level() const = 0;
    /// Those that one car brings.
    virtual int Visitors() const = 0;
    /// The player has not yet seen it at this level.
    virtual bool IsNew() const = 0;
};
ENUM_NAMES(IPremiumVehicleWidgetUIModel::eState, UNLOCKED, LOCKED);

class IParkingUpgradesSubmenuUIModel : public IUpgradesPageModel {};
using IParkingFiguresSubmenuUIModel = IFiguresSubMenuModel;

/// The premium cars, which are won in the season pass.
class IParkingVehiclesSubmenuUIModel : public ISubMenuUIModel {
public:
    virtual bool IsEventActive() const = 0;
    virtual bool ShowGoNewSeasonButton() const = 0;
    virtual List<Ref<IPremiumVehicleWidgetUIModel>> PremiumVehicles() const = 0;
};

class IParkingMenuUIModel : public virtual Object {
public:
    virtual std::string ParkingId() const = 0;
    virtual Ref<IParkingUpgradesSubmenuUIModel> UpgradesSubmenu() const = 0;
    virtual Ref<IParkingFiguresSubmenuUIModel> FiguresSubmenu() const = 0;
    virtual Ref<IParkingVehiclesSubmenuUIModel> VehiclesSubmenu() const = 0;
};

/// What the car park's menu shows and does.
class IParkingMenuUIService : public virtual Object {
public:
    virtual Ref<IParkingMenuUIModel> GetMenuUIModel(const std::string& generatorId) = 0;
    virtual bool ShouldShowFigures() = 0;
    virtual void UpgradeGenerator(const std::string& generatorId, const std::string& upgrade) = 0;
    /// Scans the walkways once, after a run of purchases.
    virtual void CheckRefreshPathfinding(const std::string& generatorId, const std::string& upgrade) = 0;
    virtual void OpenSeasonEvent() = 0;
};

} // namespace game
