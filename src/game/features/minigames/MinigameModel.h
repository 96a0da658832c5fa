/*
 * Separates what is fixed for a kind of minigame from what identifies one instance of it. A
 * MinigameModel holds its own id and refers to an IMinigameStaticModel, whose implementation reads
 * a MinigameGameStaticModel record. Users work with the two interfaces and so do not depend on the
 * layout of the record.
 */
#pragma once

#include "game/Game.h"

namespace game {

class MinigameGameStaticModel;

/// A kind of minigame. Its lists go by difficulty.
class IMinigameStaticModel : public virtual Object {
public:
    // The template's id. The controller factory compares it with the known kinds to choose the
    // class of the controller.
    virtual std::string Id() const = 0;
    virtual std::string VisualTemplateName() const = 0;
    virtual const List<int>& DifficultyProgress() const = 0;
    virtual const List<float>& DifficultyGamePointsAmount() const = 0;
    // One number for all difficulties, unlike the lists around it.
    virtual int TicketCostPerTry() const = 0;
    /// The currency of its own tickets.
    virtual std::string ResourceCostType() const = 0;
    virtual const List<int>& PowerupGems() const = 0;
};

class MinigameStaticModel : public IMinigameStaticModel {
public:
    // The record must not be null, since each getter reads through it without a check.
    explicit MinigameStaticModel(Ref<MinigameGameStaticModel> record);

    std::string Id() const override;
    std::string VisualTemplateName() const override;
    const List<int>& DifficultyProgress() const override;
    const List<float>& DifficultyGamePointsAmount() const override;
    int TicketCostPerTry() const override;
    std::string ResourceCostType() const override;
    const List<int>& PowerupGems() const override;

private:
    Ref<MinigameGameStaticModel> _record;
};

/// One minigame of an event.
class IMinigameModel : public virtual Object {
public:
    /// The template's id, "_" and the event's.
    virtual std::string Id() const = 0;
    virtual Ref<IMinigameStaticModel> StaticModel() const = 0;
};

class MinigameModel : public IMinigameModel {
public:
    MinigameModel(std::string id, Ref<IMinigameStaticModel> staticModel);

    std::string Id() const override { return _id; }
    Ref<IMinigameStaticModel> StaticModel() const override;

private:
    // Differs from the static model's id: the template DUCKS with the suffix 7 gives DUCKS_7 here,
    // while StaticModel()->Id() stays DUCKS.
    std::string _id;
    Ref<IMinigameStaticModel> _staticModel;
};

} // namespace game
