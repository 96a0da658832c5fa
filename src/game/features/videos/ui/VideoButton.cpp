/*
 * Lets a model decide how a video button looks and whether it can be pressed. Initialization
 * fetches the model through GetModel, the one thing that SuperVideoButton replaces, and each
 * refresh reads the state from it.
 */
#include "game/features/videos/ui/VideoButton.h"

#include "game/features/videos/ui/IVideosUIService.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

REGISTER(SuperVideoButton);
// One widget for each value of eState, so SetState has a match for whatever the model returns.
REGISTER(VideoAdsState);
REGISTER(VideoNoAdsState);
REGISTER(VideoLoadingState);

DESCRIBE(VideoButton) {
    INJECT(_videosUIService);
    PARTS(_button);
}

Event<>& VideoButton::onClick() const {
    return _button->onClick;
}

Ref<IVideoButtonUIModel> VideoButton::GetModel() const {
    return _videosUIService->GetVideoModel();
}

void VideoButton::InitializeInternal() {
    WidgetWithStates::InitializeInternal();
    SetData(GetModel());
}

// Reads _model, so InitializeInternal must have set it first.
void VideoButton::RefreshInternal() {
    SetState(_model->State());
    _button->SetInteractable(_model->State() != IVideoButtonUIModel::eState::LOADING);
}

Ref<IVideoButtonUIModel> SuperVideoButton::GetModel() const {
    return _videosUIService->GetSuperVideoModel();
}

} // namespace game
