#pragma once

#include "game/ui/menus/PopupMenu.h"
#include "game/ui/widgets/base/BaseWidget.h"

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

/// The game's pages, in the order in which they are listed.
class SocialMediaSettings : public virtual Object {
public:
    static void Describe(Type<SocialMediaSettings>& type);

    List<SocialMediaModel> socialMediaModels;
};

/// What a link button shows and opens.
struct SocialMediaWidgetModel {
    Ref<Sprite> Icon;
    std::string Name;
    std::string Url;
};

class ISocialMediaWidgetEventsListener : public virtual Object {
public:
    virtual void OnSocialMediaWidgetClicked(const SocialMediaWidgetModel& model) = 0;
};

/// A button that links to one page.
class SocialMediaWidget : public BaseWidgetOf<ByValue<SocialMediaWidgetModel>, ISocialMediaWidgetEventsListener> {
public:
    static void Describe(Type<SocialMediaWidget>& type);

protected:
    void RefreshInternal() override;

private:
    void OnClicked() { _listener->OnSocialMediaWidgetClicked(_model); }

    Ref<Image> _icon;
    Ref<Label> _nameLabel;
};

/// Lists the game's pages on the social networks.
class SocialMediaPopup : public PopupMenu, public ISocialMediaWidgetEventsListener {
public:
    static void Describe(Type<SocialMediaPopup>& type);

    void OnSocialMediaWidgetClicked(const SocialMediaWidgetModel& model) override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;

private:
    Ref<SocialMediaSettings> _settings;
    Ref<SocialMediaWidget> _buttonPrefab;
    Ref<Node> _buttonsParent;
    List<Ref<SocialMediaWidget>> _buttons;
};

} // namespace game
