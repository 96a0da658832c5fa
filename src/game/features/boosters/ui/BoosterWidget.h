#pragma once

#include "game/features/boosters/BoosterStaticModel.h"
#include "game/ui/animations/SlidingPanel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class CanvasGroup;
class Image;
}

namespace game {

class BoostersSystem;
class GalvoraUISystem;
class IAssetProvider;
class IVideoService;
class MarketButton;
class UserController;

/// The HUD's button for one kind of booster, which slides in while that is on offer.
class BoosterWidget : public BaseWidget {
public:
    static void Describe(Type<BoosterWidget>& type);

    BoosterType GetBoosterType() const { return _type; }
    bool IsVisible() const { return _isVisible; }
    bool CanBeAvailable() const;
    bool IsAvailable() const;

    /// Puts the booster on offer, if it can be. One that is still on offer only comes back.
    virtual void Show();
    void Hide();

protected:
    virtual void OnButtonClicked() = 0;

    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

    Inject<BoostersSystem> _boostersSystem;
    Inject<IAssetProvider> _assetProvider;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IVideoService> _videoService;
    Ref<Image> _boosterImage;

private:
    BoosterType _type = BoosterType::None;
    Ref<MarketButton> _button;
    Ref<CanvasGroup> _fadeGroup;
    Ref<Node> _freeTab;
    Ref<Node> _videoMark;
    Ref<Node> _gemsMark;
    SlidingPanel _slider;
    bool _isVisible = false;
};

/// A bus full of visitors, which may cost gems.
class BusBoosterWidget : public BoosterWidget {
public:
    static void Describe(Type<BusBoosterWidget>& type);

    void Show() override;

protected:
    void OnButtonClicked() override;

private:
    Inject<UserController> _userController;
};

/// Faster entrances.
class CheckoutsBoosterWidget : public BoosterWidget {
protected:
    void OnButtonClicked() override;
};

/// Faster rides.
class ShopsBoosterWidget : public BoosterWidget {
protected:
    void OnButtonClicked() override;
};

/// Twice the income.
class X2BoosterWidget : public BoosterWidget {
protected:
    void OnButtonClicked() override;
};

} // namespace game
