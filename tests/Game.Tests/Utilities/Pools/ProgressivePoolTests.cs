using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Pools;

namespace Skyline.Tests.Utilities.Pools;

public sealed class ProgressivePoolTests : GameTest
{
    private sealed class Icon : OldPoolObject
    {
        public int Resets { get; private set; }

        protected override void Reset() => Resets++;
    }

    [Fact]
    public void Hidden_objects_are_free_again()
    {
        var window = Game.Scenes.Place(new SceneObject("Window"));
        var pool = window.Add(new ProgressivePool { Prefab = new Template<Icon>("Icon", MakeIcon), Parent = window, CountInstancedObjectsOnStart = 2 });
        Assert.Equal(2, window.Children.Count);
        Assert.Empty(pool.Active);

        var icons = Enumerable.Range(1, 3).Select(x => (Icon)pool.Spawn(new Vector3(x, 0f, 0f), Quaternion.Identity)).ToArray();
        Assert.Equal((3, 3f, 1), (window.Children.Count, icons[2].Object.Position.X, icons[2].Resets));
        icons[1].Object.IsActive = false;
        Assert.Same(icons[1], pool.Spawn());
        Assert.Equal(2, icons[1].Resets);

        Frames(5, 0.1f);
        Assert.Empty(pool.Active);
        icons[0].Object.Destroy();
        Assert.Same(icons[1], pool.Spawn());
        pool.Reset();
        Assert.Empty(pool.Active);
    }

    private static SceneObject MakeIcon()
    {
        var icon = new SceneObject("");
        icon.Add<Icon>();
        return icon;
    }
}
