/*
 * Declares the menu that joins the tabs, the manager banner and the offer widget. It is itself the
 * listener of all three, so their events arrive as overridden methods and go on to the page
 * controller or the service. The show and hide hooks extend those of SeasonPassMenuBase.
 */
#pragma once

#include "game/features/season_pass/ui/SeasonPassMenuBase.h"
#include "game/features/season_pass/ui/tiered/LegendaryManagerBannerWidget.h"
#include "game/features/season_pass/ui/tiered/SeasonPassOfferPurchaseWidget.h"
#include "game/ui/widgets/tabs/TabButtonsGroup.h"

namespace game {

class AlertIndicator;
class EntryAnimation;
class INewSeasonPassMenuUIModel;
class INewSeasonPassMenuUIService;
class ISubMenuView;
class NewSeasonPassSubMenusController;

/// The season pass with its three tiers: a page of prizes and a page of quests, under the season's picture.
class NewSeasonPassMenu : public SeasonPassMenuBase,
                          public ITabButtonEventsListener,
                          public ILegendaryManagerBannerWidgetEventsListener,
                          public ISeasonPassOfferPurchaseWidgetEventsListener {
public:
    // The values are used as indexes of tabs and pages, so reordering them means reordering the
    // tab buttons and the list in SetData as well.
    enum class eSubmenu { PRIZES, QUESTS };

    static void Describe(Type<NewSeasonPassMenu>& type);

    void SelectSubmenu(eSubmenu submenu, bool instantly);
    // Null between the hiding of the menu and the next selection of a tab.
    Ref<ISubMenuView> CurrentSubmenu() const;
    bool IsOnPrizesTab() const;
    /// Where the tickets of a claimed quest fly.
    Node& GetPrizesTabObject() const;
    void Refresh() override;

    void OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) override;
    void OnLegendaryManagerBannerButtonClicked() override;
    void OnPurchaseOfferButtonClicked(const std::string& inAppId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    Sequence ShowInternal() override;
    void TickInternal(float deltaTime) override;
    void PreHide() override;
    void PostHide() override;

private:
    void SetData();
    // Runs on a full refresh and on each change of tab, so badges and offer keep up with both.
    void RefreshBadgesAndOffer();

    Inject<INewSeasonPassMenuUIService> _service;

    Ref<Label> _titleLabel;
    Ref<Label> _timeLeftLabel;
    Ref<Image> _mainIllustration;
    Ref<Image> _secondaryIllustration;
    Ref<GalvoraButton> _infoButton;
    Ref<LegendaryManagerBannerWidget> _legendaryManagerBanner;
    Ref<SeasonPassOfferPurchaseWidget> _offerPurchaseWidget;
    Ref<TabButtonsGroup> _tabButtonsGroup;
    Ref<NewSeasonPassSubMenusController> _subMenusController;
    List<Ref<AlertIndicator>> _alerts;
    Ref<EntryAnimation> _firstTimeAnimation;

    // Replaced in each PreShow and empty before the first one. TickInternal reads the time left
    // from it.
    Ref<INewSeasonPassMenuUIModel> _model;
};

} // namespace game
