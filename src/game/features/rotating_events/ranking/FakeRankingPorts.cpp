/*
 * Supplies the rankings with all they ask of the rest of the game: table rows, names, score curves
 * and an event listener. The repository looks up a row by id and wraps it in a small read-only
 * model. The settings service takes the final score from such a model and the curve from the
 * settings asset, and multiplies the two. Nicks are drawn from the same asset. Consumers see only
 * interfaces, which the installer at the end ties to these classes.
 */
#include "game/features/rotating_events/ranking/FakeRankingPorts.h"

#include "engine/scene/Assets.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/FakeRankingBotGameStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {
namespace {

/// The settings of a ranking, over their row.
class FakeRankingStaticModel : public IFakeRankingStaticModel {
public:
    // The row must not be null, since the getters use it unchecked; the repository makes a model
    // only after it has found a row.
    explicit FakeRankingStaticModel(Ref<FakeRankingGameStaticModel> row) : _row(std::move(row)) {}

    int RankingSize() const override { return _row->ranking_size; }
    List<Range<int>> DifficultyRanges() const override { return _row->DifficultyRanges(); }

    // The row keeps one list of kinds for each difficulty range, so the factor is first turned
    // into the index of its range.
    List<std::string> GetBotsByDifficulty(int difficultyFactor) const override {
        return ArrayUtils::SafeGet(_row->bots, RangeOf(difficultyFactor));
    }

    // The amounts run parallel to the kinds: the range comes first, then the kind's place within
    // it. With ranges 1 to 10 and 11 to 20, factor 15 and the second kind of that range read
    // `bot_amounts[1][1]`.
    int GetBotsAmountByDifficulty(const std::string& botId, int difficultyFactor) const override {
        return ArrayUtils::SafeGet(_row->bot_amounts, RangeOf(difficultyFactor),
                                   GetBotsByDifficulty(difficultyFactor).IndexOf(botId));
    }

private:
    int RangeOf(int difficultyFactor) const {
        const List<Range<int>> ranges = DifficultyRanges();
        const int index =
            ranges.FindIndex([&](const Range<int>& range) { return range.ContainsValue(difficultyFactor); });
        // FindIndex reports no match as a negative index, which becomes the last range: index 2 of
        // three, even for a factor below the first range. Without ranges the result is -1.
        return index < 0 ? ranges.Count() - 1 : index;
    }

    Ref<FakeRankingGameStaticModel> _row;
};

/// A kind of rival, over its row.
class FakeRankingBotStaticModel : public IFakeRankingBotStaticModel {
public:
    explicit FakeRankingBotStaticModel(Ref<FakeRankingBotGameStaticModel> row) : _row(std::move(row)) {}

    Range<float> Multiplier() const override { return _row->Multiplier(); }
    double AverageFinalScore() const override { return _row->average_final_score; }
    Range<int> DelayToUpdateInSeconds() const override { return _row->DelayToUpdateInSeconds(); }

private:
    Ref<FakeRankingBotGameStaticModel> _row;
};

/// Nothing in the park follows the rankings: the menus read them when they open.
class FakeRankingEventsEmitter : public IFakeRankingEventsEmitter {
public:
    void OnRankingCreated(const std::string& id) override {}
    void OnRankingDeleted(const std::string& id) override {}
    void OnRankingUpdated(const std::string& id) override {}
};

} // namespace

void FakeRankingSettings::BotSetting::Describe(Type<BotSetting>& type) {
    FIELDS(id, curve);
}

using BotSetting = FakeRankingSettings::BotSetting;
REGISTER(BotSetting);

DESCRIBE(FakeRankingSettings) {
    FIELDS(bots, names);
}

// Checks first whether the kind has an entry, then searches once more by the id that was settled
// on. A kind without its own entry thus shares the "default" curve.
FakeRankingSettings::BotSetting FakeRankingSettings::FindBotSetting(const std::string& botId) const {
    const bool hasOwn = bots.Any([&](const BotSetting& bot) { return bot.id == botId; });
    const std::string id = hasOwn ? botId : FakeRankingConstants::DEFAULT_SETTINGS;
    return bots.FindOrDefault([&](const BotSetting& bot) { return bot.id == id; });
}

/// Reads the park's tables.
class FakeRankingRepository : public IFakeRankingRepository {
public:
    static void Describe(Type<FakeRankingRepository>& type) { INJECT(_staticModel); }

