/*
 * Pins down the order in which scene objects and their components get their lifecycle callbacks,
 * also when objects are switched, fail or are destroyed in the middle of it. Small trees of probes
 * write each callback into the shared Story, and a probe's Act lets a test interfere from inside a
 * chosen callback. Told returns what was written since the last call and empties the Story, so
 * each assertion covers only the steps just before it.
 */
using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Scenes;

public sealed class LifecycleTests : GameTest
{
    private sealed class Injector : IInjector
    {
        /// <summary>
        /// The number 36 combines the flags NonPublic and Instance, which finds the private
        /// Construct of a probe. Invoke wraps what Construct throws in a TargetInvocationException.
        /// A component without that method fails here.
        /// </summary>
        public void Inject(object target) =>
            target.GetType().GetMethod("Construct", (System.Reflection.BindingFlags)36)!.Invoke(target, null);
    }

    public LifecycleTests() => Game.Scenes.Injector = new Injector();

    [Fact]
    public void A_tree_is_injected_then_created_then_enabled_within_the_call_and_started_before_its_first_callback()
    {
        var tree = Tree();
        tree.Children[1].IsActive = false;
        Game.Scenes.Add(tree);
        // Each stage passes through the whole tree, parents first, before the next begins. The
        // inactive "c" is injected with the others but not created.
        Assert.Equal("a.injected b.injected c.injected a.created b.created a.enabled b.enabled", Told());
        Frames(1);
        Assert.Equal("a.started b.started a.step b.step a.frame b.frame a.late b.late", Told());
        tree.Children[1].IsActive = true;
        // Created now, but not injected a second time. It is switched off again before a frame
        // runs, so it is never started in this test.
        Assert.Equal("c.created c.enabled", Told());
        tree.IsActive = false;
        Assert.Equal("a.disabled b.disabled c.disabled", Told());
        Frames(1);
        Assert.Empty(Story);
        tree.IsActive = true;
        Assert.Equal("a.enabled b.enabled c.enabled", Told());
    }

    [Fact]
    public void One_made_inactive_is_configured_before_it_is_created()
    {
        var template = new Template<Probe>("template", () => One("a")) { Position = Vector3.One };
        var probe = Game.Scenes.Instantiate(template, active: false);
        // Injected only, which leaves the caller time to configure it; even a frame does not
        // create it.
        Assert.Equal("a.injected", Told());
        Frames(1);
        Assert.Empty(Story);
        probe.Object.IsActive = true;
        Assert.Equal("a.created a.enabled", Told());
        Assert.Same(template, probe.Object.Template);
        Assert.Equal(template.Position, probe.Object.Position);
    }

    [Fact]
    public void Switching_during_injection_only_sets_the_flag()
    {
        var tree = Tree();
        // The root switches itself off in the middle of injection. The rest of the tree is still
        // injected, but nothing is created until it is switched on again.
        Of(tree).Act = ("injected", probe => probe.Object.IsActive = false);
        // A component added during injection is injected too, right after the one that added it.
        Of(tree.Children[0]).Act = ("injected", probe => probe.Object.Add(new Probe("late", Story)));
        Game.Scenes.Add(tree);
        Assert.Equal("a.injected b.injected late.injected c.injected", Told());
        tree.IsActive = true;
        Assert.StartsWith("a.created b.created late.created c.created a.enabled", Told());
    }

    [Fact]
    public void An_injection_error_reaches_the_caller_and_leaves_nothing_behind()
    {
        var tree = Tree();
        Of(tree.Children[0]).Act = ("injected", _ => throw new InvalidOperationException("missing"));
        // Any exception type will do, because the injector's reflection call wraps the original
        // one.
        Assert.ThrowsAny<Exception>(() => Game.Scenes.Add(tree));
        Assert.Empty(Game.Scenes.Current.Roots);
        Frames(1);
        // "b" wrote its entry before it threw and "c" was never reached. Only "a", whose injection
        // had succeeded, is told of the end.
        Assert.Equal("a.injected b.injected a.destroyed", Told());
    }

