/*
 * Finds the binding that fits a class, makes its object and writes it into the members that ask
 * for it. `Add` lists a binding under its classes, `FindMatch` picks one here or in a parent, and
 * `Produce` and `Fill` call each other until an object has what it needs. An `InjectionBatch`,
 * shared by the containers of a run, holds `OnInject` back until the outermost call ends. `Build`
 * belongs after the bindings, `Tick` calls what it gathered, and `Dispose` empties the container.
 */
#include "engine/core/Container.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"

#include <cctype>
#include <deque>
#include <unordered_map>
#include <unordered_set>

namespace engine {

namespace {

/// The objects that are being injected together, across containers. None hears `OnInject` before all are filled, and
/// then an object hears it after those that it depends on.
struct InjectionBatch {
    // Runs may nest, and only the outermost one ends the batch. It is left even when `work`
    // throws, or `depth` would never return to 0 and no later object would hear `OnInject`.
    template <class Work>
    static void Run(Work work) {
        InjectionBatch& batch = PerRun<InjectionBatch>();
        ++batch.depth;
        try {
            work();
        } catch (...) {
            batch.Leave();
            throw;
        }
        batch.Leave();
    }

    void Leave() {
        if (--depth > 0) {
            return;
        }
        // Moved out first, since an `OnInject` may inject more objects. `depth` is 0 by then, so
        // those form a batch of their own and hear it before the rest of this list.
        for (const Ref<Object>& object : std::exchange(filled, {})) {
            if (object) {
                Guarded("OnInject", [&] { object->OnInject(); });
            }
        }
    }

    int depth = 0;
    // Residents of a `Build` that still wait, each with the container that must fill it. Whoever
    // takes an entry out does the filling.
    std::unordered_map<Object*, Container*> unfilled;
    std::vector<Ref<Object>> filled;
};

struct AppContainer : EngineService {
    void OnShutdown() override { container.Dispose(); }
    void OnPhase(FramePhase phase) override {
        if (phase == FramePhase::Update) {
            container.Tick();
        }
    }

