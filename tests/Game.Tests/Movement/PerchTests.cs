using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Movement;

/// <summary>A beam of 12 metres lies along x, 10 metres above the ground; the hero sits on its middle.</summary>
public sealed class PerchTests : MovementTest
{
    private readonly Walker _hero;

    public PerchTests()
    {
        var size = new Vector3(12f, 0.5f, 0.6f);
        Block(new Vector3(0f, 9.75f, 0f), size);
        var handle = new SceneObject("Beam")
        {
            Position = new Vector3(0f, 9.75f, 0f), Layer = Game.Physics.Layers[WorldLayers.WebInteraction],
        };
        handle.Add(new BoxCollider { Size = size, IsTrigger = true });
        handle.Add<WebHandle>();
        Game.Scenes.Add(handle);
        _hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, 10f, 0f), id: Walker.BeamWalker);
        Frames(3);
        _hero.Unit.State.Attributes.TryApply(UnitAttributesUtility.OnPillar);
        Frames(2);
    }

    [Theory]
    [InlineData(1f)]
    [InlineData(-1f)]
    public void He_walks_along_the_beam_to_its_end(float side)
    {
        Assert.Equal("SittingOnPillar", _hero.State);
        Steer(_hero, new Vector2(side, 0f), 120);
        Assert.Equal("SittingOnPillar", _hero.State);
        Assert.InRange(_hero.Position.X * side, 4f, 6.5f);
        Assert.Equal(10f, _hero.Position.Y, 2);
    }

    [Fact]
    public void He_gets_off_at_the_side()
    {
        Steer(_hero, Vector2.UnitY, 20);
        Assert.Equal("FreeFall", _hero.State);
        Steer(_hero, Vector2.Zero, 90);
        Assert.Equal(0f, _hero.Position.Y, 2);
    }

    [Fact]
    public void He_keeps_riding_on_what_the_zip_put_him_on()
    {
        var anchor = Game.Scenes.Add(new SceneObject("Anchor"));
        _hero.Unit.State.WalkingSurface = anchor;
        Frames(10);
        Assert.Same(anchor, _hero.Unit.State.WalkingSurface);
    }

    [Fact]
    public void He_turns_to_where_the_player_looks()
    {
        Game.Cameras.Output.Rotation = Maths.LookRotation(Maths.Right);
        Frames(1);
        Assert.Contains("ToggleTrigger(StartRotate)", Dummy.Calls(_hero.UnitAnimator));
        Frames(10);
        Assert.DoesNotContain("ToggleTrigger(StartRotate)", Dummy.Calls(_hero.UnitAnimator));
    }

    [Fact]
    public void Whoever_is_struck_off_doesnt_go_on_getting_off()
    {
        Steer(_hero, Vector2.UnitY, 2);
        _hero.Unit.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
        Frames(1);
        var position = _hero.Position;
        Frames(10);
        Assert.Equal(("Cinematic", position), (_hero.State, _hero.Position));
    }
}
