#pragma once

#include "game/features/season_pass/SeasonPassRewardStaticModel.h"

namespace game {

class GachaPrizesModel;

/// A reward of a pass.
class RewardModel : public virtual Object {
public:
    explicit RewardModel(const Ref<SeasonPassRewardStaticModel>& staticModel) : StaticModel(staticModel) {}

    int Goal() const { return StaticModel->goal; }
    bool IsPremium() const { return StaticModel->isPremium; }
    bool IsElite() const { return StaticModel->isElite; }

    const Ref<SeasonPassRewardStaticModel> StaticModel;
};

/// Claims one reward from the server.
class IRewardController : public virtual Object {
public:
    using Prizes = List<Ref<GachaPrizesModel>>;
    using OnClaimed = Action<Prizes>;

    virtual Ref<RewardModel> Model() const = 0;
    const std::string& Id() const { return Model()->StaticModel->id; }
    int Goal() const { return Model()->Goal(); }
    bool IsPremium() const { return Model()->IsPremium(); }
    bool IsElite() const { return Model()->IsElite(); }
    bool IsOfTier(const std::string& tierId) const;

    /// Grants the prizes as soon as the server answers. Presenting them is up to the caller.
    virtual void Claim(const std::string& passId, const OnClaimed& onSuccess, const Action<>& onFailure) = 0;
    virtual void Present(const Prizes& prizes) = 0;
};

} // namespace game
