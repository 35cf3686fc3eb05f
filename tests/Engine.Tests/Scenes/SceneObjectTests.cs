using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Scenes;

public sealed class SceneObjectTests : GameTest
{
    [Fact]
    public void A_transform_follows_its_parents()
    {
        var body = new SceneObject("body") { LocalPosition = new(10, 0, 0), LocalRotation = Maths.Euler(0, 90, 0), LocalScale = new(2) };
        var hand = new SceneObject("hand", body) { LocalPosition = new(0, 0, 1) };
        AssertNear(new(12, 0, 0), hand.Position);
        AssertNear(Vector3.UnitX, hand.Forward);
        body.Position = Vector3.Zero;
        AssertNear(new(2, 0, 0), hand.Position);
        hand.Position = new(0, 4, 0);
        AssertNear(new(0, 2, 0), hand.LocalPosition);
        AssertNear(new(5, 6, 7), hand.ToWorld(hand.ToLocal(new(5, 6, 7))));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Reparenting_keeps_the_world_or_the_local_transform(bool keepWorld)
    {
        var body = new SceneObject("body") { Position = new(10, 0, 0), Rotation = Maths.Euler(0, 90, 0), LocalScale = new(2) };
        var thing = new SceneObject("thing") { Position = new(1, 2, 3), Rotation = Maths.Euler(0, 30, 0) };
        thing.SetParent(body, keepWorld);
        AssertNear(keepWorld ? new(1, 2, 3) : new(16, 4, -2), thing.Position);
        Assert.Equal(keepWorld ? 30 : 120, Maths.Heading(thing.Forward), 0.01f);
        AssertNear(new(keepWorld ? 1 : 2), thing.Scale);
        Assert.Throws<InvalidOperationException>(() => body.SetParent(thing));
    }

    [Fact]
    public void Moving_under_an_inactive_parent_switches_off_and_changes_the_scene()
    {
        var shelf = Game.Scenes.Add(new SceneObject("shelf") { IsActive = false }, scene: Game.Scenes.Persistent);
        var thing = new SceneObject("thing");
        thing.Add(new Probe("thing", Story));
        Game.Scenes.Add(thing);
        thing.SetParent(shelf);
        Assert.Same(Game.Scenes.Persistent, thing.Scene);
        Assert.Empty(Game.Scenes.Current.Roots);
        thing.SetParent(null);
        Assert.Equal("thing.created thing.enabled thing.disabled thing.enabled", Told());
        Assert.Equal([shelf, thing], Game.Scenes.Persistent.Roots.TakeLast(2));
    }

    [Fact]
    public void A_list_can_change_during_enumeration()
    {
        var parent = new SceneObject("parent");
        for (var i = 0; i < 6; i++)
        {
            _ = new SceneObject($"{i}", parent);
        }

        foreach (var child in parent.Children)
        {
            Story.Add(child.Name);
            switch (child.Name)
            {
                case "0":
                    parent.Children[2].Destroy();
                    break;
                case "1":
                    child.Destroy();
                    parent.Children[^1].Destroy();
                    _ = new SceneObject("new", parent);
                    break;
                case "3":
                    Assert.Equal(4, parent.Children.Count);
                    child.SetParent(null);
                    break;
            }
        }

        Assert.Equal("0 1 3 4", Told());
        Assert.Equal(["0", "4", "new"], parent.Children.Select(static child => child.Name));
        parent.Children[2].SiblingIndex = 0;
        Assert.Equal(["new", "0", "4"], parent.Children.Select(static child => child.Name));
        Assert.Equal(1, parent.FindDescendant("0")!.SiblingIndex);
    }

    [Fact]
    public void Components_are_found_by_class_or_interface_around_an_object()
    {
        var top = new SceneObject("top");
        var middle = new SceneObject("middle", top);
        var bottom = new SceneObject("bottom", middle) { IsActive = false };
        var (high, low) = (top.Add(new Probe("high", Story)), bottom.Add(new Probe("low", Story)));
        Assert.Same(low, bottom.GetInParents<IDestroyable>());
        Assert.Same(high, middle.GetInParents<Probe>());
        Assert.Null(middle.GetInChildren<Probe>());
        Assert.Same(low, middle.GetInChildren<Probe>(includeInactive: true));
        Assert.Contains("'middle'", Assert.Throws<InvalidOperationException>(() => middle.Require<Probe>()).Message);
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True((expected - actual).Length() < 1e-4f, $"expected {expected}, got {actual}");
}
