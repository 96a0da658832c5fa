#pragma once

#include "engine/ui/controls/RecycledScroller.h"
#include "game/base/frameworks/menus/BasicMenu.h"

namespace engine {
class Dropdown;
class Label;
} // namespace engine

namespace game {

class Building;
class BuildingSystem;
class IGameStaticModel;
class UserController;

/// A building in the list of the `CityBuildingMenu`.
class BuildingCellView : public ScrollerCellView {
public:
    using OnSelectedBuilding = Action<Ref<Building>>;
    static void Describe(Type<BuildingCellView>& type);

    void SetData(const Ref<Building>& building, const OnSelectedBuilding& callback);
    void OnClick() { _callback(_building); }

protected:
    void OnDisable() override;

private:
    Ref<Label> text;
    Ref<Building> _building;
    OnSelectedBuilding _callback;
};

/// A sample of how a game drives the `BuildingSystem`: a button for each operation.
class CityBuildingMenu : public BasicMenu, public IScrollerDelegate {
public:
    static void Describe(Type<CityBuildingMenu>& type);

    void SetSelectedBuilding(const Ref<Building>& building);

    void OnCreateClick();
    void OnCreateInstantlyClick();
    void OnBuildClick();
    void OnBuildInstantlyClick();
    void OnCancelClick();
    void OnFinishInstantlyClick();
    void OnCollectClick();
    void OnBoostClick();

    int GetNumberOfCells(RecycledScroller& scroller) override;
    float GetCellViewSize(RecycledScroller&, int) override { return 200; }
    Ref<ScrollerCellView> GetCellView(RecycledScroller& scroller, int dataIndex, int cellIndex) override;

protected:
    void InitializeInternal() override;
    void OnEnable() override;
    void OnUpdate() override;

private:
    void Create(int (BuildingSystem::*operation)(const std::string&, const std::string&, bool));
    /// Says so when there is none.
    bool RequireSelection();
    /// Shows an operation's result, and after a success what it has changed. True for a success.
    bool ShowResult(int code);
    void RefreshResources();
    void RefreshStats();
    void RefreshTimeLeft();

    Ref<RecycledScroller> buildingsScroller;
    Ref<BuildingCellView> buildingsCellViewTemplate;
    Ref<Dropdown> templateIdDropdown;
    Ref<Label> timeLeftLabel;
    Ref<Label> statsLabel;
    Ref<Label> resultLabel;
    Ref<Label> resourcesLabel;
    Inject<BuildingSystem> _buildingSystem;
    Inject<IGameStaticModel> _gameStaticModel;
    Inject<UserController> _userController;
    Ref<Building> _selectedBuilding;
};

} // namespace game
