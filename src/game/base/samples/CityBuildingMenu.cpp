/*
 * Drives the building system from a debug-style menu and shows its state in labels. Each button
 * handler checks the selection or the chosen template, calls one operation, and in most cases
 * passes the returned code to `ShowResult`, which refreshes the resources and stats. The scroller
 * asks the menu for cells, and a click on a cell comes back through `SetSelectedBuilding`. Every
 * frame the menu also advances the system's time, finishes completed builds and renews the
 * countdown.
 */
#include "game/base/samples/CityBuildingMenu.h"

#include "engine/ui/controls/Dropdown.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/buildings/Building.h"
#include "game/base/buildings/BuildingSystem.h"
#include "game/base/buildings/rules/ResourceStaticModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/base/server/ErrorCodes.h"

namespace game {

namespace {

constexpr const char* NoSelection = "NO BUILDING SELECTED";

} // namespace

DESCRIBE(BuildingCellView) {
    FIELDS(text);
    METHODS(OnClick);
}

void BuildingCellView::SetData(const Ref<Building>& building, const OnSelectedBuilding& callback) {
    _building = building;
    _callback = callback.Weakly();
    text->SetText("Building " + building->Id());
}

// A disabled cell drops its handler, so `SetData` must run again before a click can select its
// building.
void BuildingCellView::OnDisable() {
    ScrollerCellView::OnDisable();
    _callback = nullptr;
}

DESCRIBE(CityBuildingMenu) {
    FIELDS(buildingsScroller, buildingsCellViewTemplate, templateIdDropdown, timeLeftLabel, statsLabel, resultLabel,
           resourcesLabel);
    INJECT(_buildingSystem, _gameStaticModel, _userController);
    METHODS(OnCreateClick, OnCreateInstantlyClick, OnBuildClick, OnBuildInstantlyClick, OnCancelClick,
            OnFinishInstantlyClick, OnCollectClick, OnBoostClick);
}

// The delegate and the building system are set up before the reload, because the scroller takes
// its cells from the system's buildings through this menu.
void CityBuildingMenu::InitializeInternal() {
    buildingsScroller->SetDelegate(this);
    _buildingSystem->Init();
    templateIdDropdown->ClearOptions();
    // The options are template ids; `Create` reads the chosen one back by the dropdown's index.
    templateIdDropdown->AddOptions(_gameStaticModel->Buildings());
    buildingsScroller->ReloadData();
    timeLeftLabel->SetText("");
    resultLabel->SetText("");
    SetSelectedBuilding(nullptr);
    RefreshResources();
}

// The cells have dropped their handlers while the menu was off.
void CityBuildingMenu::OnEnable() {
    // The delegate is set in `InitializeInternal`, so an enable that comes earlier skips the
    // reload.
    if (buildingsScroller->Delegate()) {
        buildingsScroller->ReloadData();
    }
}

void CityBuildingMenu::OnUpdate() {
    if (!_buildingSystem) {
        return;
    }
    _buildingSystem->UpdateTime();
    // The loop walks a copy of the list, so that finishing a build cannot upset the iteration if
    // the system's list changes.
    for (const Ref<Building>& building : List(_buildingSystem->buildings)) {
        if (building->IsBuilding() && _buildingSystem->CheckBuildCompletion(building->Id())) {
            ShowResult(_buildingSystem->FinishBuild(building->Id(), true));
        } else if (building->IsBoosted()) {
            _buildingSystem->UpdateBoostState(building->Id());
        }
    }
    RefreshTimeLeft();
}

// Called by the cells, and with null to clear the selection. The time label is left to the next
// `OnUpdate`.
void CityBuildingMenu::SetSelectedBuilding(const Ref<Building>& building) {
    _selectedBuilding = building;
    RefreshStats();
}

void CityBuildingMenu::OnCreateClick() {
    Create(&BuildingSystem::Create);
}

void CityBuildingMenu::OnCreateInstantlyClick() {
    Create(&BuildingSystem::CreateInstantly);
}

// Both create buttons share these steps and differ only in the member function they pass. The list
// is reloaded only after a success, since a failure adds no cell to show.
void CityBuildingMenu::Create(int (BuildingSystem::*operation)(const std::string&, const std::string&, bool)) {
    if (templateIdDropdown->Options().IsEmpty()) {
        return;
    }
    const std::string templateId = templateIdDropdown->Options()[templateIdDropdown->Value()];
    if (ShowResult(((*_buildingSystem).*operation)(_buildingSystem->GetNewBuildingId(templateId), templateId, true))) {
        buildingsScroller->ReloadData();
    }
}

void CityBuildingMenu::OnBuildClick() {
    if (RequireSelection()) {
        // The current level is passed here, whereas the remaining build time is asked for the
        // level above it.
        ShowResult(_buildingSystem->Build(_selectedBuilding->Id(), _selectedBuilding->Level(), true));
    }
}

void CityBuildingMenu::OnBuildInstantlyClick() {
    if (RequireSelection()) {
        ShowResult(_buildingSystem->BuildInstantly(_selectedBuilding->Id(), _selectedBuilding->Level(), true));
    }
}

void CityBuildingMenu::OnCancelClick() {
    // The order matters: the selection is checked before it is used, and the level is read only
    // after the cancel has succeeded. A level still below zero means that the building was never
    // finished once, so it is deselected and the list reloaded; a cancelled upgrade keeps its
    // selection.
    if (RequireSelection() && ShowResult(_buildingSystem->CancelBuild(_selectedBuilding->Id())) &&
        _selectedBuilding->Level() < 0) {
        SetSelectedBuilding(nullptr);
        buildingsScroller->ReloadData();
    }
}

void CityBuildingMenu::OnFinishInstantlyClick() {
    if (RequireSelection()) {
        ShowResult(_buildingSystem->FinishBuildInstantly(_selectedBuilding->Id(), true));
    }
}

void CityBuildingMenu::OnCollectClick() {
    if (RequireSelection()) {
        // This call returns an amount and not an error code, so it bypasses `ShowResult` and
        // refreshes the balances itself.
        const int amount = _buildingSystem->CollectResources(_selectedBuilding->Id());
        resultLabel->SetText(fmt::format("SUCCESS, resources collected: {}, resource id: {}", amount,
                                         _selectedBuilding->GetResourceProduced(_selectedBuilding->Level())));
        RefreshResources();
    }
}

void CityBuildingMenu::OnBoostClick() {
    if (RequireSelection()) {
        ShowResult(_buildingSystem->BoostProduction(_selectedBuilding->Id()));
    }
}

int CityBuildingMenu::GetNumberOfCells(RecycledScroller& scroller) {
    return _buildingSystem->buildings.Count();
}

Ref<ScrollerCellView> CityBuildingMenu::GetCellView(RecycledScroller& scroller, int dataIndex, int cellIndex) {
    // The cell may have shown another building before, so its name and data are both set anew.
    const Ref<BuildingCellView> cell = scroller.GetCellView(buildingsCellViewTemplate);
    cell->GetNode().SetName("Cell " + std::to_string(dataIndex));
    cell->SetData(_buildingSystem->buildings[dataIndex], {this, &CityBuildingMenu::SetSelectedBuilding});
    return cell;
}

// Handlers call this before they touch `_selectedBuilding`, which may be null.
bool CityBuildingMenu::RequireSelection() {
    if (!_selectedBuilding) {
        resultLabel->SetText(fmt::format("ERROR: {}", NoSelection));
    }
    return static_cast<bool>(_selectedBuilding);
}

bool CityBuildingMenu::ShowResult(int code) {
    // Any other code is a failure, which leaves the resources and stats labels as they were.
    if (code != ErrorCodes::BuildingsNone) {
        resultLabel->SetText(fmt::format("ERROR: {}", code));
        return false;
    }
    resultLabel->SetText("SUCCESS");
    RefreshResources();
    RefreshStats();
    return true;
}

void CityBuildingMenu::RefreshResources() {
    const auto balance = [this](const std::string& name) {
        return fmt::format("{}: {}", name, _userController->GetResourceAmount(name));
    };
    resourcesLabel->SetText(Join(_gameStaticModel->Resources().Select(balance), ", "));
}

void CityBuildingMenu::RefreshStats() {
    const Ref<Building>& building = _selectedBuilding;
    statsLabel->SetText(
        building ? fmt::format("{}, template: {}, level: {}", building->Id(), building->TemplateId(), building->Level())
                 : NoSelection);
}

// Runs each frame, so the countdown needs no event. A selected building that is neither being
// built nor boosted shows 0s for both.
void CityBuildingMenu::RefreshTimeLeft() {
    const Ref<Building>& building = _selectedBuilding;
    if (!building) {
        timeLeftLabel->SetText(NoSelection);
        return;
    }
    // The time belongs to the level being built: a building at level 2 asks for level 3.
    const int build = building->IsBuilding()
                          ? _buildingSystem->CalculateBuildRemainingTime(building->Id(), building->Level() + 1)
                          : 0;
    const int boost = building->IsBoosted() ? _buildingSystem->CalculateRemainingBoostTime(building->Id()) : 0;
    timeLeftLabel->SetText(fmt::format("BUILD TIME LEFT: {}s, BOOST TIME LEFT: {}s", build, boost));
}

} // namespace game
