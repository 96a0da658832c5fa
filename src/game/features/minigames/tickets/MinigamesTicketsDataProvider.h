#pragma once

#include "game/Game.h"

namespace game {

class MarketGameStaticModel;
class MinigameTicketsGameStaticModel;

/// How the arcade's tickets come back.
class IMinigameTicketsStaticModel : public virtual Object {
public:
    virtual int MaxTickets() const = 0;
    /// What an event makes sure of when it starts.
    virtual int InitialTickets() const = 0;
    /// In seconds.
    virtual int NewTicketTime() const = 0;
    /// Only shown: tickets come one at a time.
    virtual int GenerationAmount() const = 0;
    /// For each day.
    virtual int MaxGenerationCap() const = 0;
};

class MinigameTicketsStaticModel : public IMinigameTicketsStaticModel {
public:
    explicit MinigameTicketsStaticModel(Ref<MinigameTicketsGameStaticModel> record);

    int MaxTickets() const override;
    int InitialTickets() const override;
    int NewTicketTime() const override;
    int GenerationAmount() const override;
    int MaxGenerationCap() const override;

private:
    Ref<MinigameTicketsGameStaticModel> _record;
};

/// Finds the tickets' settings in the tables.
class IMinigamesTicketsDataProvider : public virtual Object {
public:
    /// An unknown id is logged, and gives nothing.
    virtual Ref<IMinigameTicketsStaticModel> GetStaticModel(const std::string& id) const = 0;
};

class MinigamesTicketsDataProvider : public IMinigamesTicketsDataProvider {
public:
    static void Describe(Type<MinigamesTicketsDataProvider>& type);

    Ref<IMinigameTicketsStaticModel> GetStaticModel(const std::string& id) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
