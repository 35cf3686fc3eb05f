/*
 * Follows a component's shared instance while it is absent, placed, destroyed and replaced, and
 * then checks which objects survive a change of scene. The second test loads two scenes in turn
 * and looks for what the first one left behind.
 */
using Skyline.Engine.Scenes;
using Skyline.TestSupport;
using Skyline.Utilities.Scenes;

namespace Skyline.Tests.Utilities.Scenes;

public sealed class SingletoneTests : GameTest
{
    private sealed class Lamp : Singletone<Lamp>;

    [Fact]
    public void The_instance_is_searched_until_there_is_one_and_again_once_it_is_gone()
    {
        Assert.Null(Lamp.Instance);
        var lamp = Place<Lamp>();
        Assert.Same(lamp, Lamp.Instance);

        lamp.Object.Destroy();
        // No frame runs after Destroy, so a reference kept from the earlier lookup must be
        // recognised as dead at once.
        Assert.Null(Lamp.Instance);
        Assert.Same(Place<Lamp>(), Lamp.Instance);
    }

    [Fact]
    public void What_is_kept_alive_outlives_its_scene()
    {
        // The lamp is the counterpart to the kept object: its absence at the end shows that the
        // first scene was really unloaded.
        Game.Scenes.Register("First", static () => [Thing("kept", new KeepAliveComponent()), Thing("left", new Lamp())]);
        Game.Scenes.Register("Second", static () => []);
        foreach (var scene in (string[])["First", "Second"])
        {
            Game.Tasks.Run(Game.Scenes.LoadAsync(scene), scene);
            Frames(2);
        }

        Assert.NotNull(Game.Scenes.Find<KeepAliveComponent>());
        Assert.Null(Lamp.Instance);

        static SceneObject Thing(string name, Component component)
        {
            var thing = new SceneObject(name);
            thing.Add(component);
            return thing;
        }
    }
}
