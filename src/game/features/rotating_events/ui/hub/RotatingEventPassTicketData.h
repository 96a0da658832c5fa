/*
 * Ties a pass ticket to one tier, whose id decides all its answers.
 */
#pragma once

#include "game/features/prizes/ui/PassTicketWidgetUIModel.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace game {

/// The ticket at the head of a tier's prizes.
class RotatingEventPassTicketData : public IPassTicketData, public RotatingEventUIModel {
public:
    explicit RotatingEventPassTicketData(std::string tierId) : _tierId(std::move(tierId)) {}

    std::string TierId() const override { return _tierId; }
    std::string InAppId() const override;
    // Both conditions are needed: the free ticket is never for sale, and the premium one stops
    // being so once the pass is owned.
    bool CanBeBought() const override { return IsPremium() && !CurrentEvent().HasPremiumPass(); }
    int AlertAmount() const override;

private:
    bool IsPremium() const;

    std::string _tierId;
};

} // namespace game
