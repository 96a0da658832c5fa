/*
 * Draws a managers' pack in one of three states: buying for gems, watching a video, or waiting for
 * the next video. The refresh reads the state from the model and switches the matching content on.
 * While the waiting content is on, the tick keeps refreshing, which moves the timer and lets the
 * widget leave that state by itself.
 */
#include "game/features/shop/ui/ManagerShopWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/managers/ui/packs/ManagersPackConfirmationPopupService.h"
#include "game/features/shop/SpinUIModel.h"
#include "game/features/videos/ui/PremiumMarketButton.h"
#include "game/ui/buttons/BuyButton.h"

namespace game {

DESCRIBE(ManagerShopWidget) {
    INJECT(_generatorManagersUISettings, _packService);
    FIELDS(_nameLabel, _buyContent, _videoContent, _videoRefreshContent, _timeLabel, _counterLabels);
    PARTS(_severalButton);
}

void ManagerShopWidget::SubscribeToEventsInternal() {
    SpinShopWidget::SubscribeToEventsInternal();
    Listen(_videoButton->onClick, {this, [this] { _listener->OnVideoButtonClicked(_model->Id()); }});
    Listen(_severalButton->onClick, {this, &ManagerShopWidget::OnBuyButtonClicked});
    // A tap without enough resources takes the same path as a normal one, so the listener hears of
    // it too.
    _severalButton->SetNoResourcesAction({this, &ManagerShopWidget::OnBuyButtonClicked});
}

void ManagerShopWidget::RefreshInternal() {
    using enum ManagerSpinUIModel::eState;
    SpinShopWidget::RefreshInternal();
    GetNode().SetName("ManagerShopWidget-" + _model->Id());
    const Ref<ShopPackSettings> settings = _generatorManagersUISettings->GetShopPackSettings(_model->Id());
    _nameLabel->SetText(settings->Name());
    _nameLabel->SetColor(settings->titleColor);
    _timeLabel->SetText(ToShortReadableTime(Pack().TimeRemainingToNextVideo()));
    for (const Ref<Label>& label : _counterLabels) {
        label->SetText(Format("{0}/{1}", Pack().CurrentCounter(), Pack().MaxCounter()));
    }
    const auto state = Pack().State();
    _videoButton->GetNode().SetActive(true);
    // The three contents are driven by one state value, so at most one of them is on.
    _buyContent->SetActive(state == BUY);
    _videoContent->SetActive(state == VIDEO);
    _videoRefreshContent->SetActive(state == VIDEO_COOLDOWN);
    // The offer for several packs is looked up just in this state, the one whose content is shown
    // while the video is awaited.
    if (state == VIDEO_COOLDOWN) {
        const Ref<IManagersPackConfirmationUIModel> offer = _packService->GetPopupModel(_model->Id());
        _severalButton->SetCost(offer->CostMultipleManagers());
        _severalButton->SetInfo(Localization::GetFormatted("UI_OPEN_AMOUNT_FORMAT", offer->AmountMultiplePack()));
    }
}

void ManagerShopWidget::TickInternal(float deltaTime) {
    SpinShopWidget::TickInternal(deltaTime);
    // Once a refresh finds another state, it switches this node off, and the refreshing from here
    // stops.
    if (_videoRefreshContent->IsActiveSelf()) {
        Refresh();
    }
}

ManagerSpinUIModel& ManagerShopWidget::Pack() const {
    return *_model.Cast<ManagerSpinUIModel>();
}

} // namespace game
