#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class GalvoraButton;
class IVideosUIService;

/// Whether a reward needs a video, and whether there is one.
class IVideoButtonUIModel : public virtual Object {
public:
    enum class eState { ADS, NO_ADS, LOADING };

    virtual eState State() const = 0;
    virtual bool HasNoAds() const = 0;
    virtual bool IsVideoAvailable() const = 0;
};
ENUM_NAMES(IVideoButtonUIModel::eState, ADS, NO_ADS, LOADING);

/// Offers a reward for a video, and cannot be pressed while none is loaded. It fetches its own model; its owner
/// refreshes it.
class VideoButton : public WidgetWithStates<IVideoButtonUIModel> {
public:
    static void Describe(Type<VideoButton>& type);

    const Ref<GalvoraButton>& Button() const { return _button; }
    Event<>& onClick() const;

protected:
    virtual Ref<IVideoButtonUIModel> GetModel() const;

    void InitializeInternal() override;
    void RefreshInternal() override;

    Inject<IVideosUIService> _videosUIService;

private:
    Ref<GalvoraButton> _button;
};

/// The button of a video that even a player without ads has to watch.
class SuperVideoButton : public VideoButton {
protected:
    Ref<IVideoButtonUIModel> GetModel() const override;
};

class VideoBaseState : public StateWidget<IVideoButtonUIModel> {};
class VideoAdsState : public StateFor<VideoBaseState, IVideoButtonUIModel::eState::ADS> {};
class VideoNoAdsState : public StateFor<VideoBaseState, IVideoButtonUIModel::eState::NO_ADS> {};
class VideoLoadingState : public StateFor<VideoBaseState, IVideoButtonUIModel::eState::LOADING> {};

} // namespace game
