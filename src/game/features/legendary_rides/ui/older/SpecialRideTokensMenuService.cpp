/*
 * Gives the tokens menu a before and after view of one ride. The service creates a ride model for
 * the id and wraps it with the number of tokens just received. The old level and tokens are worked
 * out once, in the constructor, while the new ones are read from the ride at each call.
 */
#include "engine/render/sprites/Sprite.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/features/legendary_rides/ui/older/ISpecialRideTokensMenuService.h"
#include "game/ui/UIServices.h"

namespace game {

class SpecialRideTokensMenuModel : public ISpecialRideTokensMenuModel {
public:
    SpecialRideTokensMenuModel(const Ref<SpecialRideUIModel>& ride, int tokensReceived) : _ride(ride) {
        // Works back from the ride's present state by the tokens received, and writes the outcome
        // into the two old fields.
        ride->TokenEntity().CalculatePreviousData(tokensReceived, _oldLevel, _oldTokens);
        // The index is the level being left, so entry 0 is the price of unlocking and a ride with
        // 3 levels has entries 0 to 2.
        for (int level = 0; level < ride->TotalLevels(); ++level) {
            _maxTokensPerLevel.Add(ride->TokensToLeave(level));
        }
    }

    std::string RideName() const override { return _ride->RideName(); }
    Ref<Sprite> RideIllustration() const override { return _ride->RideIcon(); }
    // This is the token's icon, shown on the progress bar. The ride's own icon is served as the
    // illustration.
    Ref<Sprite> RideIcon() const override { return _ride->TokenIcon(); }
    int OldLevel() const override { return _oldLevel; }
    int OldTokentsAmount() const override { return _oldTokens; }
    int OldMaxTokensAmount() const override { return MaxTokensOf(_oldLevel); }
    int NewLevel() const override { return _ride->Level(); }
    int NewTokentsAmount() const override { return _ride->TokensCurrentLevel(); }
    int NewMaxTokensAmount() const override { return MaxTokensOf(NewLevel()); }
    bool NewLevelIsMaxLevel() const override { return _ride->IsAtMaxLevel(); }
    List<int> MaxTokensPerLevel() const override { return _maxTokensPerLevel; }

private:
    // A ride at its top level has no next target and so no entry: with 3 levels, level 3 gives 0.
    int MaxTokensOf(int level) const { return _maxTokensPerLevel.HasIndex(level) ? _maxTokensPerLevel[level] : 0; }

    Ref<SpecialRideUIModel> _ride;
    int _oldLevel = 0;
    int _oldTokens = 0;
    List<int> _maxTokensPerLevel;
};

class SpecialRideTokensMenuService : public ISpecialRideTokensMenuService {
public:
    static void Describe(Type<SpecialRideTokensMenuService>& type) { INJECT(_diContainer); }

    Ref<ISpecialRideTokensMenuModel> GetSpecialRideTokensMenuModel(const std::string& rideId,
                                                                   int lastTokensReceived) const override {
        return New<SpecialRideTokensMenuModel>(_diContainer->Create<SpecialRideUIModel>(rideId), lastTokensReceived);
    }

private:
    Inject<Container> _diContainer;
};
REGISTER(SpecialRideTokensMenuService);
BIND_UI_SERVICE(ISpecialRideTokensMenuService, SpecialRideTokensMenuService);

} // namespace game