    [Fact]
    public void A_destroyed_tree_is_dead_at_once_and_gets_its_callbacks_at_the_end_of_the_frame()
    {
        var tree = Game.Scenes.Add(Tree());
        var (parent, child) = (Of(tree), Of(tree.Children[0]));
        tree.Children[1].IsActive = false;
        tree.Position = new(1, 2, 3);
        // Drops the entries from the set-up, including the one for switching "c" off.
        Told();
        var seen = "";
        // Inside its destroyed callback, a probe must still be able to reach its object and
        // parent, although both count as dead before and after.
        child.Act = ("destroyed", probe => seen = $"{probe.Exists()} {parent.Exists()} {probe.Object.GetInParents<Probe>().Exists()}");

        tree.Destroy();
        Assert.False(tree.Exists() || parent.Exists() || child.Exists());
        Assert.Null(Game.Scenes.Find<Probe>());
        Assert.Empty(Game.Scenes.Current.Roots);
        Assert.Empty(Story);
        Frames(1);
        // "c" was inactive, so it is destroyed without being disabled again.
        Assert.Equal("a.disabled b.disabled a.destroyed b.destroyed c.destroyed", Told());
        Assert.Equal("True True True", seen);

        Assert.False(child.Exists());
        // Changes to a dead object have no effect: the position and the active flag keep their
        // values.
        tree.Position = default;
        tree.IsActive = false;
        Assert.Equal((new(1, 2, 3), true), (child.Object.Position, tree.IsActive));
    }

    [Fact]
    public void One_that_was_injected_but_never_active_is_destroyed_too()
    {
        var tree = One("a");
        tree.IsActive = false;
        Game.Scenes.Add(tree).Destroy();
        Frames(1);
        Assert.Equal("a.injected a.destroyed", Told());
    }

    public static TheoryData<string, string> Accidents()
    {
        // Eight callbacks and three victims make 24 cases.
        string[] callbacks = ["created", "enabled", "started", "step", "frame", "late", "disabled", "destroyed"];
        string[] victims = ["itself", "parent", "next"];
        return new(from callback in callbacks from victim in victims select (callback, victim));
    }

    /// <summary>In each of its callbacks in turn, the middle one of three siblings destroys itself, its parent or the next one.</summary>
    [Theory]
    [MemberData(nameof(Accidents))]
    public void Anything_can_be_destroyed_from_any_callback(string callback, string victim)
    {
        using var log = new LogLines();
        var tree = Tree();
        One("d", tree);
        var middle = tree.Children[1];
        var (target, gone) = victim switch
        {
            "itself" => (middle, "c"),
            "parent" => (tree, "abcd"),
            _ => (tree.Children[2], "d"),
        };
        // The probe writes its entry before it acts, so a count above zero also proves that the
        // callback under test was reached.
        var storyAtDeath = 0;
        Of(middle).Act = (callback, _ =>
        {
            storyAtDeath = Story.Count;
            target.Destroy();
        }
        );

        Game.Scenes.Add(tree);
        Frames(2);
        // These two callbacks do not come by themselves, so the middle one is destroyed from
        // outside to provoke them.
        if (callback is "disabled" or "destroyed")
        {
            middle.Destroy();
            Frames(1);
        }

        Assert.Empty(log);
        Assert.NotEqual(0, storyAtDeath);
        foreach (var name in "abcd")
        {
            var ends = gone.Contains(name) || (name == 'c' && callback is ("disabled" or "destroyed"));
            // One letter per callback, with "p" for step and "x" for destroyed, as "s" and "d" are
            // taken. An ended life may stop before creation but must close each "e" with a "d" and
            // finish with one "x": dying in the first step may give "icespdx". A survivor has
            // started and runs on.
            Assert.Matches(ends ? "^ic?(e(s[pfl]*)?d)*x$" : "^ices[pfl]+$", LifeOf(name, 0));
            if (gone.Contains(name))
            {
                // After its death, an object may only be disabled and destroyed, each at most
                // once.
                Assert.Matches("^d?x?$", LifeOf(name, storyAtDeath));
            }
        }
    }

    /// <summary>One letter for each callback of a probe.</summary>
    private string LifeOf(char name, int from) => string.Concat(
        Story.Skip(from).Where(told => told[0] == name).Select(told => told[2..] switch
        {
            "step" => 'p',
            "destroyed" => 'x',
            var callback => callback[0],
        }));

    private static Probe Of(SceneObject thing) => thing.Require<Probe>();

    /// <summary>
    /// The object is not in a scene yet, so the Story stays empty until a test adds it or its root.
    /// </summary>
    private SceneObject One(string name, SceneObject? parent = null)
    {
        var created = new SceneObject(name, parent);
        created.Add(new Probe(name, Story));
        return created;
    }

    /// <summary>A parent "a" with the children "b" and "c".</summary>
    private SceneObject Tree()
    {
        var tree = One("a");
        One("b", tree);
        One("c", tree);
        return tree;
    }
}
