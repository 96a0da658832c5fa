/*
 * Looks up the tickets' settings by id and wraps the record in a read-only model, whose getters
 * read straight from it. The wrapper shares the record instead of copying its numbers.
 */
#include "game/features/minigames/tickets/MinigamesTicketsDataProvider.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/tickets/MinigameTicketsGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

// The record must not be null, as the getters use it without a check; GetStaticModel makes sure of
// that.
MinigameTicketsStaticModel::MinigameTicketsStaticModel(Ref<MinigameTicketsGameStaticModel> record)
    : _record(std::move(record)) {}

int MinigameTicketsStaticModel::MaxTickets() const {
    return _record->max_tickets;
}

int MinigameTicketsStaticModel::InitialTickets() const {
    return _record->initial_tickets;
}

int MinigameTicketsStaticModel::NewTicketTime() const {
    return _record->new_ticket_time;
}

int MinigameTicketsStaticModel::GenerationAmount() const {
    return _record->generation_amount;
}

int MinigameTicketsStaticModel::MaxGenerationCap() const {
    return _record->max_generation_cap;
}

DESCRIBE(MinigamesTicketsDataProvider) {
    INJECT(_staticModel);
}

// An unknown id is logged and gives null, so callers have to check the result.
Ref<IMinigameTicketsStaticModel> MinigamesTicketsDataProvider::GetStaticModel(const std::string& id) const {
    const Ref<MinigameTicketsGameStaticModel> record = _staticModel->minigameTickets.GetOr(id);
    if (!record) {
        Debug::LogError("STATIC MODEL for " + id + " not found!");
        return nullptr;
    }
    return New<MinigameTicketsStaticModel>(record);
}

} // namespace game
