/*
 * Lets the ranking's code read a kind of rival through an interface, without knowing the table row
 * behind it.
 */
#pragma once

#include "game/base/kernel/collections/Range.h"

namespace game {

class FakeRankingBotGameStaticModel;

/// A kind of rival.
class IFakeRankingBotStaticModel : public virtual Object {
public:
    virtual Range<float> Multiplier() const = 0;
    virtual double AverageFinalScore() const = 0;
    virtual Range<int> DelayToUpdateInSeconds() const = 0;
};

/// A kind of rival, over its row.
class FakeRankingBotStaticModel : public IFakeRankingBotStaticModel {
public:
    explicit FakeRankingBotStaticModel(Ref<FakeRankingBotGameStaticModel> row);

    Range<float> Multiplier() const override;
    double AverageFinalScore() const override;
    Range<int> DelayToUpdateInSeconds() const override;

private:
    // Keeps the row alive as long as this object; the getters read it anew on each call.
    Ref<FakeRankingBotGameStaticModel> _row;
};

} // namespace game
