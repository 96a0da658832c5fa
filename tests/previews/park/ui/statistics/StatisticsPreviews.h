/*
 * Describes one standard ride card for the statistics list. Most getters return a public field of
 * the same name, but the layout is fixed and the template id is taken from the ride id.
 */
#pragma once

#include "game/park/ui/statistics/RideStatsWidgetUIModel.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestStandardRideStatsWidgetUIModel : public IStandardRideStatsWidgetUIModel {
public:
    // Constant, with no field behind it; another layout needs another model class.
    eCardLayout CardLayout() const override { return eCardLayout::STANDARD; }
    std::string Id() const override { return id; }
    // Shares the id field: with id set to "wheel", both Id() and TemplateId() return "wheel", and
    // the two cannot differ.
    std::string TemplateId() const override { return id; }
    std::string Name() const override { return name; }
    std::string Level() const override { return level; }
    Ref<Sprite> Icon() const override { return icon; }
    double IncomeValue() const override { return incomeValue; }
    std::string Tickets() const override { return tickets; }
    bool IsBest() const override { return isBest; }
    bool IsLessProfitable() const override { return isLessProfitable; }
    bool IsBonified() const override { return isBonified; }
    bool IsConstructionInProgress() const override { return isConstructionInProgress; }
    Ref<IProgressBarLabelModel> ConstructionProgressBarModel() const override { return constructionProgressBarModel; }

    std::string id;
    std::string name;
    std::string level;
    Ref<Sprite> icon;
    double incomeValue = 0;
    std::string tickets;
    // Nothing excludes contradictions, so isBest and isLessProfitable can both be true.
    bool isBest = false;
    bool isLessProfitable = false;
    bool isBonified = false;
    bool isConstructionInProgress = false;
    Ref<IProgressBarLabelModel> constructionProgressBarModel;
};

} // namespace game
