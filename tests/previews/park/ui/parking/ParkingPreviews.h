/*
 * Backs the parking menu with values a caller sets directly. The menu model leads to three
 * submenus, for upgrades, figures and vehicles, and the vehicles submenu leads on to a list of
 * premium vehicle models. The tree is put together from outside by assigning references, and the
 * getters return what was stored.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/park/ui/parking/IParkingMenuUIService.h"

namespace game {

class TestParkingMenuUIModel : public IParkingMenuUIModel {
public:
    std::string ParkingId() const override { return parkingId; }
    Ref<IParkingUpgradesSubmenuUIModel> UpgradesSubmenu() const override { return upgradesSubmenu; }
    Ref<IParkingFiguresSubmenuUIModel> FiguresSubmenu() const override { return figuresSubmenu; }
    Ref<IParkingVehiclesSubmenuUIModel> VehiclesSubmenu() const override { return vehiclesSubmenu; }

    std::string parkingId;
    Ref<IParkingUpgradesSubmenuUIModel> upgradesSubmenu;
    Ref<IParkingFiguresSubmenuUIModel> figuresSubmenu;
    Ref<IParkingVehiclesSubmenuUIModel> vehiclesSubmenu;
};

class TestParkingUpgradesSubmenuUIModel : public IParkingUpgradesSubmenuUIModel {
public:
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }
    IGeneratorsUIService::Stats StatsModels() const override { return statsModels; }
    IGeneratorsUIService::Upgrades UpgradeModels() const override { return upgradeModels; }

    Ref<IProgressBarLabelModel> progressBarModel;
    IGeneratorsUIService::Stats statsModels;
    // Stats and upgrades are set apart from each other; changing an upgrade here does not move the
    // figures in statsModels.
    IGeneratorsUIService::Upgrades upgradeModels;
};

class TestParkingFiguresSubmenuUIModel : public IParkingFiguresSubmenuUIModel {
public:
    List<std::string> ResearchesIds() const override { return researchesIds; }

    // Prefilled with two ids so that the figures submenu has content without any setup; assigning
    // another list drops them.
    List<std::string> researchesIds{"COMPULSIVE_CLIENTS", "TINY_CAR"};
};

class TestParkingVehiclesSubmenuUIModel : public IParkingVehiclesSubmenuUIModel {
public:
    bool IsEventActive() const override { return isEventActive; }
    bool ShowGoNewSeasonButton() const override { return showGoNewSeasonButton; }
    List<Ref<IPremiumVehicleWidgetUIModel>> PremiumVehicles() const override { return premiumVehicles; }

    bool isEventActive = false;
    // Separate from isEventActive: turning one on leaves the other false, so a caller can show
    // either state alone or both together.
    bool showGoNewSeasonButton = false;
    List<Ref<IPremiumVehicleWidgetUIModel>> premiumVehicles;
};

class TestPremiumVehicleWidgetUIModel : public IPremiumVehicleWidgetUIModel {
public:
    std::string Id() const override { return id; }
    eState State() const override { return state; }
    std::string Name() const override { return name; }
    Ref<Sprite> VehicleIcon() const override { return vehicleIcon; }
    int Level() const override { return level; }
    int Visitors() const override { return visitors; }
    bool IsNew() const override { return isNew; }

    std::string id;
    // Starts at the enum's zero value; a caller who needs a particular look must set it, as
    // neither level nor isNew affects it.
    eState state{};
    std::string name;
    Ref<Sprite> vehicleIcon;
    // Level and visitors both start at 0, and raising the level does not raise the visitors.
    int level = 0;
    int visitors = 0;
    bool isNew = false;
};

} // namespace game