    Container container;
};

// `IClock` passes, `Item` fails on its second letter and `IO` is too short. The cast is there
// because `isupper` is undefined for negative characters.
bool IsInterfaceName(const std::string& name) {
    return name.size() > 2 && name[0] == 'I' && std::isupper(static_cast<unsigned char>(name[1]));
}

} // namespace

/// A binding as one of its classes sees it. Injection is frequent, so the cast of its single object is remembered.
struct Container::Match {
    Binding* binding;
    // `cast` may be used only while this handle still finds its object, which it does not keep
    // alive.
    Handle<Hold::Watch> castOf;
    void* cast = nullptr;
};

// Bindings and matches lie in deques because others keep pointers to them: adding at the end
// leaves those valid, where a vector could move its elements.
struct Container::State {
    std::deque<Binding> bindings;
    std::unordered_map<const std::type_info*, std::deque<Match>> matches;
    std::unordered_set<Binding*> built;
    List<Ref<Object>> made;
    List<Ref<ITickable>> tickables;
    List<Ref<IDisposable>> disposables;
};

// A known class also lets `ReportMissingBindings` check its members in advance, and makes
// `Produce` note a single object in `made`, so that `Dispose` ends it.
Binding& Binding::MadeBy(const std::type_info& type, Ref<Object> (*make)()) {
    _class = &type;
    _make = [make](Container&) { return make(); };
    return *this;
}

// With `_class` and `_make` cleared, `Produce` hands out the instance as it is.
Binding& Binding::ToInstance(const Ref<Object>& instance) {
    _instance = instance;
    return ToResultOf(nullptr);
}

Binding& Binding::ToResultOf(std::function<Ref<Object>(Container&)> make) {
    _class = nullptr;
    _make = std::move(make);
    return *this;
}

Binding& Binding::Eager() {
    _isEager = true;
    return *this;
}

Binding& Binding::Transient() {
    _isTransient = true;
    return *this;
}

Binding& Binding::WithId(std::string id) {
    _id = std::move(id);
    return *this;
}

Container::Container(Ref<Container> parent) : _parent(std::move(parent)), _state(std::make_unique<State>()) {
    // The container must not own itself, so this one binding is answered afresh each time.
    Add({&typeid(Container)}).ToResultOf([](Container& self) { return Ref<Object>(self); }).Transient();
}

Container::~Container() {
    Dispose();
}

Container& Container::App() {
    return PerRun<AppContainer>().container;
}

// Each contract gets its own `Match` for the one binding, so `Bind<IReader, IWriter>()` leads both
// to the same object, each with its own cast.
Binding& Container::Add(std::initializer_list<const std::type_info*> contracts) {
    Binding& binding = _state->bindings.emplace_back();
    binding._owner = this;
    for (const std::type_info* contract : contracts) {
        _state->matches[contract].push_back({&binding});
    }
    return binding;
}

Binding& Container::AddWithInterfaces(const std::type_info& type) {
    Binding& binding = Add({&type});
    for (const std::type_info* base : TypeInfo::Of(type).bases) {
        if (base != &type && IsInterfaceName(TypeInfo::Of(*base).name)) {
            _state->matches[base].push_back({&binding});
        }
    }
    return binding;
}

// The binding stays in the deque, because `built` or a match under another class may point to it.
// Without the two fields `Build` neither makes it early nor checks its members.
void Container::Remove(const std::type_info& type) {
    for (const Match& match : _state->matches[&type]) {
        match.binding->_isEager = false;
        match.binding->_class = nullptr;
    }
    _state->matches.erase(&type);
}

// Bindings with an id or an `OnlyInto` do not count here; general ones of the parents do.
bool Container::HasBinding(const std::type_info& type) const {
    return FindMatch(type, {}, nullptr);
}

void Container::Build(const List<Ref<Object>>& residents) {
    const auto injectResidentsAndEagerServices = [&] {
        for (const Ref<Object>& resident : residents) {
            // All residents are registered before any service is made, so a service that needs one
            // gets it filled first. The last loop fills those that nobody asked for.
            PerRun<InjectionBatch>().unfilled.emplace(resident.Get(), this);
        }
        for (Binding& binding : _state->bindings) {
            if (binding._isEager) {
                Guarded("Building a container", [&] { Produce(binding); });
            }
        }
        for (const Ref<Object>& resident : residents) {
            if (PerRun<InjectionBatch>().unfilled.erase(resident.Get())) {
                Fill(*resident);
            }
        }
    };
    List<Ref<Object>> initializables;
    const auto gatherLifecycleServices = [&] {
        initializables = ProduceOwn(typeid(IInitializable));
        for (const Ref<Object>& service : ProduceOwn(typeid(ITickable))) {
            _state->tickables.Add(service.Cast<ITickable>());
        }
        for (const Ref<Object>& service : ProduceOwn(typeid(IDisposable))) {
            _state->disposables.Add(service.Cast<IDisposable>());
        }
    };

    ReportMissingBindings();
    InjectionBatch::Run([&] {
        injectResidentsAndEagerServices();
        gatherLifecycleServices();
    });
    // Marked only after the gathering, because `ProduceOwn` skips what is marked. A later `Build`
    // then gathers just the bindings added since.
    for (Binding& binding : _state->bindings) {
        _state->built.insert(&binding);
    }
    for (const Ref<Object>& service : initializables) {
        Guarded("Initialize", [&] { service.Cast<IInitializable>()->Initialize(); });
    }
}

/// The objects of this container's bindings of a class that an earlier `Build` has not seen.
List<Ref<Object>> Container::ProduceOwn(const std::type_info& type) {
    List<Ref<Object>> objects;
    // Parents are not asked, as their services are gathered by their own `Build`.
    for (const Match& match : _state->matches[&type]) {
        if (!_state->built.contains(match.binding)) {
            Guarded("Building a container", [&] { objects.Add(Produce(*match.binding)); });
        }
    }
    return objects;
}

void Container::ReportMissingBindings() {
    for (const Binding& binding : _state->bindings) {
        if (!binding._class) {
            continue;
        }
        const TypeInfo& owner = TypeInfo::Of(*binding._class);
        for (const Injection& injection : owner.injections) {
            if (injection.type->IsReference() && !FindMatch(*injection.type->type, injection.id, &owner)) {
                ReportMissing(owner, injection);
            }
        }
    }
}

void Container::ReportMissing(const TypeInfo& owner, const Injection& injection) {
    if (!injection.isOptional) {
        Faults::Report(fmt::format("Nothing is bound to {}{}, which {}::{} needs", ClassName(*injection.type->type),
                                   injection.id.empty() ? "" : " '" + injection.id + "'", owner.name, injection.name));
    }
}

// The id must be equal, and an empty one fits only bindings without an id. A binding limited to
// the asking class wins at once, even over a general one found earlier. Two general ones bring the
// count to 2, which is a fault, and the later one is taken. The parent is asked only when nothing
// here fits.
Container::Match* Container::FindMatch(const std::type_info& type, const std::string& id, const TypeInfo* into) const {
    Match* general = nullptr;
    int generalCount = 0;
    if (const auto own = _state->matches.find(&type); own != _state->matches.end()) {
        for (Match& match : own->second) {
            const Binding& binding = *match.binding;
            if (binding._id != id) {
                continue;
            }
            if (!binding._onlyInto) {
                general = &match;
                ++generalCount;
            } else if (into && into->Is(*binding._onlyInto)) {
                return &match;
            }
        }
    }
    if (generalCount > 1) {
        Faults::Report(ClassName(type) + " is bound more than once");
    }
    return general || !_parent ? general : _parent->FindMatch(type, id, into);
}

Ref<Object> Container::Resolve(const std::type_info& type, const std::string& id, bool isOptional) {
    const Match* match = FindMatch(type, id, nullptr);
    if (!match && !isOptional) {
        throw Error("Nothing is bound to {}", ClassName(type));
    }
    Ref<Object> object;
    if (match) {
        InjectionBatch::Run([&] { object = Produce(*match->binding); });
    }
    return object;
}

Ref<Object> Container::Produce(Binding& binding) {
    // The container that holds the binding fills the object, so a service of the app gets the
    // app's bindings even when a scene asks for it first.
    Container& owner = *binding._owner;
    if (binding._instance || !binding._make) {
        // A component of the scene that is being built: fill it now, so that it is told before those who need it.
        if (const auto resident = PerRun<InjectionBatch>().unfilled.extract(binding._instance.Get())) {
            resident.mapped()->Fill(*binding._instance);
        }
        return binding._instance;
    }

    const Ref<Object> object = binding._make(owner);
    if (!binding._isTransient) {
        // Stored before it is filled: when A needs B and B needs A, filling B finds this A instead
        // of making another one without end.
        binding._instance = object;
        if (binding._class) {
            owner._state->made.Add(object);
        }
    }
    if (object) {
        owner.Fill(*object);
    }
    return object;
}

void Container::InjectInto(Object& object) {
    InjectionBatch::Run([&] { Fill(object); });
}

void Container::InjectInto(const List<Ref<Object>>& objects) {
    InjectionBatch::Run([&] {
        for (const Ref<Object>& object : objects) {
            Fill(*object);
        }
    });
}

void Container::Fill(Object& object) {
    const TypeInfo& type = TypeInfo::Of(object);
    char* address = static_cast<char*>(AddressOf(object));
    for (const Injection& injection : type.injections) {
        Guarded(type.name, [&] { FillMember(type, injection, address + injection.offset); });
    }
    // Added after its members have been filled. If A needs a new B, the list reads B, A, and B
    // hears `OnInject` first.
    PerRun<InjectionBatch>().filled.emplace_back(object);
}

void Container::FillMember(const TypeInfo& owner, const Injection& injection, void* member) {
    const ValueType& type = *injection.type;
    if (type.IsSequence()) {
        // Cleared first, so injecting an object again does not double its list. This container's
        // objects come before its parents', and finding none is no fault.
        type.clear(member);
        for (Container* container = this; container; container = container->_parent.Get()) {
            for (const Match& match : container->_state->matches[type.element->type]) {
                const Ref<Object> object = Produce(*match.binding);
                type.element->SetReference(type.add(member, nullptr), object.Get());
            }
        }
        return;
    }

    Match* match = FindMatch(*type.type, injection.id, &owner);
    // Skips `Produce` for an object that was cast before and still lives. The member is written as
    // an owning handle, so other kinds must go through `SetReference`.
    if (match && match->castOf && type.kind == ValueType::Kind::Ref) {
        *static_cast<Handle<Hold::Own>*>(member) = {match->cast, match->castOf.GetLifetime()};
        return;
    }
    const Ref<Object> object = match ? Produce(*match->binding) : nullptr;
    if (!object) {
        ReportMissing(owner, injection);
        return;
    }
    if (!type.SetReference(member, object.Get())) {
        ThrowBadCast(object.Get(), *type.type);
    }
    // Only an object that the binding keeps may be remembered. A transient one leaves `_instance`
    // empty and fails this test, so the next member gets a new object.
    if (object == match->binding->_instance) {
        match->cast = type.cast(object.Get());
        match->castOf = {nullptr, object.GetLifetime()};
    }
}

void Container::Tick() {
    // `Count` is asked each time, because a `Tick` may build or dispose this container: added
    // services are still reached, and an emptied list ends the loop.
    for (int index = 0; index < _state->tickables.Count(); ++index) {
        if (const Ref<ITickable> service = _state->tickables[index]) {
            Guarded("Tick", [&] { service->Tick(); });
        }
    }
}

void Container::Dispose() {
    // Taken off the list before the call, so a nested `Dispose` does not call the same entry
    // again.
    while (!_state->disposables.IsEmpty()) {
        if (const Ref<IDisposable> service = _state->disposables.TakeLast()) {
            Guarded("Dispose", [&] { service->Dispose(); });
        }
    }
    // Transient objects, given instances and results of functions are not in `made`. The reset
    // afterwards drops the bindings too, so a second call finds nothing to do.
    for (const Ref<Object>& service : _state->made) {
        if (service) {
            Retire(*service);
        }
    }
    *_state = {};
}

} // namespace engine
