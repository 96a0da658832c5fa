/*
 * Puts kit dialogs and placeholder ads over the game and reports how they ended. Each `Show` opens
 * a prefab through `OpenKitScreen`, stores the callback in its component and connects the buttons.
 * Both kinds end by closing their screen and then calling the stored callback, which is taken out
 * of the member first. The prefab has to carry the matching component, since `Show` uses it
 * unchecked.
 */
#include "platform/kits/KitScreens.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "engine/input/Input.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"

namespace platform {

using namespace engine;

namespace {

/// It also keeps a watched ad clear of a minimum that is measured in whole seconds.
constexpr float ThanksSeconds = 1.5f;

void CloseKitScreen(Node& screen) {
    screen.SetActive(false);
    Destroy(screen);
}

} // namespace

Ref<Node> OpenKitScreen(const std::string& prefabName) {
    const Ref<Node> screen = Instantiate(Assets::Load<Node>(prefabName));
    Scenes::KeepAcrossLoads(*screen);
    return screen;
}

bool IsGameCoveredByKit() {
    return Scenes::FindComponent<PlaceholderAd>() || Scenes::FindComponent<KitDialog>();
}

void RunInKit(const bool& isStuck, std::function<void()> work) {
    // The flag is held by reference and read in a later frame, so it must outlive the posted work.
    // While it is true the work is posted again, and it runs once the flag has been cleared.
    Engine::Current().Post([&isStuck, work = std::move(work)] {
        if (isStuck) {
            RunInKit(isStuck, work);
        } else {
            work();
        }
    });
}

DESCRIBE(KitDialog) {
    FIELDS(_acceptButton);
    // A dialog without a decline button can only be accepted, and one without a figure label must
    // not be given a figure.
    OPTIONAL_FIELDS(_declineButton, _figureLabel, _mustBeAnswered);
}

KitDialog& KitDialog::Show(const std::string& prefabName, const Action<bool>& onAnswer) {
    KitDialog& dialog = *OpenKitScreen(prefabName)->GetComponent<KitDialog>();
    dialog._onAnswer = onAnswer;
    dialog._acceptButton->onClick.Add({&dialog, [&dialog] { dialog.Answer(true); }});
    if (dialog._declineButton) {
        dialog._declineButton->onClick.Add({&dialog, [&dialog] { dialog.Answer(false); }});
    }
    return dialog;
}

void KitDialog::SetFigure(const std::string& text) {
    _figureLabel->SetText(text);
}

void KitDialog::OnUpdate() {
    // Checking `_leaving` keeps a second press from starting another `Leave`, and so from
    // answering twice.
    if (Input::WasBackPressed() && !_mustBeAnswered && !_leaving.IsRunning()) {
        _leaving = StartRoutine(Leave());
    }
}

/// Until the frame has ended, it keeps the key from the menus behind it.
Routine KitDialog::Leave() {
    co_await EndOfFrame();
    // Back means no where there is a decline button. Where there is none, the dialog is a plain
    // message and back counts as accepting it.
    Answer(!_declineButton);
}

void KitDialog::Answer(bool isAccepted) {
    CloseKitScreen(GetNode());
    // The screen is closed and the member emptied before the call, so the callback may open the
    // next dialog.
    std::exchange(_onAnswer, nullptr)(isAccepted);
}

DESCRIBE(PlaceholderAd) {
    FIELDS(_closeButton, _progressBar, _secondsLabel, _rewardHint, _reward, _thanks);
}

void PlaceholderAd::Show(float seconds, bool isRewarded, const Action<>& onWatched, const Action<>& onClosed) {
    PlaceholderAd& ad = *OpenKitScreen("PlaceholderAd")->GetComponent<PlaceholderAd>();
    ad._onClosed = onClosed;
    ad._rewardHint->SetActive(isRewarded);
    ad._reward->SetActive(isRewarded);
    ad._closeButton->onClick.Add({&ad, &PlaceholderAd::Close});
    ad.StartRoutine(ad.Play(seconds, onWatched));
}

Routine PlaceholderAd::Play(float seconds, Action<> onWatched) {
    // Unscaled time keeps the countdown going when the game's own time is slowed or stopped. With
    // `seconds` at 0 the loop is skipped, so the division below never meets a zero.
    for (float played = 0; played < seconds; played += Time::UnscaledDeltaTime()) {
        _progressBar->SetNormalizedValue(played / seconds);
        // Rounding up keeps the label from showing 0 while time remains: 4.6 seconds left reads 5,
        // and 0.2 reads 1.
        _secondsLabel->SetText(std::to_string(CeilToInt(seconds - played)));
        co_await NextFrame();
    }
    _progressBar->SetNormalizedValue(1);
    _secondsLabel->SetText("");
    // From here on the player cannot close the ad, so the thanks are shown in full and the reward
    // below is not lost to an early close.
    _closeButton->GetNode().SetActive(false);
    _rewardHint->SetActive(false);
    _thanks->SetActive(true);
    co_await RealSeconds(ThanksSeconds);

    Guarded("ad reward", onWatched);
    Close();
}

// Serves both the close button and the end of `Play`; only the latter has called `onWatched`
// before.
void PlaceholderAd::Close() {
    CloseKitScreen(GetNode());
    std::exchange(_onClosed, nullptr)();
}

} // namespace platform
