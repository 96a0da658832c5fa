#pragma once

#include "game/features/season_pass/ui/SeasonPassMenuBase.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class AlertsBadgesControllerWidget;
class MarketButton;
class MarketToggleButton;
class SeasonPassPurchasesWidget;
class SubMenu;
class TutorialSystem;

/// The season pass with a free and a premium track, for players who do not have the menu with three tiers. It opens
/// on the tab on which it was closed.
class SeasonPassMenu : public SeasonPassMenuBase {
public:
    enum class Tab { Rewards, Quests };

    static void Describe(Type<SeasonPassMenu>& type);

    Tab SelectedTab() const { return _selectedTab; }
    void Refresh() override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void GainFocusInternal() override;
    void TickInternal(float deltaTime) override;
    void PreHide() override;

private:
    SubMenu& CurrentPage() const;
    MarketToggleButton& CurrentTabButton() const;
    void SetData();
    void OnTabButtonSelected(MarketToggleButton& button);
    void ShowCurrentPage();

    Inject<TutorialSystem> _tutorialSystem;

    Ref<AlertsBadgesControllerWidget> _alertBadges;
    Ref<Label> _timeLabel;
    Ref<Image> _headerBanner;
    Ref<MarketButton> _infoButton;
    Ref<SeasonPassPurchasesWidget> _purchasesWidget;
    List<Ref<MarketToggleButton>> _tabButtons;
    List<Ref<SubMenu>> _pages; ///< In the order of the tabs.

    Tab _selectedTab = Tab::Rewards;
};

} // namespace game
