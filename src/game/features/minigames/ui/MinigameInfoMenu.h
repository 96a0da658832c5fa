#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace game {

class IMinigamesEventsListener;

/// The page that explains one minigame, or the arcade.
class MinigameInfoMenuContent : public Component {
public:
    static void Describe(Type<MinigameInfoMenuContent>& type);

    std::string id;
};

/// How a minigame is played.
class MinigameInfoMenu : public PopupMenu {
public:
    static void Describe(Type<MinigameInfoMenu>& type);

    /// A template's id, or `GENERAL_ID`.
    void SetData(const std::string& minigameId) { _minigameId = minigameId; }
    void Refresh() override;
    void OnCloseButtonClicked() override;

protected:
    void InitializeInternal() override;
    void PreShow() override;

private:
    Inject<IMinigamesEventsListener> _eventsListener;
    List<Ref<MinigameInfoMenuContent>> _gameContents;
    std::string _minigameId;
};

} // namespace game
