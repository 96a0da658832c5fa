#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Button;
class CanvasGroup;
class Image;
class Sprite;
} // namespace engine

namespace game {

/// Hears how a survey ends.
class ISurveyPopupEventsListener : public virtual Object {
public:
    virtual void OnOptionSelected(const std::string& option) = 0;
    virtual void OnPopupClosed() = 0;
};

class ISurveyPopupMenu : public virtual Object {
public:
    virtual void Initialize(const Ref<ISurveyPopupEventsListener>& listener) = 0;
    /// Without one picture for each of its answers it shows nothing, counts as closed, and answers false.
    virtual bool Show(List<Ref<Sprite>> textures) = 0;
    virtual void Hide() = 0;
    virtual void Dispose() = 0;
};

/// One answer: a picture, which answers with its name when it is tapped.
class SurveyPopupBannerWidget : public Component {
public:
    static void Describe(Type<SurveyPopupBannerWidget>& type);

    void Bind(const Ref<Sprite>& texture, const Action<const std::string&>& callback);
    void Dispose();

private:
    Ref<Image> _image;
    Ref<Button> _button;
    Action<const std::string&> _selectionCallback;
};

/// The question, with its answers in a random order, and then the thanks. It is not on the stack of menus.
class SurveyPopupMenu : public Component, public ISurveyPopupMenu {
public:
    static void Describe(Type<SurveyPopupMenu>& type);

    void Initialize(const Ref<ISurveyPopupEventsListener>& listener) override;
    bool Show(List<Ref<Sprite>> textures) override;
    void Hide() override;
    void Dispose() override;

private:
    void OnAnswer(const std::string& option);
    Sequence RestartSequence();

    Ref<CanvasGroup> _content;
    Ref<Node> _background;
    Ref<Button> _closeButton;
    Ref<Node> _body;
    Ref<Node> _bannersContainer;
    Ref<CanvasGroup> _thanksPopup;
    List<Ref<SurveyPopupBannerWidget>> _widgets;

    Weak<ISurveyPopupEventsListener> _dispatcher;
    Sequence _sequence;
};

} // namespace game
