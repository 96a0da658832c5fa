#pragma once

#include "game/ui/widgets/notifications/NotificationsWidgetController.h"

namespace engine {
class Sprite;
}

namespace game {

class DraftBoosterSystem;
class GalvoraItemStaticModel;
class GalvoraUISystem;
class IAssetProvider;
class MarketGameStaticModel;

/// Announces on the HUD what the player has used.
class INotificationsUIService : public virtual Object {
public:
    /// Only boosters and times without ads are announced.
    virtual void ShowItemUsedNotification(const std::string& itemId, int duration) = 0;
};

/// What a notification says.
class NotificationWidgetModel : public INotificationWidgetModel {
public:
    NotificationWidgetModel(Ref<Sprite> icon, std::string title, std::string description, int showDuration);

    Ref<Sprite> Icon() const override;
    std::string Title() const override { return _title; }
    std::string Description() const override { return _description; }
    int ShowDuration() const override { return _showDuration; }

private:
    Ref<Sprite> _icon;
    std::string _title;
    std::string _description;
    int _showDuration;
};

/// Writes the notifications from the table of items.
class NotificationsUIService : public INotificationsUIService {
public:
    static void Describe(Type<NotificationsUIService>& type);

    void ShowItemUsedNotification(const std::string& itemId, int duration) override;

private:
    void Show(const GalvoraItemStaticModel& item, const std::string& title, const std::string& description,
              int duration);

    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
