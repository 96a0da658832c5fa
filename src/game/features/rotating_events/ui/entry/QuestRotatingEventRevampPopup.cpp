#include "game/features/rotating_events/ui/entry/QuestRotatingEventRevampPopup.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/prizes/ui/PrizeWidget.h"
#include "game/hud/HudParts.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/widgets/lists/CellViewWidget.h"
#include "game/ui/widgets/lists/WidgetScrollerController.h"

namespace game {

class PremiumPassPrizeCellView : public CellViewWidget<PrizeWidget> {
public:
    static void Describe(Type<PremiumPassPrizeCellView>& type) { FIELDS(_canvasGroup); }

    /// Moves its look that part of the way.
    void Approach(float alpha, float scale, float step) {
        _canvasGroup->SetAlpha(Lerp(_canvasGroup->Alpha(), alpha, step));
        Node& prize = Widget()->GetNode();
        prize.SetLocalScale(Vec3(Lerp(prize.LocalScale().x, scale, step)));
    }

private:
    Ref<CanvasGroup> _canvasGroup;
};

/// The pass's prizes in a ring: the one in the middle stands out, and those at the edges fade.
class QuestRotatingEventPremiumPassPrizesScrollerController : public WidgetScrollerController {
public:
    static void Describe(Type<QuestRotatingEventPremiumPassPrizesScrollerController>& type) {
        FIELDS(_premiumPassPrizeCellViewTemplate);
    }

    void SetData(const List<Ref<IPrizeUIModel>>& prizes) {
        _prizeModels = prizes;
        ReloadFromStart();
    }

    int GetNumberOfCells(RecycledScroller& scroller) override { return _prizeModels.Count(); }

private:
    static constexpr float MiddleScale = 1.3f;
    static constexpr float EdgeAlpha = 0.3f;
    static constexpr float ChangesPerSecond = 10;

    Ref<ScrollerCellView> TemplateOf(int dataIndex) const override { return _premiumPassPrizeCellViewTemplate; }

    void Fill(ScrollerCellView& cell, int dataIndex) override {
        ShowModel(*static_cast<PremiumPassPrizeCellView&>(cell).Widget(), _prizeModels[dataIndex]);
    }

    void TickInternal(float deltaTime) override {
        const List<Ref<ScrollerCellView>>& cells = Scroller().ActiveCellViews();
        const int last = cells.Count() - 1;
        for (int index = 0; index <= last; ++index) {
            static_cast<PremiumPassPrizeCellView&>(*cells[index])
                .Approach(index == 0 || index == last ? EdgeAlpha : 1, index == last / 2 ? MiddleScale : 1,
                          std::min(deltaTime * ChangesPerSecond, 1.0f));
        }
    }

    Ref<PremiumPassPrizeCellView> _premiumPassPrizeCellViewTemplate;
    List<Ref<IPrizeUIModel>> _prizeModels;
};

REGISTER(PremiumPassPrizeCellView);
REGISTER(QuestRotatingEventPremiumPassPrizesScrollerController);

DESCRIBE(QuestRotatingEventRevampPopup) {
    INJECT(_uiService);
    FIELDS(_rideName, _rideIcon, _startsInTab, _startTimeLabel, _timeLeftTab, _timeLeftLabel,
           _eventConcludedDescriptionTab, _prizesContent);
    PARTS(_enterEventButton, _claimPrizesButton, _scroller);
}

void QuestRotatingEventRevampPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_claimPrizesButton->onClick, {this, [this] { _uiService->OnClaimPrizesButtonClicked(); }});
    Listen(_enterEventButton->onClick,
           {this, [this] { _uiService->OnEnterEventButtonClicked(_enterEventButton->GetNode().Name()); }});
}

void QuestRotatingEventRevampPopup::PreShow() {
    PopupMenu::PreShow();
    SetData(_uiService->GetPopupModel());
}

void QuestRotatingEventRevampPopup::SetData(const Ref<IQuestRotatingEventRevampPopupModel>& model) {
    _model = model;
    _rideName->SetText(model->RideName());
    _rideIcon->SetSprite(model->RideIcon());
    Refresh();
    if (_lastState != eState::CONCLUDED) {
        _scroller->SetData(model->PremiumPassPrizes());
    }
}

void QuestRotatingEventRevampPopup::Refresh() {
    _lastState = _model->State();
    const bool isOver = _lastState == eState::CONCLUDED;
    _startsInTab->SetActive(_lastState == eState::ABOUT_TO_START);
    _timeLeftTab->SetActive(_lastState != eState::ABOUT_TO_START);
    _enterEventButton->GetNode().SetActive(_lastState == eState::IN_PROGRESS);
    _claimPrizesButton->GetNode().SetActive(isOver);
    _prizesContent->SetActive(!isOver);
    _eventConcludedDescriptionTab->SetActive(isOver);
    BackButton->GetNode().SetActive(!isOver);
    RefreshTime();
}

void QuestRotatingEventRevampPopup::RefreshTime() {
    const std::string time =
        _lastState == eState::CONCLUDED ? Localization::Get("UI_END") : ToCountdown(_model->Time());
    (_lastState == eState::ABOUT_TO_START ? _startTimeLabel : _timeLeftLabel)->SetText(time);
}

void QuestRotatingEventRevampPopup::TickInternal(float deltaTime) {
    PopupMenu::TickInternal(deltaTime);
    _model->State() == _lastState ? RefreshTime() : Refresh();
}

// An event that is over is only left by way of its prizes.
void QuestRotatingEventRevampPopup::OnAndroidBackButtonClicked() {
    if (_lastState != eState::CONCLUDED) {
        PopupMenu::OnAndroidBackButtonClicked();
    }
}

void QuestRotatingEventRevampPopup::OnCloseButtonClicked() {
    if (_lastState != eState::CONCLUDED) {
        PopupMenu::OnCloseButtonClicked();
    }
}

} // namespace game
