#pragma once

#include "game/base/frameworks/overlay/IGameEditorMenu.h"

namespace game {

class ICallUserController;
class IGameStaticModel;
class IMessageBus;
class IWebCallEngine;
class UserController;
class UserModel;
class UserView;

/// The overlay's page that shows who is logged in and what the server holds for them, and starts over as somebody else.
class PlayerInfoGameEditorMenu : public IGameEditorMenu {
public:
    static PlayerInfoGameEditorMenu& instance();

    std::string name() const override { return "Player"; }
    bool showInMenuBar() const override { return true; }
    void Enable() override;
    void Disable() override;
    void DrawEditor() override;
    void DrawGizmos() override {}

private:
    void ResolveServices();
    void DrawLoginButtons();
    void DrawResources();

    /// The empty id registers a new user.
    void RestartAs(const std::string& userId);

    Vec2 _scrollPosition{0};
    Weak<Container> _container;
    Weak<IWebCallEngine> _webCallEngine;
    Weak<ICallUserController> _callUserController;
    Weak<UserModel> _userModel;
    Weak<IGameStaticModel> gameStaticModel;
    Weak<UserController> _userController;
    Weak<UserView> _userView;
    Weak<IMessageBus> _messageBus;
    bool _collapsibleOpen = false;
    std::string _newLocalUserId;
};

} // namespace game
