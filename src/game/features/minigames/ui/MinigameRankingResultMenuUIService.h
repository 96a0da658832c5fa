/*
 * Declares what the ranking result popup needs: a model of the result and the service that hands
 * it out. The popup sees only the two interfaces, so the source of the data can change without
 * touching it. One model belongs to one minigame, whose id is fixed at construction.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IMinigamesUIService;
class IRankingWidgetUIModel;
class MinigamesUISettings;
class RankingUISettings;

/// The player's final place in a minigame.
class IMinigameRankingResultMenuUIModel : public virtual Object {
public:
    /// A template's id.
    virtual std::string MinigameId() const = 0;
    // The base of the other answers about the result: gradient and trophy follow from its rank,
    // and the existence of rewards from its prizes.
    virtual Ref<IRankingWidgetUIModel> RankingPositionModel() const = 0;
    virtual Ref<Sprite> BackgroundGradient() const = 0;
    virtual Ref<Sprite> TrophyIcon() const = 0;
    virtual Ref<Sprite> MinigameIcon() const = 0;
    virtual Ref<Sprite> MinigameIllustration() const = 0;
    virtual std::string MinigameName() const = 0;
    // Decides three things in the popup: the wording of the result, whether the victory visual is
    // on, and whether closing claims.
    virtual bool HasRewards() const = 0;
};

class MinigameRankingResultMenuUIModel : public IMinigameRankingResultMenuUIModel {
public:
    static void Describe(Type<MinigameRankingResultMenuUIModel>& type);

    explicit MinigameRankingResultMenuUIModel(std::string minigameId);

    std::string MinigameId() const override { return _minigameId; }
    Ref<IRankingWidgetUIModel> RankingPositionModel() const override;
    Ref<Sprite> BackgroundGradient() const override;
    Ref<Sprite> TrophyIcon() const override;
    Ref<Sprite> MinigameIcon() const override;
    Ref<Sprite> MinigameIllustration() const override;
    std::string MinigameName() const override;
    bool HasRewards() const override;

private:
    Inject<RankingUISettings> _rankingSettings;
    Inject<MinigamesUISettings> _minigamesSettings;
    Inject<IMinigamesUIService> _uiService;
    // The model's only state of its own. The rest is looked up through the injected settings and
    // service at each call.
    std::string _minigameId;
};

/// Serves the result of a minigame's ranking.
class IMinigameRankingResultMenuUIService : public virtual Object {
public:
    // Returns a new model per call in the implementation below, so a caller that wants one to last
    // must keep it.
    virtual Ref<IMinigameRankingResultMenuUIModel> GetMenuUIModel(const std::string& minigameId) const = 0;
    /// The ranking has no prizes to claim.
    virtual void ClaimRewards() = 0;
};

class MinigameRankingResultMenuUIService : public IMinigameRankingResultMenuUIService {
public:
    static void Describe(Type<MinigameRankingResultMenuUIService>& type);

    Ref<IMinigameRankingResultMenuUIModel> GetMenuUIModel(const std::string& minigameId) const override;
    void ClaimRewards() override;

private:
    Inject<Container> _container;
};

} // namespace game
