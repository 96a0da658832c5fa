#pragma once

#include "game/features/evolution/ui/NewIslandMenuUIModel.h"
#include "game/features/evolution/ui/WelcomeMenu.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Animator;
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class INewIslandMenuUIService;

/// The picture of a ride of the new island.
class NewRideWidget : public BaseWidgetOf<INewRideWidgetUIModel> {
public:
    static void Describe(Type<NewRideWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _rideDiorama;
};

class NewRideWidgetPool : public WidgetPool<NewRideWidget, INewRideWidgetUIModel> {};

/// The world map's greeting on a new island. Its animator turns the pages, and the last page has the close button.
class NewIslandMenu : public WelcomeMenu {
public:
    static void Describe(Type<NewIslandMenu>& type);

    void SetPostHideCallback(const Action<>& callback);
    void OnAndroidBackButtonClicked() override {}
    void Refresh() override;

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PreHide() override;

private:
    void Continue();

    Inject<INewIslandMenuUIService> _uiService;
    Ref<NewRideWidgetPool> _newRideWidgetPool;
    Ref<Node> _claimMoneySource;
    List<Ref<Image>> _lines;
    List<Ref<Image>> _islandIcons;
    Ref<Image> _islandIconBackground;
    Ref<Image> _islandDiorama;
    List<Ref<Label>> _islandNameLabels;
    List<Ref<Label>> _evolutionNameLabels;
    List<Ref<GalvoraButton>> _continueAnimatorButtons;
    Ref<Animator> _animator;
    std::string _continueTrigger = "continue";
    Ref<Node> _rayFxParent;
    Ref<Node> _currentFX;
    Ref<INewIslandMenuUIModel> Model;
};

} // namespace game
