using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;
using Skyline.Utilities.Pools;
using Skyline.Utilities.Scenes;

namespace Skyline.Tests.Utilities.Pools;

public sealed class PoolsManagerTests : GameTest
{
    private sealed class Rocket : PoolableElement
    {
        public List<string>? Story { get; set; }

        protected override void Subscribe() => Tell("subscribe");

        protected override void Unsubscribe() => Tell("unsubscribe");

        protected override void OnRetrieved() => Tell("retrieved");

        protected override void OnReturned() => Tell("returned");

        private void Tell(string what) => Story?.Add($"{what}{(Object.IsActive ? "" : "(hidden)")}");
    }

    private readonly Container _container;
    private readonly PoolsManager _pools;

    public PoolsManagerTests()
    {
        _container = Container.Start(Game);
        var manager = new SceneObject("Pools");
        manager.Add(new PoolsManager
        {
            Storage = new PoolableElementsStorage(
                new("Small", Template<Rocket>("Red")),
                new("Small", Template<Rocket>("Blue")),
                new("Small", Template<ProgressivePoolObject>("Flash")),
                new("Small", null),
                new("Big", Template<Rocket>("Green"))),
        });
        Game.Scenes.Add(manager);
        _pools = Singletone<PoolsManager>.Instance!;
    }

    public override void Dispose()
    {
        _container.Dispose();
        base.Dispose();
    }

    [Fact]
    public void An_element_is_fitted_out_hidden_and_used_again()
    {
        var first = _pools.RetrieveElement<Rocket>("Big", Fit)!;
        Assert.Equal("fit(hidden) subscribe retrieved", Told());
        Assert.Equal("Green", first.Object.Name);

        first.ReturnElement();
        Assert.Equal("unsubscribe returned", Told());
        Assert.False(first.Object.IsActive);
        Assert.Equal("pool.Big", first.Object.Parent?.Name);
        Assert.Same(first, _pools.RetrieveElement<Rocket>("Big", Fit));
        Assert.Equal("fit(hidden) subscribe retrieved", Told());
        Assert.NotSame(first, _pools.RetrieveElement<Rocket>("Big"));

        void Fit(Rocket rocket)
        {
            rocket.Story = Story;
            Story.Add(rocket.Object.IsActive ? "fit" : "fit(hidden)");
        }
    }

    [Fact]
    public void Pools_go_by_exact_class_and_tag()
    {
        Assert.Null(_pools.RetrieveElement<Rocket>("Huge"));
        Assert.Null(_pools.RetrieveElement<PoolableElement>("Big"));
        Assert.Equal("Flash", _pools.RetrieveElement<ProgressivePoolObject>("Small")?.Object.Name);
        Assert.Throws<KeyNotFoundException>(() => _pools.ReturnElement(_pools.RetrieveElement<Rocket>("Big")!, "Huge"));
        var mixed = Enumerable.Range(0, 30).Select(_ => _pools.RetrieveElement<Rocket>("Small")!.Object.Name);
        Assert.Equal(["Blue", "Red"], mixed.Distinct().Order());
    }

    [Fact]
    public void One_that_comes_back_twice_is_handed_out_once()
    {
        var rocket = _pools.RetrieveElement<Rocket>("Big")!;
        rocket.ReturnElement();
        rocket.ReturnElement();
        _pools.ReturnElement(rocket, "Big");

        Assert.NotSame(_pools.RetrieveElement<Rocket>("Big"), _pools.RetrieveElement<Rocket>("Big"));
    }

    [Fact]
    public void A_destroyed_element_leaves_its_pool()
    {
        var pool = new PoolContainer("Rockets", _container, keepsWorldPlace: false);
        pool.AddElementPrefab(Template<Rocket>("Red"));
        var (used, parked) = (pool.RetrieveElement<Rocket>(), pool.RetrieveElement<Rocket>());
        parked.ReturnElement();
        used.Object.Destroy();
        parked.Object.Destroy();
        Frames(1);

        Assert.Empty(pool.GetActiveElements<Rocket>());
        Assert.True(pool.RetrieveElement<Rocket>().IsAlive);
    }

    [Fact]
    public void All_can_come_back_or_be_destroyed_at_once()
    {
        var pool = new PoolContainer("Rockets", _container, keepsWorldPlace: false);
        pool.AddElementPrefab(Template<Rocket>("Red"));
        var rockets = Enumerable.Range(0, 3).Select(_ => pool.RetrieveElement<Rocket>()).ToHashSet();
        Assert.Equal(3, pool.GetActiveElements<Rocket>().Count);

        pool.ReturnAllElements();
        Assert.Empty(pool.GetActiveElements<Rocket>());
        Assert.All(rockets, rocket => Assert.False(rocket.Object.IsActive));
        Assert.Contains(pool.RetrieveElement<Rocket>(), rockets);

        pool.DestroyElements();
        Assert.All(rockets, rocket => Assert.False(rocket.IsAlive));
        Assert.DoesNotContain(pool.RetrieveElement<Rocket>(), rockets);
    }

    [Fact]
    public void A_progressive_object_puts_itself_back_on_time_and_only_once()
    {
        var flash = _pools.RetrieveElement<ProgressivePoolObject>("Small")!;
        Frames(4, 0.1f);
        Assert.True(flash.Object.IsActive);
        Frames(1, 0.1f);
        Assert.False(flash.Object.IsActive);

        Assert.Same(flash, _pools.RetrieveElement<ProgressivePoolObject>("Small"));
        Frames(3, 0.1f);
        flash.ReturnElement();
        _pools.RetrieveElement<ProgressivePoolObject>("Small");
        Frames(4, 0.1f);
        Assert.True(flash.Object.IsActive);
    }

    [Fact]
    public void Pools_and_what_is_in_use_outlive_scenes()
    {
        var rocket = _pools.RetrieveElement<Rocket>("Big")!;
        Game.Scenes.Register("Next", static () => []);
        Game.Tasks.Run(Game.Scenes.LoadAsync("Next"), "Test");
        Frames(2);

        Assert.True(rocket.IsAlive);
        Assert.Same(_pools, Singletone<PoolsManager>.Instance);
    }

    [Fact]
    public void Handing_out_and_taking_back_leaves_no_garbage()
    {
        void Play()
        {
            for (var i = 0; i < 100; i++)
            {
                _pools.RetrieveElement<Rocket>("Big")!.ReturnElement();
                _pools.RetrieveElement<ProgressivePoolObject>("Small");
                Game.Frame(0.1f);
            }
        }

        Assert.Equal(0, Garbage.Of(Play));
    }

    private static Template<T> Template<T>(string name) where T : PoolableElement, new() => new(name, static () =>
    {
        var tree = new SceneObject("");
        tree.Add<T>();
        return tree;
    });
}