    // A missing row becomes null here and not a model around nothing, so callers have to check the
    // result. Each call makes a new model.
    Ref<IFakeRankingBotStaticModel> GetBotStaticModel(const std::string& id) const override {
        const Ref<FakeRankingBotGameStaticModel> row = _staticModel->GetFakeRankingBot(id);
        return row ? New<FakeRankingBotStaticModel>(row) : nullptr;
    }

    Ref<IFakeRankingStaticModel> GetRankingStaticModel(const std::string& id) const override {
        const Ref<FakeRankingGameStaticModel> row = _staticModel->GetFakeRankingSettings(id);
        return row ? New<FakeRankingStaticModel>(row) : nullptr;
    }

private:
    Inject<MarketGameStaticModel> _staticModel;
};
REGISTER(FakeRankingRepository);

/// Draws from the names in the settings.
class FakeRankingNickService : public IFakeRankingNickService {
public:
    static void Describe(Type<FakeRankingNickService>& type) { INJECT(_userModel); }

    std::string GetUserNick() const override { return _userModel->nick.Value(); }

    // With more names than asked for, each drawn name leaves the local list: 3 nicks from 5 names
    // draw from 5, then 4, then 3. Otherwise, and also when the counts are equal, the list stays
    // whole and a name may come again. The number is padded to four digits, so 42 becomes "0042".
    List<std::string> GetFakeNicks(int amount) const override {
        constexpr int NumberLimit = 9999;
        List<std::string> names = Split(Assets::Settings<FakeRankingSettings>()->names, ',');
        const bool hasEnough = names.Count() > amount;

        List<std::string> nicks;
        while (nicks.Count() < amount) {
            const int drawn = Random::Range(0, names.Count());
            const std::string name = hasEnough ? names.TakeAt(drawn) : names[drawn];
            nicks.Add(fmt::format("{}#{:04}", name, Random::Range(0, NumberLimit)));
        }
        return nicks;
    }

private:
    Inject<UserModel> _userModel;
};
REGISTER(FakeRankingNickService);

/// Follows the curves in the settings.
class FakeRankingSettingsService : public IFakeRankingSettingsService {
public:
    static void Describe(Type<FakeRankingSettingsService>& type) { INJECT(_repository, _rotatingEvents); }

    // The final score times the curve's share: 1000 points and a share of 0.3 give 300. A kind
    // without a row scores 0.
    double GetAverageScoreForBot(const std::string& botId, float rotatingEventPercentTime) const override {
        const Ref<IFakeRankingBotStaticModel> bot = _repository->GetBotStaticModel(botId);
        const Curve curve = Assets::Settings<FakeRankingSettings>()->FindBotSetting(botId).curve;
        return bot ? bot->AverageFinalScore() * curve.Evaluate(rotatingEventPercentTime) : 0;
    }

    double GetAverageScoreForBotNow(const std::string& botId) const override {
        // This has to come first, because the controller is dereferenced right below.
        if (!_rotatingEvents->hasEvent()) {
            return 0;
        }
        const RotatingEventBaseController& event = *_rotatingEvents->eventController();
        // The length is the distance between both times, and at least 1 so that the division
        // holds. With 400 to the finish and -600 to the start it is 1000, and the share passed is
        // 1 - 0.4 = 0.6. The casts keep the fraction that an integer division would drop.
        const int length = std::max(event.timeToFinish() - event.timeToStart(), 1);
        return GetAverageScoreForBot(botId, 1 - static_cast<float>(event.timeToFinish()) / static_cast<float>(length));
    }

private:
    Inject<IFakeRankingRepository> _repository;
    Inject<RotatingEventsService> _rotatingEvents;
};
REGISTER(FakeRankingSettingsService);

// The settings service has the repository injected by its interface, so that binding is needed
// even where nobody else asks for it.
void FakeRankingServicesInstaller::InstallBindings(Container& container) {
    container.Bind<IFakeRankingRepository>().To<FakeRankingRepository>();
    container.Bind<IFakeRankingNickService>().To<FakeRankingNickService>();
    container.Bind<IFakeRankingSettingsService>().To<FakeRankingSettingsService>();
    container.Bind<IFakeRankingEventsEmitter>().To<FakeRankingEventsEmitter>();
}

} // namespace game
