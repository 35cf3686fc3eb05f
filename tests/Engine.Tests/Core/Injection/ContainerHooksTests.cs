/*
 * Checks how a container ties its services to the life of a game: initialize hooks at the start,
 * tick hooks within frames, disposal at the end, and injection into scene objects made from
 * templates. Start binds the test's journal in a first installer and the bindings under test in a
 * second, so whatever is injected with that journal writes to one list. The tests compare the
 * whole list, so both the order of calls and a missing call show up.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Core.Injection;

public sealed class ContainerHooksTests : GameTest
{
    private sealed class Journal : List<string>;

    private abstract class Service(Journal journal) : IInitialize, ITick, ILateTick, IFixedTick, IDisposable
    {
        public void Initialize() => Write("initialize");

        public virtual void Tick() => Write("tick");

        public void LateTick() => Write("late");

        public void FixedTick() => Write("fixed");

        public void Dispose() => Write("dispose");

        private void Write(string hook) => journal.Add($"{GetType().Name} {hook}");
    }

    /// <summary>
    /// Throws in Tick alone, so its other entries show that one failing hook does not cost a
    /// service the rest.
    /// </summary>
    private sealed class A(Journal journal) : Service(journal)
    {
        public override void Tick() => throw new InvalidOperationException("tick of A");
    }

    private sealed class B(Journal journal) : Service(journal);

    private sealed class Quiet(Journal journal) : Service(journal);

    /// <summary>
    /// Has only a Dispose hook, and no entry of it is expected: a service is not made merely to be
    /// disposed.
    /// </summary>
    private sealed class Late(Journal journal) : IDisposable
    {
        public void Dispose() => journal.Add("never made");
    }

    private sealed class Broken : IInitialize
    {
        /// <summary>
        /// A single shared instance lets the test prove with Assert.Same that the exception arrives
        /// unwrapped.
        /// </summary>
        public static readonly Exception Error = new FormatException("broken");

        public void Initialize() => throw Error;
    }

    private sealed class Speaker : Component
    {
        [Inject]
        private void Construct(Journal journal, B service) => journal.Add($"{Object.Name} gets {service.GetType().Name}");
    }

    private sealed class Installer(Action<Bindings> bind) : IInstaller
    {
        public void InstallBindings(Bindings bindings) => bind(bindings);
    }

    private readonly Journal _journal = [];

    [Fact]
    public void Hooks_run_in_order_of_binding_for_those_bound_with_all_interfaces()
    {
        using var log = new LogLines();
        var container = Start(b =>
        {
            b.Bind<A>().AsInterfaces();
            b.Bind<B>().AsInterfacesAndSelf();
            // Implements the same hooks as A and B but is bound as itself only, so none of them
            // runs.
            b.Bind<Quiet>().AsSelf();
            b.Bind<Late>().AsInterfaces();
        });
        Assert.Equal(["A initialize", "B initialize"], _journal);

        _journal.Clear();
        Game.Frame(1 / 60f);
        // A frame of 1/60 second holds one step, hence one "fixed" each. The tick of A threw, so
        // it appears in the log instead, and B still ticks after it.
        Assert.Equal(["A fixed", "B fixed", "B tick", "A late", "B late"], _journal);
        Assert.Contains("tick of A", Assert.Single(log));

        _journal.Clear();
        container.Dispose();
        // A frame after disposal must add nothing, which shows that the hooks have left the game's
        // loop.
        Game.Frame(1 / 60f);
        Assert.Equal(["A dispose", "B dispose"], _journal);
    }

    [Fact]
    public void An_error_of_an_initialize_hook_ends_the_start_and_what_was_started()
    {
        var error = Assert.Throws<FormatException>(() => Start(b =>
        {
            b.Bind<B>().AsInterfaces();
            b.Bind<Broken>().AsInterfaces();
        }));

        Assert.Same(Broken.Error, error);
        // B had been initialized before Broken threw, so the failed start disposes it before the
        // error reaches the caller.
        Assert.Equal(["B initialize", "B dispose"], _journal);
        Assert.Null(Game.Scenes.Injector);
    }

    [Fact]
    public void Scene_objects_of_installers_are_injected_in_order_before_hooks_run_and_outlive_scenes()
    {
        var container = Start(b =>
        {
            b.BindObject(Template("first")).AsSelf();
            b.Bind<B>().AsInterfacesAndSelf();
            b.BindObject(Template("second"));
        });

        // B is bound between the two templates, yet the first object already receives it: objects
        // are made once all bindings are in place.
        Assert.Equal(["first gets B", "second gets B", "B initialize"], _journal);
        Assert.Same(Game.Scenes.Persistent, container.Resolve<Speaker>().Object.Scene);
    }

    [Fact]
    public void Makes_scene_objects_that_are_filled_from_a_child()
    {
        var container = Start(b => b.Bind<B>().AsSelf());
        var child = container.CreateChild(b => b.BindInstance(new Journal { "child" }).AsSelf());

        var created = child.InstantiateTemplate(Template("unit"), active: false);

        Assert.False(created.Object.IsActive);
        Assert.Same(Game.Scenes.Persistent, created.Object.Scene);
        Assert.Empty(_journal);
        // The Speaker gets its Journal from the child and B from the parent, so its entry lands
        // behind "child" and the parent's journal stays empty.
        Assert.Equal(["child", "unit gets B"], child.Resolve<Journal>());
    }

    private static Template<Speaker> Template(string name) => new(name, () =>
    {
        var tree = new SceneObject(name);
        tree.Add<Speaker>();
        return tree;
    });

    private Container Start(Action<Bindings> bind) => Container.Start(
        Game, new Installer(b => b.BindInstance(_journal).AsSelf()), new Installer(bind));
}
