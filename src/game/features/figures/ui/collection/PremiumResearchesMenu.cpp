/*
 * Runs the collection menu: shelves of figures, and a close view that replaces the list when a
 * figure is clicked. Each refresh compares the wanted figures with those listed, rebuilds the
 * shelves from pools only if they differ, and then redraws what is there. A click passes the
 * research id to OpenResearchView, which fills the 3D view before fading it in. Opening and
 * closing share _researchViewSequence, and each finishes the running one, callbacks included,
 * before it starts its own.
 */
#include "game/features/figures/ui/collection/PremiumResearchesMenu.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/collection/EpicResearch3DView.h"
#include "game/features/figures/ui/collection/PremiumResearchViewUIAnimation.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/BringToFront.h"
#include "game/ui/utils/Parallax.h"

namespace game {

namespace {

// Used when the view opens or closes over the list; when the whole menu hides, the fade takes the
// length of the menu's animation instead.
constexpr float ViewFadeSeconds = 0.2f;

} // namespace

// Belongs to GalvoraUISystem but is defined beside the menu that it opens. The figures' submenu
// reaches the collection through it.
void GalvoraUISystem::ShowPremiumResearchesMenu() {
    BringToFront(*this, GetMenu<PremiumResearchesMenu>());
}

DESCRIBE(PremiumResearchesMenu) {
    INJECT(_marketGameDynamicModel, _marketSystem, _premiumResearchSystem);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_scrollContentParent, _listView, _researchView, _researchViewMarkeBacktButton, _buyResearchesButton,
           _researchViewUIAnimation, _parallax);
    PARTS(_selectedResearch3DView);
}

void PremiumResearchesMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _researchViewUIAnimation->Initialize();
    _parallax->Initialize();
}

void PremiumResearchesMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_researchViewMarkeBacktButton->onClick, {this, &PremiumResearchesMenu::HideResearchView});
    Listen(_buyResearchesButton->onClick, {this, &PremiumResearchesMenu::OnBuyPurchasesClick});
}

void PremiumResearchesMenu::PreShow() {
    MarketMenu::PreShow();
    // The view is still active if the menu was hidden with it open, since PreHide only fades it.
    // The node's own flag is asked, which does not depend on its parents.
    if (_researchView->GetNode().IsActiveSelf()) {
        HideResearchView();
        // Ends the hiding at once and runs its callback, so the menu opens on the list with the
        // view already put away.
        _researchViewSequence.Complete(Callbacks::Run);
    }
    _buyResearchesButton->GetNode().SetActive(!TestABUtils::NewFTUE());
    RefreshResearches();
}

void PremiumResearchesMenu::PreHide() {
    MarketMenu::PreHide();
    Tweens::Fade(*_researchView, 0, _menuAnimation->LengthHideAnimation());
}

void PremiumResearchesMenu::PostHide() {
    MarketMenu::PostHide();
    // Switches the camera off once the menu is gone; until then the fading view still needs its
    // picture.
    _selectedResearch3DView->Dispose();
}

void PremiumResearchesMenu::GainFocusInternal() {
    MarketMenu::GainFocusInternal();
    // Levels and ownership may have changed while another menu was in front.
    RefreshResearches();
}

void PremiumResearchesMenu::TickInternal(float deltaTime) {
    _parallax->Tick(deltaTime);
}

// Closing steps back from a figure to the list first; only from the list does it close the menu.
void PremiumResearchesMenu::OnCloseButtonClicked() {
    if (_researchView->GetNode().IsActiveInHierarchy()) {
        HideResearchView();
    } else {
        MarketMenu::OnCloseButtonClicked();
    }
}

void PremiumResearchesMenu::RefreshResearches() {
    // Comes first, as a rebuild takes widgets from the pools that have no labels or colours of
    // this figure until the loops below draw them.
    CreateResearches();
    for (const Ref<EpicResearchGroupWidget>& group : _groupWidgets.Values()) {
        group->RefreshVisuals();
    }
    for (const Ref<EpicResearchWidget>& widget : _researchWidgets.All()) {
        widget->RefreshModels();
        widget->RefreshVisuals();
    }
}

/// The shelves stay as they are until the island changes, or the figures that are listed.
void PremiumResearchesMenu::CreateResearches() {
    const std::string& islandId = _marketSystem->Model()->currentIslandId;
    const auto researches = _premiumResearchSystem->StaticModels().Where(
        [this](const auto& research) { return ShouldCreatePremiumResearch(*research); });
    // The list holds static models, so a level gained does not rebuild the shelves, but the first
    // token of a figure in _fairyEventResearches does, because the figure then joins the list.
    if (islandId == _listedIslandId && researches == _listedResearches) {
        return;
    }
    _listedIslandId = islandId;
    _listedResearches = researches;

    // The figures go back before the shelves that hold them. The map has to be emptied as well, or
    // GroupOf would hand out a shelf that is already back in the pool.
    _researchWidgets.ReturnAll();
    _shelves.ReturnAll();
    _groupWidgets.Clear();
    for (const Ref<PremiumResearchStaticModel>& research : researches) {
        CreateResearchWidget(research->id, GroupOf(*research).GetContainerTransform());
    }
    OrderCategories();
}

