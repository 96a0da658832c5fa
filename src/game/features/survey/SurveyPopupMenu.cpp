/*
 * Runs the survey on screen: it deals the pictures out to the banners, takes one answer, shows the
 * thanks and tells its listener. `Initialize` must come before `Show`, as it sets the listener
 * that a failed `Show`, the close button and the end of the thanks call. The animations share one
 * sequence, which is killed before the next begins. After an answer the popup stays until the
 * listener calls `Hide`.
 */
#include "game/features/survey/SurveyPopupMenu.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/tween/Tween.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/layout/Layout.h"
#include "game/ui/animations/UIAnimations.h"

namespace game {

namespace {

constexpr float ShowSeconds = 0.2f;
constexpr float FadeSeconds = 0.4f;
constexpr float ThanksSeconds = 2;

} // namespace

DESCRIBE(SurveyPopupBannerWidget) {
    FIELDS(_image, _button);
}

void SurveyPopupBannerWidget::Bind(const Ref<Sprite>& texture, const Action<const std::string&>& callback) {
    // Clears the last binding first, so that a banner bound twice does not answer twice to one
    // tap.
    Dispose();
    _selectionCallback = callback.Weakly();
    _image->SetSprite(texture);
    RectTransform& rect = _image->GetRectTransform();
    // Keeps the width and fits the height to the picture: at 300 wide, a picture of 600 by 200
    // gets 300 * 200 / 600 = 100.
    rect.SetSizeDelta({rect.Width(), rect.Width() * texture->Size().y / texture->Size().x});
    _button->onClick.Add({this, [this] { _selectionCallback(_image->GetSprite()->Name()); }});
}

void SurveyPopupBannerWidget::Dispose() {
    _selectionCallback = {};
    _image->SetSprite(nullptr);
    _button->onClick.RemoveAllOf(this);
}

DESCRIBE(SurveyPopupMenu) {
    FIELDS(_content, _background, _closeButton, _body, _bannersContainer, _thanksPopup, _widgets);
}

void SurveyPopupMenu::Initialize(const Ref<ISurveyPopupEventsListener>& listener) {
    Dispose();
    _dispatcher = listener;
    _closeButton->onClick.Add({this, [this] { _dispatcher->OnPopupClosed(); }});
    Hide();
    // Jumps to the end of the hiding and runs its callback, so the popup starts out hidden instead
    // of fading away.
    _sequence.Complete(Callbacks::Run);
}

bool SurveyPopupMenu::Show(List<Ref<Sprite>> textures) {
    // Checked before any banner is bound, as the loop below takes one picture for each.
    if (textures.Count() != _widgets.Count()) {
        _dispatcher->OnPopupClosed();
        return false;
    }
    for (const Ref<SurveyPopupBannerWidget>& widget : _widgets) {
        // A dealt picture leaves the list, so none comes twice: of three, the draws are from 3, 2
        // and 1.
        widget->Bind(textures.TakeAt(Random::Range(0, textures.Count())), {this, &SurveyPopupMenu::OnAnswer});
    }
    _background->SetActive(true);
    _content->SetIsInteractable(true);
    // The banners' heights have just changed, so the layout is redone before the fade-in starts.
    Layout::RebuildNow(*_bannersContainer);
    Layout::RebuildNow(*_body);
    RestartSequence().Append(UIAnimations::ShowGroupFadeIn(*_content, ShowSeconds));
    return true;
}

void SurveyPopupMenu::OnAnswer(const std::string& option) {
    _content->SetIsInteractable(false); // The first answer stands.
    // The listener hears of the answer after both fades and the thanks, 0.4 + 0.4 + 2 = 2.8
    // seconds later, so the callback holds its own copy of the option.
    RestartSequence()
        .Append(UIAnimations::HideGroupFadeOut(*_content, FadeSeconds))
        .Append(UIAnimations::ShowGroupFadeIn(*_thanksPopup, FadeSeconds))
        .AppendInterval(ThanksSeconds)
        .AppendCallback({this, [this, option] { _dispatcher->OnOptionSelected(option); }});
}

void SurveyPopupMenu::Hide() {
    _content->SetIsInteractable(false);
    RestartSequence()
        .Append(UIAnimations::HideGroupFadeOut(*_thanksPopup, FadeSeconds))
        .Append(UIAnimations::HideGroupFadeOut(*_content, FadeSeconds))
        .AppendCallback({this, [this] { _background->SetActive(false); }});
}

// Leaves the sequence running, so a hiding that began just before can still play out.
void SurveyPopupMenu::Dispose() {
    _dispatcher = nullptr;
    _closeButton->onClick.RemoveAllOf(this);
}

Sequence SurveyPopupMenu::RestartSequence() {
    _sequence.Kill();
    return _sequence = NewSequence().SetLink(*this);
}

} // namespace game
