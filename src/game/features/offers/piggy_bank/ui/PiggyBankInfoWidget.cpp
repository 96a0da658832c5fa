/*
 * Opens and closes the info panel through its visibility animation, and takes its text from the
 * model. A click on the close button hides the panel and tells the listener, whereas HideInstantly
 * tells nobody.
 */
#include "game/features/offers/piggy_bank/ui/PiggyBankInfoWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(PiggyBankInfoWidget) {
    FIELDS(_animation, _infoLabel);
    PARTS(_closeButton);
}

Sequence PiggyBankInfoWidget::Show() {
    // Has to come before the animation, since both ways of hiding leave the node inactive.
    GetNode().SetActive(true);
    return _animation->Show();
}

Sequence PiggyBankInfoWidget::Hide() {
    // The node is switched off only at the end of the sequence, or the animation would not be
    // seen.
    return _animation->Hide().AppendCallback({this, [this] { GetNode().SetActive(false); }});
}

void PiggyBankInfoWidget::HideInstantly() {
    _animation->HideInstantly();
    GetNode().SetActive(false);
}

void PiggyBankInfoWidget::InitializeInternal() {
    _animation->Initialize();
}

void PiggyBankInfoWidget::DisposeInternal() {
    _animation->Dispose();
}

void PiggyBankInfoWidget::SubscribeToEventsInternal() {
    Listen(_closeButton->onClick, {this, &PiggyBankInfoWidget::OnCloseButtonClicked});
}

void PiggyBankInfoWidget::RefreshInternal() {
    _infoLabel->SetText(_model->Info());
}

void PiggyBankInfoWidget::OnCloseButtonClicked() {
    Hide();
    _listener->OnInfoWidgetHide();
}

} // namespace game
