/*
 * Runs the entrance page: it passes presses on the lanes and on the multiplier bar to the menu
 * service, then redraws itself from the model. Setting the data spawns the lane rows and marks the
 * page as opening; the next PreShow uses up that mark to scroll to a lane. The page listens to its
 * own widgets, so their presses come back to it as calls.
 */
#include "engine/core/locale/Format.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/Layout.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/park/ui/entry/EntryHireSlotWidget.h"
#include "game/park/ui/entry/EntryMultiplierWidget.h"
#include "game/park/ui/entry/IEntryMenuUIService.h"
#include "game/park/ui/widgets/GeneratorStatWidget.h"

namespace game {

/// A rating as a bar and a number.
class RatingWidget : public BaseWidget {
public:
    static constexpr float MAX_RATING = 5;

    static void Describe(Type<RatingWidget>& type) { FIELDS(_slider, _ratingLabel); }

    void SetData(float rating) {
        // The slider takes a share and the label the rating itself: 4 fills 4 / 5 = 0.8 of the bar
        // and is written as 4.
        _slider->SetValue(rating / MAX_RATING);
        _ratingLabel->SetText(FormatNumber(rating));
    }

private:
    Ref<Slider> _slider;
    Ref<Label> _ratingLabel;
};

/// The page on which lanes are hired and levelled.
class EntryInfoSubMenu : public SubMenuView<IEntryInfoSubMenuUIModel>,
                         public IEntryMultiplierListener,
                         public IEntryHireSlotWidgetEventsListener {
public:
    static void Describe(Type<EntryInfoSubMenu>& type) {
        INJECT(_menuService);
        FIELDS(_goldenLanesHint);
        PARTS(_ratingWidget, _statsWidget, _multiplierWidget, _upgradeWidgetPool);
    }

    // The chosen number can be ignored, because the multiplier is read from the model when it is
    // needed.
    void OnMultiplierSelected(int) override { Refresh(); }

    void OnUpgradeAllClicked() override {
        _menuService->UpgradeAllCheckouts(_model->SelectedMultiplier());
        Refresh();
    }

    void OnUpgradeButtonClicked(const std::string& generatorId, const std::string& upgrade) override {
        _menuService->UpgradeGenerator(generatorId, upgrade);
        Refresh();
    }

    void OnUpgradeButtonReleased(const std::string&, const std::string&) override {}

    void OnHireButtonClicked(const std::string& generatorId, const std::string& upgrade) override {
        // Hiring goes through the same service call as an upgrade; the difference is in the new
        // rows and the pathfinding check that follow.
        _menuService->UpgradeGenerator(generatorId, upgrade);
        // Comes before Refresh, so that the refresh fills the new rows and not those about to go.
        RespawnLanes();
        Refresh();
        OnHireButtonReleased(generatorId, upgrade); // Its button is gone, and may never report the release.
    }

    void OnHireButtonReleased(const std::string& generatorId, const std::string& upgrade) override {
        // Can run twice for one hire, once from the click and once more if the button still
        // reports its release.
        _menuService->CheckRefreshPathfinding(generatorId, upgrade);
    }

protected:
    void InitializeInternal() override {
        SubMenuView::InitializeInternal();
        // Listeners are set before any data arrives, so the rows spawned later have one to report
        // to.
        _multiplierWidget->SetListener(this);
        _upgradeWidgetPool->SetListener(this);
    }

    void SetDataInternal(const Ref<IEntryInfoSubMenuUIModel>& model) override {
        _multiplierWidget->SetData(model);
        _statsWidget->ShowWidgets(model->StatsWidgetModel());
        RespawnLanes();
        // Marks that new data has come in; without it PreShow would leave the scroll position
        // alone.
        _isOpening = true;
    }

    /// The entrance opens on the first lane that is not finished. Behind the other tab the list keeps its place.
    void PreShow() override {
        // Reads and clears the mark in one step, so a later return to this tab does not scroll
        // again.
        if (!std::exchange(_isOpening, false)) {
            return;
        }
        Refresh();
        // The order matters: Refresh changes the contents, Flush brings the layout up to date, and
        // only then do the rows have the positions that the scrolling relies on.
        Layout::Flush();
        const auto isUnfinished = [](const auto& lane) { return !lane->Model()->IsMaxLevel(); };
        // When each lane is at its top level nothing is found, and the list stays where it is.
        if (const Ref<EntryHireSlotWidget> next = _upgradeWidgetPool->Widgets().FindOrDefault(isUnfinished)) {
            ScrollToCenter(*_upgradeWidgetPool->GetComponent<ScrollRect>(), *next->GetComponent<RectTransform>());
        }
    }

    void RefreshInternal() override {
        _ratingWidget->SetData(_model->Rating());
        _statsWidget->RefreshWidgets();
        _multiplierWidget->GetNode().SetActive(_model->AreMultipliersUnlocked());
        // A locked multiplier bar is hidden above, so it is not refreshed either.
        if (_model->AreMultipliersUnlocked()) {
            _multiplierWidget->Refresh();
        }
        _upgradeWidgetPool->RefreshWidgets();
        _goldenLanesHint->SetActive(_model->AwaitsGoldenLanes());
    }

private:
    void RespawnLanes() {
        // The old rows go back first, which frees them for the spawn below and keeps lanes from
        // being listed twice.
        _upgradeWidgetPool->DespawnWidgets();
        _upgradeWidgetPool->SpawnWidgets(_model->UpgradeModels());
    }

    Inject<IEntryMenuUIService> _menuService;
    Ref<RatingWidget> _ratingWidget;
    Ref<GeneratorStatWidgetPool> _statsWidget;
    Ref<EntryMultiplierWidget> _multiplierWidget;
    Ref<EntryHireSlotWidgetPool> _upgradeWidgetPool;
    Ref<Node> _goldenLanesHint;
    bool _isOpening = false;
};

REGISTER(RatingWidget);
REGISTER(EntryInfoSubMenu);

} // namespace game
