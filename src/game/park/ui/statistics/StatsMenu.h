#pragma once

#include "game/park/ui/statistics/IRideStatsWidgetUIModel.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
}

namespace game {

class IStatsMenuUIModel;
class IStatsMenuUIService;
class RideStatsWidgetPool;
class StatWidgetPool;
class UINavigationSystem;

/// The report on the island. Its general figures are those of the moment that it opened; the rides' cards stay current.
class StatsMenu : public MarketMenu, public IRideStatsWidgetEventsListener {
public:
    static void Describe(Type<StatsMenu>& type);

    const Ref<IStatsMenuUIModel>& Model() const { return _model; }
    void Refresh() override;
    void OnSearchButtonClicked(const std::string& navigationType, const std::string& id) override;

protected:
    void InitializeInternal() override;
    void PreShow() override;
    void PostHide() override;

private:
    Inject<IStatsMenuUIService> _uiService;
    Inject<UINavigationSystem> _navSystem;
    Ref<Label> _totalIncomeLabel;
    Ref<StatWidgetPool> _statsPool;
    Ref<RideStatsWidgetPool> _ridesPool;
    Ref<IStatsMenuUIModel> _model;
};

} // namespace game
