/*
 * Backs the entry menu with values a caller sets directly. The menu model leads to an info submenu
 * and a figures submenu, and the info submenu leads on to a list of hire slots. Getters return the
 * stored fields; the one way back from the interface is the multiplier setter, which changes what
 * its getter returns next.
 */
#pragma once

#include "game/park/ui/entry/IEntryMenuUIService.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

class TestEntryMenuUIModel : public IEntryMenuUIModel {
public:
    Ref<IEntryInfoSubMenuUIModel> InfoSubMenuModel() const override { return infoSubMenuModel; }
    Ref<IEntryFiguresSubMenuModel> FiguresSubMenuModel() const override { return figuresSubMenuModel; }

    Ref<IEntryInfoSubMenuUIModel> infoSubMenuModel;
    Ref<IEntryFiguresSubMenuModel> figuresSubMenuModel;
};

class TestEntryInfoSubMenuUIModel : public IEntryInfoSubMenuUIModel {
public:
    float Rating() const override { return rating; }
    bool AreMultipliersUnlocked() const override { return areMultipliersUnlocked; }
    double TotalUpgradeCost() const override { return totalUpgradeCost; }
    int SelectedMultiplier() const override { return selectedMultiplier; }
    IGeneratorsUIService::Stats StatsWidgetModel() const override { return statsWidgetModel; }
    List<Ref<IEntryHireSlotUIModel>> UpgradeModels() const override { return upgradeModels; }
    bool AllBuiltCheckoutsAreMaxLevel() const override { return allBuiltCheckoutsAreMaxLevel; }
    // Stores the number as it comes, with no range check, and recalculates nothing. After a call
    // with 10, SelectedMultiplier() returns 10 while TotalUpgradeCost() still returns whatever was
    // set before, 0 on a fresh model.
    void SetSelectedMultiplier(int multiplier) override { selectedMultiplier = multiplier; }

    float rating = 0;
    bool areMultipliersUnlocked = false;
    double totalUpgradeCost = 0;
    int selectedMultiplier = 0;
    IGeneratorsUIService::Stats statsWidgetModel;
    List<Ref<IEntryHireSlotUIModel>> upgradeModels;
    bool allBuiltCheckoutsAreMaxLevel = false;
};

class TestEntryHireSlotUIModel : public IEntryHireSlotUIModel {
public:
    std::string EntryId() const override { return entryId; }
    std::string UpgradeType() const override { return upgradeType; }
    eState State() const override { return state; }
    std::string Name() const override { return name; }
    std::string QueueDurationFormatted() const override { return queueDurationFormatted; }
    bool IsMaxLevel() const override { return isMaxLevel; }
    Ref<IResourceUIModel> CostUpgrade() const override { return costUpgrade; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }

    std::string entryId;
    std::string upgradeType;
    // Not derived from isMaxLevel or costUpgrade, so a caller has to choose values that agree with
    // each other.
    eState state{};
    std::string name;
    // Returned as written; no duration is formatted here, so it must already hold the final text.
    std::string queueDurationFormatted;
    bool isMaxLevel = false;
    Ref<IResourceUIModel> costUpgrade;
    Ref<IProgressBarLabelModel> progressBarModel;
};

class TestEntryFiguresSubMenuUIModel : public IEntryFiguresSubMenuModel {
public:
    List<std::string> ResearchesIds() const override { return researchesIds; }

    // Two ids are prefilled, so a fresh model already has entries to list. Assign a new list to
    // replace them, since adding to this one keeps both.
    List<std::string> researchesIds{"SECURITY_SENSOR", "SECURITY_GUARD"};
};

} // namespace game
