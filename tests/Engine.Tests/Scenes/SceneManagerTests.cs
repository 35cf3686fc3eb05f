/*
 * Checks how the scene manager replaces one scene by another, what survives that, and what is left
 * after everything is cleared. Scenes are registered as functions that return their root objects,
 * and probes record the order of events in the shared Story. Loads run as tasks, so frames must
 * pass before their results can be checked.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Scenes;

public sealed class SceneManagerTests : GameTest
{
    [Fact]
    public void Loading_ends_the_old_scene_then_builds_the_new_one_then_ends_the_wait()
    {
        Game.Scenes.Register("first", () => [One("old")]);
        Game.Scenes.Register("second", () =>
        {
            Story.Add("building");
            return [One("x"), One("y")];
        });
        // Belongs to the persistent scene, so both loads must leave it alone.
        Game.Scenes.Add(One("lasting"), scene: Game.Scenes.Persistent);
        SceneObject? placed = null;
        Game.Tasks.Run(Play(), "play");
        Frames(3);
        // The old scene must be gone before the new one's function runs, and the await may only
        // return once the new objects are enabled. Start and update callbacks are removed first,
        // as only the order of the load matters here.
        Assert.Equal(
            "lasting.created lasting.enabled old.created old.enabled first " +
            "old.disabled old.destroyed building x.created y.created x.enabled y.enabled second",
            Regex.Replace(Told(), @"\S+\.(started|step|frame|late) ?", "").TrimEnd());
        Assert.Equal(["x", "y"], Game.Scenes.Current.Roots.Select(static root => root.Name));
        // The probes of "x", "y" and "lasting".
        Assert.Equal(3, Game.Scenes.FindAll<Probe>().Count);
        // It was added to the first scene after loading, and has to end with that scene all the
        // same.
        Assert.False(placed.Exists());

        async Task Play()
        {
            await Game.Scenes.LoadAsync("first");
            // Marks in the Story the moment at which the wait ended.
            Story.Add(Game.Scenes.Current.Name);
            placed = Game.Scenes.Add(new SceneObject("placed in the first"));
            await Game.Scenes.LoadAsync("second");
            Story.Add(Game.Scenes.Current.Name);
        }
    }

    [Fact]
    public async Task An_unknown_scene_is_named()
    {
        var error = await Assert.ThrowsAsync<ArgumentException>(() => Game.Scenes.LoadAsync("nowhere"));
        Assert.Contains("'nowhere'", error.Message);
    }

    [Fact]
    public void An_object_that_comes_back_for_ever_does_not_hold_up_a_level_change()
    {
        using var log = new LogLines();
        Game.Scenes.Register("next", static () => []);
        Respawn();
        Game.Tasks.Run(Game.Scenes.LoadAsync("next"), "load");
        Frames(2);
        Assert.Equal("next", Game.Scenes.Current.Name);

        void Respawn()
        {
            var thing = One("phoenix");
            // Each phoenix adds its successor while it is being destroyed, so waiting until no
            // object is left would never end. The load must still be done within two frames.
            thing.Require<Probe>().Act = ("destroyed", _ => Respawn());
            Game.Scenes.Add(thing);
        }
    }

    [Fact]
    public void A_game_that_begins_anew_finds_nothing_but_a_camera_that_works()
    {
        var old = Game.Scenes.Add(One("lasting"), scene: Game.Scenes.Persistent);
        var camera = Game.Cameras.Output;

        Game.Scenes.Clear();
        // Shows that the camera is still alive, since a destroyed object ignores a new position.
        camera.Position = Vector3.One;

        Assert.False(old.IsAlive);
        Assert.Same(camera.Object, Assert.Single(Game.Scenes.Persistent.Roots));
        Assert.Equal(Vector3.One, camera.Position);
    }

    private SceneObject One(string name)
    {
        var created = new SceneObject(name);
        created.Add(new Probe(name, Story));
        return created;
    }
}