// A figure in _fairyEventResearches is listed only once the player has something of it: 0 levels
// and 3 tokens will do, a record with neither will not. Without show_in_menu even an owned figure
// stays out.
bool PremiumResearchesMenu::ShouldCreatePremiumResearch(const PremiumResearchStaticModel& research) const {
    const Ref<PremiumResearchDynamicModel> owned = _marketGameDynamicModel->GetPremiumResearch(research.id);
    const bool hasSome = owned && (owned->level > 0 || owned->tokens > 0);
    return research.show_in_menu && (hasSome || !_fairyEventResearches.Contains(research.id));
}

// Figures of a ride are grouped by the ride's id on the island, others by their category. The
// first figure of a group creates the shelf and gives it its category index; the index of later
// ones is not read.
EpicResearchGroupWidget& PremiumResearchesMenu::GroupOf(const PremiumResearchStaticModel& research) {
    const std::string shopId = _marketSystem->GetGeneratorIdOnIsland(research.shop);
    const bool isForARide = research.Category() == eResearchCategory::SHOP;
    const std::string groupId = isForARide ? shopId : research.category;
    const Ref<EpicResearchGroupWidget> group = _groupWidgets.GetOr(groupId);
    // If the ride's id is "none", the shelf counts as having no shop, so it shows without waiting
    // for a ride to be built.
    return group ? *group : CreateResearchGroup(groupId, isForARide && shopId != "none", research.category_index);
}

EpicResearchGroupWidget& PremiumResearchesMenu::CreateResearchGroup(const std::string& groupId, bool hasShop,
                                                                    int categoryIndex) {
    EpicResearchGroupWidget& group = _shelves.Take(*_gameplayPool, "EpicResearchGroup", *_scrollContentParent);
    group.SetResearchGroup(groupId, hasShop, categoryIndex);
    // Lets the next figure of the group find this shelf instead of taking another.
    _groupWidgets.Add(groupId, group);
    return group;
}

void PremiumResearchesMenu::CreateResearchWidget(const std::string& researchId, Node& parent) {
    EpicResearchWidget& widget = _researchWidgets.Take(*_gameplayPool, "EpicResearch", parent);
    widget.SetResearch(researchId);
    widget.SetClickCallback({this, &PremiumResearchesMenu::OpenResearchView});
}

// Sending each shelf to the end in ascending order sorts them all: indices 2, 0, 1 end up as 0, 1,
// 2.
void PremiumResearchesMenu::OrderCategories() {
    List<Ref<EpicResearchGroupWidget>> groups = _groupWidgets.Values();
    groups.SortBy([](const auto& group) { return group->CategoryIndex(); });
    for (const Ref<EpicResearchGroupWidget>& group : groups) {
        group->GetNode().SetAsLastSibling();
    }
}

void PremiumResearchesMenu::OpenResearchView(const std::string& researchId) {
    _researchViewSequence.Complete(Callbacks::Run); // A view that is still leaving would switch the camera off.
    // The figure is set and drawn before the view appears, so the fade does not start on the
    // previous one.
    _selectedResearch3DView->SetResearch(researchId);
    _selectedResearch3DView->RefreshVisuals();
    ShowResearchView(ViewFadeSeconds);
}

void PremiumResearchesMenu::ShowResearchView(float seconds) {
    // Transparent before it is active, so the view does not flash up ahead of its fade.
    _researchView->SetAlpha(0);
    _researchView->GetNode().SetActive(true);
    _researchViewSequence = NewSequence()
                                .SetLink(*this)
                                .Append(_researchViewUIAnimation->Show())
                                .Append(Tweens::Fade(*_researchView, 1, seconds))
                                .AppendCallback({this, [this] { _listView->SetActive(false); }});
}

void PremiumResearchesMenu::HideResearchView() {
    // Runs after the fade and the slide, so the camera keeps filming while the view can still be
    // seen. The inactive node is also what tells PreShow and the close button that no figure is
    // open.
    const auto putAway = [this] {
        _researchView->GetNode().SetActive(false);
        _selectedResearch3DView->Dispose();
    };
    // A show that is still running ends by switching the list off. Completing it runs that step
    // now, so the list has to be switched on after this line, not before.
    _researchViewSequence.Complete(Callbacks::Run);
    _listView->SetActive(true);
    _researchViewSequence = NewSequence()
                                .SetLink(*this)
                                .Append(Tweens::Fade(*_researchView, 0, ViewFadeSeconds))
                                .Append(_researchViewUIAnimation->Hide())
                                .AppendCallback({this, putAway});
}

void PremiumResearchesMenu::OnBuyPurchasesClick() {
    UiSystem->ShowShopGachaSection();
}

} // namespace game
