#pragma once

#include "game/ui/menus/PopupMenu.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

/// A page of the game on a social network.
struct SocialMediaModel {
    static void Describe(Type<SocialMediaModel>& type);

    Ref<Sprite> socialIcon;
    std::string socialName;
    std::string socialUrl;
};

/// The game's pages, in the order in which they are listed. As long as there are none, the settings don't offer them.
class SocialMediaSettings : public virtual Object {
public:
    static void Describe(Type<SocialMediaSettings>& type);

    List<SocialMediaModel> socialMediaModels;
};

/// What a link button shows and opens.
class ISocialMediaWidgetModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string Url() const = 0;
};

/// The link to a page of the settings.
class SocialMediaWidgetModel : public ISocialMediaWidgetModel {
public:
    explicit SocialMediaWidgetModel(SocialMediaModel page) : _page(std::move(page)) {}

    Ref<Sprite> Icon() const override { return _page.socialIcon; }
    std::string Name() const override { return _page.socialName; }
    std::string Url() const override { return _page.socialUrl; }

private:
    SocialMediaModel _page;
};

class ISocialMediaWidgetEventsListener : public virtual Object {
public:
    virtual void OnSocialMediaWidgetClicked(const ISocialMediaWidgetModel& model) = 0;
};

/// A button that links to one page.
class SocialMediaWidget : public BaseWidgetOf<ISocialMediaWidgetModel, ISocialMediaWidgetEventsListener> {
public:
    static void Describe(Type<SocialMediaWidget>& type);

protected:
    void RefreshInternal() override;

private:
    void OnClicked() { _listener->OnSocialMediaWidgetClicked(*_model); }

    Ref<Image> _icon;
    Ref<Label> _nameLabel;
};

/// Lists the game's pages on the social networks.
class SocialMediaPopup : public PopupMenu, public ISocialMediaWidgetEventsListener {
public:
    static void Describe(Type<SocialMediaPopup>& type);

    void OnSocialMediaWidgetClicked(const ISocialMediaWidgetModel& model) override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;

private:
    Inject<SceneObjectPool> _gameplayPool;
    Ref<SocialMediaSettings> _settings;
    Ref<Node> _buttonsParent;
    PooledWidgets<SocialMediaWidget> _buttons;
};

} // namespace game
