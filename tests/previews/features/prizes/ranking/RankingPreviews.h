/*
 * Describes one row of a ranking with values the preview picks, from user name and position to
 * points and prizes.
 */
#pragma once

#include "game/features/prizes/ranking/RankingWidget.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestRankingWidgetUIModel : public IRankingWidgetUIModel {
public:
    bool IsLocalUser() const override { return isLocalUser; }
    eRankingRank Rank() const override { return rank; }
    int Position() const override { return position; }
    std::string UserName() const override { return userName; }
    double Points() const override { return points; }
    double FinalPoints() const override { return finalPoints; }
    List<Ref<IPrizeUIModel>> Prizes() const override { return prizes; }

    bool isLocalUser = false;
    eRankingRank rank = eRankingRank::STANDARD;
    // Starts at 1 rather than 0, and isn't derived from points: rows in a list need their
    // positions written one by one.
    int position = 1;
    std::string userName;
    double points = 0;
    // Separate from points; writing 500 there leaves this at 0.
    double finalPoints = 0;
    List<Ref<IPrizeUIModel>> prizes;
};

} // namespace game
