/*
 * Shows pictures one at a time by setting an animator's triggers and waiting for the clips to
 * report their end. `ShowExtraImage` starts at once or adds to the queue, and
 * `OnAnimationFinished` takes the next step. `_showing` and `_visible` together tell which step
 * that is, so each clip has to report exactly once.
 */
#include "game/features/tutorials/dialogs/DialogPopupExtraImageContent.h"

#include "engine/animation/Animator.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/services/assets/IAssetProvider.h"

namespace game {

namespace {

constexpr const char* ShowTrigger = "Show";
constexpr const char* HideTrigger = "Hide";

} // namespace

DESCRIBE(DialogPopupExtraImageContent) {
    INJECT(_assetProvider);
    FIELDS(_image, _animator);
    METHODS(OnAnimationFinished);
}

void DialogPopupExtraImageContent::Initialize() {
    _showing = false;
    _visible = false;
    _imageQueue.Clear();
    _animator->ResetAllTriggers();
}

void DialogPopupExtraImageContent::ShowExtraImage(const std::string& imageName) {
    ShowExtraImage(_assetProvider->ProvideResourceByName(imageName));
}

void DialogPopupExtraImageContent::ShowExtraImage(const Ref<Sprite>& sprite) {
    if (_showing || !_imageQueue.IsEmpty()) {
        _imageQueue.Add(sprite);
    } else {
        Show(sprite);
    }
}

void DialogPopupExtraImageContent::HideExtraImage() {
    if (!_showing && _visible) {
        Animate(HideTrigger);
    }
}

void DialogPopupExtraImageContent::OnAnimationFinished() {
    _showing = false;
    // Shows and hides alternate, so a flip is enough. With A on the screen, a request for B queues
    // B and hides A. The end of that clip makes `_visible` false and takes B from the queue, and
    // the end of B's clip makes it true again.
    _visible = !_visible;
    if (_imageQueue.IsEmpty()) {
        return;
    }
    if (_visible) {
        Animate(HideTrigger);
    } else {
        Show(_imageQueue.TakeAt(0));
    }
}

void DialogPopupExtraImageContent::Show(const Ref<Sprite>& sprite) {
    if (_visible) {
        _imageQueue.Add(sprite);
        Animate(HideTrigger);
    } else {
        _image->SetSprite(sprite);
        Animate(ShowTrigger);
    }
}

void DialogPopupExtraImageContent::Animate(const char* trigger) {
    _showing = true;
    _animator->SetTrigger(trigger);
}

} // namespace game
