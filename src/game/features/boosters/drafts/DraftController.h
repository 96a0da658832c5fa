#pragma once

#include "game/park/visitors/vip/VIPTemplates.h"

namespace game {

class GalvoraDraftConfigurationStaticModel;
class IMessageBus;
class ServerTimeController;

class IDraftEventsListener : public virtual Object {
public:
    /// A draft has changed by itself.
    virtual void OnRefreshCandidates() = 0;
};

/// A few offers, drawn at random and drawn anew every few hours. It deals in ids; `DraftController` adds their records.
/// Where too few can be drawn it offers fewer, and never one twice.
class DraftControllerBase : public virtual Object {
public:
    static void Describe(Type<DraftControllerBase>& type);

    virtual void Initialize(const Ref<GalvoraDraftConfigurationStaticModel>& configuration,
                            IDraftEventsListener& listener);
    void Dispose();
    void SubscribeToEvents();

    /// The amount of each candidate, in the order of the offer.
    const Map<std::string, int>& GetSaveCandidates() const { return _candidates; }
    /// Skips the ids that the tables no longer have.
    void LoadCandidates(const Map<std::string, int>& candidates);

    void GenerateCandidates(int candidateType = -1) { Deal(/*avoided=*/{}); }
    /// Like `GenerateCandidates`, but keeps none of the old ones while there are others.
    void RerollAllCandidates() { Deal(_candidates.Keys()); }

    /// Negative when it is overdue.
    int SecondsLeftForNextAutoReroll() const;
    int RerollPrice() const;

    int LastResetTimeStamp = 0;

protected:
    /// What may be drawn for a place of the offer.
    virtual List<std::string> PoolFor(int place) const = 0;
    virtual bool IsKnown(const std::string& id) const = 0;
    virtual int DrawAmount(const std::string& id) const { return 1; }
    virtual void RerollAutomatically() { GenerateCandidates(); }
    /// Replaces the candidates that have lost their use, and answers whether there were any.
    virtual bool RerollUseless() { return false; }

    /// Puts another of its pool in a candidate's place. Without another it stays, unless the pool lacks it too.
    void Reroll(const std::string& id, const List<std::string>& pool);

    Map<std::string, int> _candidates;

private:
    void Deal(const List<std::string>& avoided);
    void OnSecondElapsed();

    Inject<IMessageBus> _messageBus;
    Inject<ServerTimeController> _timeController;
    Ref<GalvoraDraftConfigurationStaticModel> _configuration;
    Weak<IDraftEventsListener> _listener;
};

template <class Record>
class DraftController : public DraftControllerBase {
public:
    List<Ref<Record>> GetCandidates() const {
        return _candidates.Keys().Select([this](const std::string& id) { return Find(id); });
    }

    /// 0 for one that is not on offer.
    int GetCandidateAmount(const Record& candidate) const { return _candidates.GetOr(candidate.id); }

protected:
    virtual Ref<Record> Find(const std::string& id) const = 0;
    bool IsKnown(const std::string& id) const final { return Find(id) != nullptr; }
};

} // namespace game
