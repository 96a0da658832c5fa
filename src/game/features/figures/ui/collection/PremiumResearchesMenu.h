/*
 * Declares a menu with two faces: a scrolling list of figures on shelves, and a view of one
 * selected figure. The figure widgets and the shelves are held in two pools, and a map finds a
 * shelf by a string key. Opening a figure starts from its id, and a running sequence belongs to
 * the view rather than to the list. The island id and the figure list at the end describe the
 * contents of the shelves, so they have to change together with them.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/figures/ui/collection/EpicResearchGroupWidget.h"
#include "game/features/figures/ui/collection/EpicResearchWidget.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace engine {
class CanvasGroup;
} // namespace engine

namespace game {

class BackgroundParallax;
class EpicResearch3DView;
class MarketButton;
class MarketGameDynamicModel;
class MarketSystem;
class PremiumResearchStaticModel;
class PremiumResearchSystem;
class PremiumResearchViewUIAnimation;
class SceneObjectPool;

/// The collection: all figures on their shelves, and a view of one from close by.
class PremiumResearchesMenu : public MarketMenu {
public:
    static void Describe(Type<PremiumResearchesMenu>& type);

    /// From the view of one figure it goes back to the shelves.
    void OnCloseButtonClicked() override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PreHide() override;
    void PostHide() override;
    void GainFocusInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void CreateResearches();
    // Const, so the choice of whether a figure is listed cannot alter the shelves or the record of
    // what they hold.
    bool ShouldCreatePremiumResearch(const PremiumResearchStaticModel& research) const;
    // Returns a reference, not a pointer, so callers count on getting a shelf for whatever figure
    // they pass.
    EpicResearchGroupWidget& GroupOf(const PremiumResearchStaticModel& research);
    EpicResearchGroupWidget& CreateResearchGroup(const std::string& groupId, bool hasShop, int categoryIndex);
    void CreateResearchWidget(const std::string& researchId, Node& parent);
    void OrderCategories();
    void RefreshResearches();

    void OpenResearchView(const std::string& researchId);
    void ShowResearchView(float seconds);
    void HideResearchView();
    void OnBuyPurchasesClick();

    Inject<SceneObjectPool> _gameplayPool;
    Inject<MarketGameDynamicModel> _marketGameDynamicModel;
    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Ref<Node> _scrollContentParent;
    Ref<Node> _listView;
    Ref<CanvasGroup> _researchView;
    Ref<MarketButton> _researchViewMarkeBacktButton;
    Ref<MarketButton> _buyResearchesButton;
    Ref<EpicResearch3DView> _selectedResearch3DView;
    Ref<PremiumResearchViewUIAnimation> _researchViewUIAnimation;
    Ref<BackgroundParallax> _parallax;

    PooledWidgets<EpicResearchWidget> _researchWidgets;
    PooledWidgets<EpicResearchGroupWidget> _shelves;
    // Holds references to shelves by string key; whatever empties the pool of shelves must also
    // empty this map, or it would hand out shelves that are no longer shown.
    Map<std::string, Ref<EpicResearchGroupWidget>> _groupWidgets;
    // Kept as a member so that the animation outlives the call that starts it and other methods
    // can still reach it.
    Sequence _researchViewSequence;

    // What the shelves were filled for.
    std::string _listedIslandId;
    List<Ref<PremiumResearchStaticModel>> _listedResearches;

    /// These are listed only once the player has won some of them.
    const List<std::string> _fairyEventResearches = {
        "ANIMATOR_LITTLEJUMBO",   "ANIMATOR_DARKLORD", "ANIMATOR_BLACKGEMSTONE", "ANIMATOR_ASTROFOX",
        "ANIMATOR_THUNDERMCKING", "ANIMATOR_FORTFUN",  "ANIMATOR_BABYSPIKE",     "ANIMATOR_LAVAHILLS"};
};

} // namespace game
