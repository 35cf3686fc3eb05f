/*
 * Checks how a container answers requests: which object serves a contract, how identifiers,
 * getters and lists resolve, how constructors and marked methods get their arguments, and what
 * errors say. Start turns each delegate into an installer of its own and starts a container on the
 * test's game. The tests then resolve, instantiate or inject small private classes, which keep
 * what they were given so that it can be compared. Child containers are checked for what they
 * share with their parent and what stays their own.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Core.Injection;

public sealed class ContainerTests : GameTest
{
    private interface IClock;

    private interface IHero;

    private interface IWalker;

    private enum Look
    {
        Day,
        Night,
    }

    private sealed class Clock : IClock;

    private sealed class Hero : IHero, IWalker;

    private sealed class Villain : IHero;

    /// <summary>
    /// One required and two optional parameters: an unbound IClock is an error, while an unbound
    /// IHero or int falls back to its default.
    /// </summary>
    private sealed class Needy(IClock clock, IHero? hero = null, int lives = 3)
    {
        public IClock Clock { get; } = clock;

        public (IHero? Hero, int Lives) Optional { get; } = (hero, lives);
    }

    /// <summary>
    /// Identifiers may be of different types, here an enum value and a string. The list carries
    /// none and so asks for plain bindings only.
    /// </summary>
    private sealed class City([WithId(Look.Night)] IHero night, [WithId("day")] IHero day, IEnumerable<IHero> all)
    {
        public IHero[] Heroes { get; } = [night, day, .. all];
    }

    private class Base
    {
        public List<string> Calls { get; } = [];

        [Inject]
        protected virtual void Construct(IClock clock) => Calls.Add("base");

        [Inject]
        private void ConstructBase(IClock clock) => Calls.Add("own");
    }

    private sealed class Derived : Base
    {
        [Inject]
        protected override void Construct(IClock clock) => Calls.Add("overridden");

        /// <summary>
        /// Shares its name with the override above but has other parameters, so it is a separate
        /// method and is called in addition to it.
        /// </summary>
        [Inject]
        private void Construct(IClock clock, IHero? hero = null) => Calls.Add($"derived {hero is null}");
    }

    private sealed class Broken
    {
        /// <summary>
        /// Kept in one static instance so that tests can tell the very same exception from a
        /// wrapped or copied one.
        /// </summary>
        public static readonly Exception Error = new FormatException("broken");

        public Broken() => throw Error;
    }

    private sealed class First(Second second)
    {
        public Second Second { get; } = second;
    }

    private sealed class Second(First first)
    {
        public First First { get; } = first;
    }

    private sealed class Installer(Action<Bindings> bind) : IInstaller
    {
        public void InstallBindings(Bindings bindings) => bind(bindings);
    }


    [Fact]
    public void One_object_serves_all_its_contracts_and_another_each_request()
    {
        var container = Start(b =>
        {
            b.Bind<Hero>().AsInterfacesAndSelf();
            b.Bind<IClock, Clock>().PerRequest();
        });

        Assert.Same(container.Resolve<Hero>(), container.Resolve<IHero>());
        Assert.Same(container.Resolve<IWalker>(), container.Resolve<IHero>());
        Assert.NotSame(container.Resolve<IClock>(), container.Resolve<IClock>());
        // Clock does not implement IHero. The compiler accepts the binding, so the mismatch has to
        // surface when the container starts.
        Assert.Throws<InvalidOperationException>(() => Start(b => b.Bind<Clock>().As<IHero>()));
    }

    [Fact]
    public void An_identifier_answers_only_requests_that_carry_it()
    {
        var (villain, hero) = (new Villain(), new Hero());
        var container = Start(b =>
        {
            b.BindInstance(villain).As<IHero>().WithId(Look.Night);
            b.BindInstance(hero).As<IHero>().WithId("day");
        });

        Assert.Same(villain, container.Resolve<IHero>(Look.Night));
        // Exactly two heroes: the list parameter of City adds nothing, because both bindings carry
        // an identifier.
        Assert.Equal([villain, hero], container.Instantiate<City>().Heroes);
        Assert.Contains("IHero", Assert.Throws<InvalidOperationException>(() => container.Resolve<IHero>()).Message);
        // Look.Day is not the string "day", so the request fails, and the message names the
        // identifier asked for.
        Assert.Contains("Day", Assert.Throws<InvalidOperationException>(() => container.Resolve<IHero>(Look.Day)).Message);
    }

    [Fact]
    public void A_getter_may_find_nothing_and_is_asked_once_unless_bound_per_request()
    {
        var asked = 0;
        IClock? found = null;
        var container = Start(b =>
        {
            // Bound per request so that later changes to the captured variable are seen.
            b.BindGetter(_ => found).As<IClock>().PerRequest();
            // The increment counts the calls of this getter. It runs only while the clock is null,
            // which is why the variable is reset before IHero is resolved.
            b.BindGetter<IHero>(c => c.Resolve<IClock>() is null && ++asked > 0 ? new Hero() : null).As<IHero>();
        });

        // A getter that returns null counts as an answer, even for a required parameter; only a
        // missing binding is an error.
        Assert.Null(container.Instantiate<Needy>().Clock);
        found = new Clock();
        Assert.Same(found, container.Instantiate<Needy>().Clock);
        found = null;
        Assert.Same(container.Resolve<IHero>(), container.Resolve<IHero>());
        // Two requests but one call: without PerRequest the first result is kept.
        Assert.Equal(1, asked);
    }

    [Fact]
    public void Lists_keep_the_order_of_binding()
    {
        var container = Start(b => b.Bind<IHero, Villain>(), b =>
        {
            b.Bind<IClock, Clock>();
            b.Bind<IHero, Hero>();
        });

        Assert.Equal(["Villain", "Hero"], container.ResolveAll<IHero>().Select(h => h.GetType().Name));
        // Hero implements IWalker but was bound as IHero only, so the list is empty. An unbound
        // list is no error, unlike an unbound single contract.
        Assert.Empty(container.ResolveAll<IWalker>());
        // With several bindings for one contract, a single request gets the last one bound.
        Assert.IsType<Hero>(container.Resolve<IHero>());
    }

    [Fact]
    public void Makes_unbound_classes_with_given_optional_and_bound_arguments()
    {
        var container = Start(b => b.Bind<IClock, Clock>());
        var hero = new Hero();

        // The given hero is matched to its parameter by type, the clock comes from the bindings
        // and lives keeps its default of 3.
        var created = container.Instantiate<Needy>(hero);

        Assert.Same(container.Resolve<IClock>(), created.Clock);
        Assert.Equal((hero, 3), created.Optional);
        Assert.NotSame(created, container.Instantiate<Needy>());
        // A string fits no parameter of Needy, and an argument left over is an error rather than
        // ignored.
        Assert.Throws<InvalidOperationException>(() => container.Instantiate<Needy>("text"));
    }

    [Fact]
    public void Calls_marked_methods_of_base_classes_first_and_each_once()
    {
        var container = Start(b =>
        {
            b.Bind<IClock, Clock>();
            b.Bind<Derived>().AsSelf();
        });
        var existing = new Derived();

        container.Inject(existing);

        // The overridden method runs once, in the place of the base class, although both
        // declarations are marked. The private method of the base follows, then the one Derived
        // adds, whose hero is null as none is bound.
        Assert.Equal(["overridden", "own", "derived True"], existing.Calls);
        Assert.Equal(existing.Calls, container.Resolve<Derived>().Calls);
    }

    [Fact]
    public void Names_a_missing_contract_and_who_asks_for_it()
    {
        var container = Start(b => b.Bind<Needy>().AsSelf());

        var error = Assert.Throws<InvalidOperationException>(() => container.Resolve<Needy>());

        Assert.Contains("IClock is not bound", error.Message);
        Assert.Contains("Needy", error.Message);
    }

    [Fact]
    public void Errors_reach_the_caller_unchanged()
    {
        var container = Start(b =>
        {
            b.Bind<Broken>().AsSelf();
            // Resolving Broken throws before the condition is decided, so the error has to pass
            // through a getter as well as a constructor.
            b.BindGetter(c => c.Resolve<Broken>() is null ? null : new Hero()).As<IHero>();
            b.Bind<City>().AsSelf();
            b.Bind<First>().AsSelf();
            b.Bind<Second>().AsSelf();
        });

        Assert.Same(Broken.Error, Assert.Throws<FormatException>(() => container.Resolve<IHero>()));
        Assert.Same(Broken.Error, Assert.Throws<FormatException>(() => container.ResolveAll<IHero>()));
        Assert.Same(Broken.Error, Assert.Throws<FormatException>(() => container.Instantiate<Broken>()));
        Assert.Same(Broken.Error, Assert.Throws<FormatException>(() => Start(_ => throw Broken.Error)));
        // First and Second need each other, so neither can be built. The request must end in an
        // exception that names the cycle's other member, not in endless recursion.
        Assert.Contains("Second", Assert.ThrowsAny<Exception>(() => container.Resolve<First>()).Message);
    }

    [Fact]
    public void A_child_adds_services_and_a_bus_of_its_own()
    {
        var container = Start(b =>
        {
            b.Bind<IClock, Clock>();
            // Bound in the parent but resolved through the child below, so its arguments are
            // looked up from the child: the clock is the parent's and the hero the child's.
            b.Bind<Needy>().AsSelf().PerRequest();
            b.Signals.Declare<int>();
        });
        var child = container.CreateChild(b =>
        {
            b.Bind<IHero, Hero>();
            b.Signals.Declare<string>();
        });

        var created = child.Resolve<Needy>();
        Assert.Same(container.Resolve<IClock>(), created.Clock);
        Assert.Same(child.Resolve<IHero>(), created.Optional.Hero);
        Assert.Same(child, child.Resolve<Container>());

        var heard = 0;
        container.Resolve<SignalBus>().Subscribe<int>(_ => heard++);
        // The child declares only string, so an int fired on its bus goes to the parent, where the
        // handler hears it.
        child.Resolve<SignalBus>().Fire(1);
        child.Resolve<SignalBus>().Fire("own");
        Assert.Equal(1, heard);
        // Nothing flows the other way: the parent knows neither the signals nor the services of
        // its child.
        Assert.Throws<InvalidOperationException>(() => container.Resolve<SignalBus>().Fire("foreign"));
        Assert.Throws<InvalidOperationException>(() => container.Resolve<IHero>());
    }

    private Container Start(params Action<Bindings>[] installers) =>
        Container.Start(Game, installers.Select(bind => new Installer(bind)));
}
