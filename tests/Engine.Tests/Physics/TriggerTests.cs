/*
 * Checks when trigger colliders report that something entered or left, and in which order both
 * sides hear of it. Thing places a named sphere whose Listener writes each event into the shared
 * Story. The tests move, switch or relayer these objects and then call Expect, which runs the
 * frames that raise the events. In the lists expected here, the object placed first is told first.
 */
using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Tests.Physics;

public class TriggerTests : PhysicsScene
{
    private sealed class Listener(string name, List<string> told) : Component
    {
        public Action<Collider>? Entered { get; set; }

        protected override void OnTriggerEntered(Collider other)
        {
            told.Add($"{name}+{other.Object.Name}");
            Entered?.Invoke(other);
        }

        protected override void OnTriggerExited(Collider other) => told.Add($"{name}-{other.Object.Name}");
    }

    private Collider Thing(string name, float x, bool isTrigger = false, int layer = 0)
    {
        var collider = Put(new SphereCollider { IsTrigger = isTrigger }, new Vector3(x, 0f, 0f), layer: layer);
        collider.Object.Name = name;
        collider.Object.Add(new Listener(name, Story));
        return collider;
    }

    private void Expect(params string[] told)
    {
        // The first frame must give just these entries in this order, and the second proves that
        // nothing is repeated while nothing changes. Without arguments, both frames must be
        // silent.
        Frames(1);
        Assert.Equal(told, Story);
        Story.Clear();
        Frames(1);
        Assert.Empty(Story);
    }

    [Fact]
    public void Both_objects_get_one_enter_and_one_exit()
    {
        Thing("volume", 0f, isTrigger: true);
        var hero = Thing("hero", 5f);
        Expect();

        hero.Object.Position = new Vector3(0.5f, 0f, 0f);
        Expect("volume+hero", "hero+volume");
        hero.Object.Position = new Vector3(0.6f, 0f, 0f);
        Expect();
        hero.Object.Position = new Vector3(3f, 0f, 0f);
        Expect("volume-hero", "hero-volume");
    }

    [Fact]
    public void Enabling_a_trigger_reports_overlaps_and_disabling_reports_no_exit()
    {
        var hero = Thing("hero", 5f);
        hero.Object.Position = Vector3.Zero;
        var volume = Thing("volume", 0f, isTrigger: true);
        Expect("hero+volume", "volume+hero");

        volume.IsEnabled = false;
        Expect();
        volume.IsEnabled = true;
        Expect("hero+volume", "volume+hero");
        hero.Object.Destroy();
        Expect();
    }

    [Fact]
    public void A_changed_layer_or_table_reevaluates_the_pair()
    {
        var hero = Thing("hero", 5f, layer: 1);
        hero.Object.Position = Vector3.Zero;
        Thing("volume", 0f, isTrigger: true, layer: 2);
        Expect("hero+volume", "volume+hero");

        World.Layers.SetCollision(2, 1, false);
        Expect("hero-volume", "volume-hero");
        World.Layers.SetCollision(1, 2, true);
        Expect("hero+volume", "volume+hero");
        // Neither object is in layer 5, so this change must leave their pair alone.
        World.Layers.SetCollision(1, 5, false);
        Expect();

        // Layers 2 and 3 collide as well, yet the pair ends and begins anew within one frame.
        hero.Object.Layer = 3;
        Expect("hero-volume", "volume-hero", "hero+volume", "volume+hero");
        // Switched off before the hero moves to layer 4, so the pair ends without a new enter.
        World.Layers.SetCollision(2, 4, false);
        hero.Object.Layer = 4;
        Expect("hero-volume", "volume-hero");
    }

    [Fact]
    public void Ignored_pairs_and_static_pairs_raise_no_events()
    {
        var volume = Thing("volume", 0f, isTrigger: true);
        // The house overlaps the volume from the start, but neither is moved after being placed,
        // so this pair stays silent.
        Thing("house", 0.2f);
        var hero = Thing("hero", 5f);
        hero.Ignore(volume);
        hero.Object.Position = Vector3.Zero;
        Expect();

        hero.Ignore(volume, isIgnored: false);
        Expect("volume+hero", "hero+volume");
    }

    [Fact]
    public void A_listener_may_destroy_either_side_during_the_callback()
    {
        var volume = Thing("volume", 0f, isTrigger: true);
        var (first, second) = (Thing("first", 5f), Thing("second", 6f));
        // The volume dies in its first callback, after its entry was written, so neither "first"
        // nor the pair with "second" may be told afterwards.
        volume.Object.Require<Listener>().Entered = _ => volume.Object.Destroy();
        first.Object.Position = second.Object.Position = Vector3.Zero;

        Expect("volume+first");
    }
}
