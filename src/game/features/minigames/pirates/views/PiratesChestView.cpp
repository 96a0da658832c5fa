/*
 * Runs one chest: turns the touches on its collider into a request to open, plays its opening and
 * closing, and shows what it holds. A touch opens nothing by itself; the view only hands the
 * model's index to the emitter, and OpenChest is called from outside. When an opening animation
 * ends, OnAnimationFinished lets the points rise and then tells the emitter. SetDarkened reaches
 * no piece until Initialize has gathered them, and SetData has to come before the chest is touched
 * or opened, because both read the model.
 */
#include "game/features/minigames/pirates/views/PiratesChestView.h"

#include "engine/render/text/WorldLabel.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/events/EventSystem.h"
#include "game/features/minigames/pirates/PiratesChestController.h"
#include "game/features/minigames/pirates/views/PirateChestDarkeners.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {
namespace {

constexpr float HideResultSeconds = 0.2f;

} // namespace

REGISTER(PiratesChestListener);

// The listener is held weakly and Dispose clears it, so a touch that comes later is dropped here.
void PiratesChestListener::OnColliderDown() {
    if (_listener) {
        _listener->OnChestClickedDown();
    }
}

void PiratesChestListener::OnColliderUp() {
    if (_listener) {
        _listener->OnChestClickedUp();
    }
}

void PiratesChestListener::OnColliderExit() {
    if (_listener) {
        _listener->OnChestClickedExit();
    }
}

DESCRIBE(PiratesChestView) {
    FIELDS(_chest, _animator, _successContent, _failContent, _pointsSource, _pointsContent, _pointsLabel,
           _pointsContentHeight, _showResultDuration);
}

void PiratesChestView::Initialize() {
    // OpenChest switches the two contents on and off, so a search of active nodes alone could miss
    // the pieces in the one that is off.
    _darkenerComponents = GetNode().GetComponentsInChildren<IPirateChestDarkenerComponent>(Inactive::Include);
    for (const Ref<IPirateChestDarkenerComponent>& darkener : _darkenerComponents) {
        darkener->Initialize();
    }
    _pointsLabel->SetText("");
    _pointsContent->SetLocalScale(Vec3(0));
}

void PiratesChestView::SetData(const Ref<IPiratesChestModel>& model, IPiratesChestEventsEmitter& emitter) {
    _model = model;
    _emitter = emitter;
    _chest->SetListener(this);
    _chest->GetNode().SetName(fmt::format("Chest{}", model->Index() + 1));
    _animator->Rebind();
    for (const Ref<FinishReporter>& reporter : _animator->GetBehaviours<FinishReporter>()) {
        reporter->listener = this;
    }
}

void PiratesChestView::Dispose() {
    // Has to come before the list is cleared, or the pieces would stay dimmed. Initialize must run
    // again before the chest can be darkened once more.
    SetDarkened(false);
    _darkenerComponents.Clear();
    _resultMove.Kill();
    _chest->SetListener(nullptr);
    // OnAnimationFinished checks the model, so an animation that ends after this shows no points
    // and reports nothing.
    _model = nullptr;
    _canOpen = false;
}

Node& PiratesChestView::SceneObject() const {
    return GetNode();
}

Node& PiratesChestView::PointsSource() const {
    return *_pointsSource;
}

Node& PiratesChestView::PointsContent() const {
    return *_pointsContent;
}

void PiratesChestView::OpenChest(bool instant, bool isSimulated) {
    if (_model->IsOpened()) {
        return;
    }
    _successContent->SetActive(!_model->HasSkull());
    _failContent->SetActive(_model->HasSkull());
    _animator->SetBool("IsClosed", false);
    // Jumps straight to the open state and starts ShowChestResult by itself, so the points appear
    // but the emitter is not told.
    if (instant) {
        _animator->Play(_model->HasSkull() ? "a@chest_fail" : "a@chest_success");
        StartRoutine(ShowChestResult());
        return;
    }
    _animator->SetBool("IsOpenedSimulated", isSimulated);
    _animator->SetBool(_model->HasSkull() ? "IsOpenedFail" : "IsOpenedSuccess", true);
}

void PiratesChestView::CloseChest() {
    MoveResult(0, 0, HideResultSeconds, Ease::OutQuad);
    _animator->SetBool("IsClosed", true);
    _animator->SetBool("IsOpenedSuccess", false);
    _animator->SetBool("IsOpenedFail", false);
}

void PiratesChestView::SetDarkened(bool darkened) {
    for (const Ref<IPirateChestDarkenerComponent>& darkener : _darkenerComponents) {
        darkener->SetDarkened(darkened);
    }
}

void PiratesChestView::OnChestClickedDown() {
    // A touch counts only if it began on a closed chest. Leaving the collider before the release
    // clears the flag again.
    _canOpen = !_model->IsOpened();
}

void PiratesChestView::OnChestClickedUp() {
    if (_canOpen && !EventSystem::IsPointerOverUI()) {
        _emitter->OnTryOpenChest(_model->Index());
    }
}

void PiratesChestView::OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {
    if (_model) {
        StartRoutine(ShowResultAndReport());
    }
}

Routine PiratesChestView::ShowChestResult() {
    // A skull has no points to show, so the routine ends at once and ShowResultAndReport goes on
    // to its report without a wait.
    if (!_model->HasSkull()) {
        _pointsLabel->SetText(NumberUtils::ToReadableValueDelta(_model->Points()));
        co_await MoveResult(_pointsContentHeight, 1, _showResultDuration, Ease::OutBack);
    }
}

Routine PiratesChestView::ShowResultAndReport() {
    co_await ShowChestResult();
    _emitter->OnChestFinishOpen(*_model, *_pointsSource);
}

Sequence PiratesChestView::MoveResult(float height, float scale, float seconds, Ease ease) {
    // A move still under way would pull the same node towards another height and scale, as when
    // the chest closes while its points are still rising.
    _resultMove.Kill();
    _resultMove = NewSequence()
                      .Append(Tweens::LocalMoveY(*_pointsContent, height, seconds).SetEase(ease))
                      .Join(Tweens::Scale(*_pointsContent, scale, seconds).SetEase(ease));
    return _resultMove;
}

} // namespace game
