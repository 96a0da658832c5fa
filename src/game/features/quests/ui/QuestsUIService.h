#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IAssetProvider;
class MarketQuestSystem;
class MarketQuestsHelper;

/// Describes one of the player's quests. An unknown id gives 0 or nothing.
class IQuestsUIService : public virtual Object {
public:
    virtual double GetRewardAmount(const std::string& questId) const = 0;
    virtual Ref<Sprite> GetIcon(const std::string& questId) const = 0;
    virtual std::string GetDescription(const std::string& questId) const = 0;
};

/// Answers from the table of quests.
class QuestsUIService : public IQuestsUIService {
public:
    static void Describe(Type<QuestsUIService>& type);

    double GetRewardAmount(const std::string& questId) const override;
    Ref<Sprite> GetIcon(const std::string& questId) const override;
    std::string GetDescription(const std::string& questId) const override;

private:
    Inject<MarketQuestsHelper> _questHelper;
    Inject<MarketQuestSystem> _questSystem;
    Inject<IAssetProvider> _assetProvider;
};

} // namespace game
