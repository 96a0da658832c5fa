#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IFakeRankingNickService;
class INickMenuUIModel;
class RotatingEventRankingService;
class WaitingService;

/// What the menu asks of the server.
class INickMenuUIService : public virtual Object {
public:
    virtual Ref<INickMenuUIModel> GetMenuUIModel() const = 0;
    /// Another one each time.
    virtual std::string SuggestNick() const = 0;
    /// Closes the menu when the server accepts the nick.
    virtual void SetNick(const std::string& nick) = 0;
};

/// Sends the nick from behind the waiting popup.
class NickMenuUIService : public INickMenuUIService {
public:
    static void Describe(Type<NickMenuUIService>& type);

    Ref<INickMenuUIModel> GetMenuUIModel() const override;
    std::string SuggestNick() const override;
    void SetNick(const std::string& nick) override;

private:
    void OnNickAccepted();
    void OnNickRefused();

    Inject<WaitingService> _waitingService;
    Inject<Container> _diContainer;
    Inject<RotatingEventRankingService> _rankingService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IFakeRankingNickService> _nicks;
};

} // namespace game
