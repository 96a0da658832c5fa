/*
 * Runs the season pass menu, with its header, banner, offer and two tabbed pages. Each opening
 * takes a new model from the service, hands its parts to the child widgets and then selects the
 * prizes tab, whose callback opens the page. Later clicks go to the service, which calls Refresh
 * on the menu when a claim or purchase has been answered. Closing forgets the current page,
 * retires the first-time entrance and releases held season points.
 */
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/season_pass/ui/tiered/EntryAnimation.h"
#include "game/features/season_pass/ui/tiered/INewSeasonPassMenuUIService.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenuUIModel.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassPrizesSubmenu.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassQuestsSubmenuUIModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/submenus/SubMenusController.h"

namespace game {

class NewSeasonPassSubMenusController : public SubMenusController {
public:
    /// So that the next opening shows its page afresh.
    void ResetCurrentSubMenu() { _currentSubMenu = nullptr; }
};

REGISTER(NewSeasonPassSubMenusController);

DESCRIBE(NewSeasonPassMenu) {
    INJECT(_service);
    FIELDS(_titleLabel, _timeLeftLabel, _mainIllustration, _secondaryIllustration);
    PARTS(_subMenusController, _tabButtonsGroup, _infoButton, _legendaryManagerBanner, _offerPurchaseWidget, _alerts,
          _firstTimeAnimation);
}

void NewSeasonPassMenu::SelectSubmenu(eSubmenu submenu, bool instantly) {
    // The callback has to fire, because OnTabSelected is what opens the page; without it only the
    // button would change.
    _tabButtonsGroup->Select(static_cast<int>(submenu), instantly, /*triggerCallbacks=*/true);
}

Ref<ISubMenuView> NewSeasonPassMenu::CurrentSubmenu() const {
    return _subMenusController->CurrentSubMenu();
}

bool NewSeasonPassMenu::IsOnPrizesTab() const {
    return static_cast<bool>(CurrentSubmenu().As<NewSeasonPassPrizesSubmenu>());
}

Node& NewSeasonPassMenu::GetPrizesTabObject() const {
    return *_tabButtonsGroup->GetTabSceneObject(static_cast<int>(eSubmenu::PRIZES));
}

void NewSeasonPassMenu::Refresh() {
    RefreshBadgesAndOffer();
    // There is no current page after PreHide has reset it, hence the check.
    if (const Ref<ISubMenuView> page = CurrentSubmenu()) {
        page->Refresh();
    }
}

void NewSeasonPassMenu::OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) {
    // The tab index goes straight to the controller, so tabs, pages and eSubmenu must share one
    // order.
    _subMenusController->SelectSubMenu(selectedTabIndex);
    RefreshBadgesAndOffer();
}

void NewSeasonPassMenu::OnLegendaryManagerBannerButtonClicked() {
    _service->ShowManagersMenu();
}

void NewSeasonPassMenu::OnPurchaseOfferButtonClicked(const std::string& inAppId) {
    _service->PurchaseOffer(inAppId);
}

void NewSeasonPassMenu::InitializeInternal() {
    SeasonPassMenuBase::InitializeInternal();
    _legendaryManagerBanner->SetListener(this);
    _offerPurchaseWidget->SetListener(this);
    _tabButtonsGroup->SetListener(this);
}

void NewSeasonPassMenu::SubscribeToEventsInternal() {
    SeasonPassMenuBase::SubscribeToEventsInternal();
    Listen(_infoButton->onClick, {this, [this] { _service->ShowInfoMenu(); }});
}

void NewSeasonPassMenu::PreShow() {
    SeasonPassMenuBase::PreShow();
    // The order matters: SetData reads the new model, and selecting a tab opens a page that must
    // already have its data.
    _model = _service->GetMenuUIModel();
    SetData();
    SelectSubmenu(eSubmenu::PRIZES, /*instantly=*/true);
}

Sequence NewSeasonPassMenu::ShowInternal() {
    // The base sequence is built first. AddTo returns it unchanged once the entrance is retired,
    // and otherwise adds the delayed reveal to it.
    return _firstTimeAnimation->AddTo(SeasonPassMenuBase::ShowInternal());
}

void NewSeasonPassMenu::TickInternal(float deltaTime) {
    _timeLeftLabel->SetText(ToPassTime(_model->TimeLeft()));
    SeasonPassMenuBase::TickInternal(deltaTime);
}

void NewSeasonPassMenu::PreHide() {
    SeasonPassMenuBase::PreHide();
    // The page must be told to hide before the controller forgets it, since the reset clears the
    // reference to the current page.
    _subMenusController->PreHide();
    _subMenusController->ResetCurrentSubMenu();
    _firstTimeAnimation->Retire();
}

void NewSeasonPassMenu::PostHide() {
    SeasonPassMenuBase::PostHide();
    // Points still held back when the menu closes are released here without an animation.
    _service->ReleaseSeasonPointsCache();
}

void NewSeasonPassMenu::SetData() {
    // The position in this list is the page's index: prizes at 0 and quests at 1, as in eSubmenu.
    _subMenusController->SetData({_model->PrizesSubmenuModel(), _model->QuestsSubmenuModel()});
    _mainIllustration->SetSprite(_model->MainIllustration());
    _secondaryIllustration->SetSprite(_model->SecondaryIllustration());
    _titleLabel->SetText(_model->Title());
    _timeLeftLabel->SetText(ToPassTime(_model->TimeLeft()));
    _offerPurchaseWidget->SetData(_model->OfferPurchaseModel());
    _legendaryManagerBanner->SetData(_model->LegendaryManagerBannerModel());
    _legendaryManagerBanner->Refresh();
}

void NewSeasonPassMenu::RefreshBadgesAndOffer() {
    for (const Ref<AlertIndicator>& alert : _alerts) {
        alert->Refresh();
    }
    _offerPurchaseWidget->Refresh();
}

} // namespace game
