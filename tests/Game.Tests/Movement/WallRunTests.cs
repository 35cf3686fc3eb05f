/*
 * Runs a hero with real skills up, along and over the walls of a house, frame by frame. The
 * constructor builds the house and a Velkar hero for each test. Tests usually bring him to a
 * height with ClimbTo, give him a stick direction or a button, advance with Run and check State
 * and position. Forward on the stick means towards the house, because the camera faces it.
 */
using System.Numerics;
using Skyline.Content.Heroes.Quillon.Skills;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;
using Skyline.Skills.Traversal.Walls;
using Skyline.Tests.Skills;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Movement;

/// <summary>A house of 30 metres stands 10 metres ahead of the hero.</summary>
public sealed class WallRunTests : MovementTest
{
    private const float Height = 30f;

    private readonly SceneObject _house;
    private SkillHero _hero;

    public WallRunTests()
    {
        // The block takes its centre and its size, so the house covers x from -10 to 10, z from 10
        // to 30 and y from 0 to 30.
        _house = Block(new Vector3(0f, Height * 0.5f, 20f), new Vector3(20f, Height, 20f));
        _hero = new SkillHero(Vector3.Zero, new VelkarSkills().CreateDecoder(null!));
    }

    [Theory]
    [InlineData("Velkar")]
    [InlineData("Quillon")]
    public void A_run_goes_on_up_the_wall_and_over_its_top_without_a_hitch(string hero)
    {
        if (hero == "Quillon")
        {
            _hero = new SkillHero(new Vector3(5f, 0f, 0f), new QuillonSkills().CreateDecoder(null!), hero);
        }

        var slowest = float.MaxValue;
        var states = new List<string>();
        // z = 25 lies on the roof, which spans 10 to 30, so the run ends with the hero on top and
        // not beyond the far edge.
        for (var time = 0f; _hero.Position.Z < 25f; time += FrameTime)
        {
            var before = _hero.Position;
            Run(Vector2.UnitY, 1);
            var speed = Vector3.Distance(before, _hero.Position) / FrameTime;
            // The first half second is left out, since the hero starts from rest and would
            // otherwise set the minimum himself.
            slowest = time > 0.5f ? MathF.Min(slowest, speed) : slowest;
            // The upper bound catches jumps in position, for example at the change from ground to
            // wall or at the top edge.
            Assert.True(speed < 26f, $"{speed} m/s at {_hero.Position}");
            // Only changes are noted, so the list holds the order of the states and not one entry
            // per frame.
            if (states.LastOrDefault() != State)
            {
                states.Add(State);
            }
        }

        Assert.Equal(["Grounded", "BeginWallRunning", "WallRunning", "FreeFall", "FreeFallLanding", "Grounded"], states);
        Assert.Equal(Height, _hero.Position.Y, 2);
        Assert.True(slowest > 5f, $"It slowed down to {slowest} m/s.");
    }

    [Theory]
    [InlineData(1f, 0f)]
    [InlineData(-1f, 0f)]
    [InlineData(0f, -1f)]
    public void From_rest_the_stick_steers_along_the_wall_but_never_down(float x, float y)
    {
        ClimbTo(10f);
        Run(Vector2.Zero, 40);
        var rest = _hero.Position;
        Run(new Vector2(x, y), 40);
        Assert.Equal("WallRunning", State);
        Assert.Equal(rest.Y, _hero.Position.Y, 1);
        // Rounding to whole metres first makes a drift of less than half a metre count as none,
        // which the downward case with x = 0 needs.
        Assert.Equal(x, Math.Sign(MathF.Round(_hero.Position.X)));
    }

    [Fact]
    public void Where_the_wall_ends_the_hero_jumps_off()
    {
        ClimbTo(10f);
        Run(Vector2.Zero, 40);
        // The house ends at x = 10, and the time is long enough to pass that edge from the middle.
        Run(Vector2.UnitX, 60);
        Assert.Equal("FreeFall", State);
        Assert.True(_hero.Position.X > 10f, $"He is at {_hero.Position}.");
    }

    [Fact]
    public void In_a_corner_the_run_goes_on_along_the_other_wall()
    {
        // The second house covers x from 5 to 15 and z from -10 to 10, so its side at x = 5 meets
        // the front of the first at a right angle. Going right leads into it.
        Block(new Vector3(10f, Height * 0.5f, 0f), new Vector3(10f, Height, 20f));
        ClimbTo(10f);
        Run(Vector2.Zero, 40);
        Run(Vector2.UnitX, 70);
        Assert.Equal(("WallRunning", 1f), (State, MathF.Round(_hero.Body.Forward.X)));
        // The stick to the right now points into the new wall and so drives the hero up, well
        // above the 10 m where he stopped.
        Assert.True(_hero.Position.Y > 16f, $"He is stuck at {_hero.Position}.");
    }

    [Fact]
    public void A_held_swing_button_does_not_stand_in_for_the_stick()
    {
        ClimbTo(5f);
        _hero.Input.States.GetActionState(SkillFamilies.WebSwing).SetState(ButtonState.Hold);
        Run(Vector2.Zero, 45);
        // An exact zero is expected: a button taken for a forward stick would keep him climbing.
        Assert.Equal(("WallRunning", Vector3.Zero), (State, _hero.Body.Velocity));
    }

    [Fact]
    public void Without_the_stick_the_hero_clings_to_the_wall()
    {
        ClimbTo(10f);
        Run(Vector2.Zero, 60);
        var position = _hero.Position;
        Run(Vector2.Zero, 30);
        // The first 60 frames let the run die out. After that the position must be equal to the
        // last bit, so even slow sliding fails.
        Assert.Equal(("WallRunning", position), (State, _hero.Position));
    }

    [Fact]
    public void The_dodge_throws_the_hero_off_and_he_isnt_turned_around_in_the_air()
    {
        ClimbTo(15f);
        _hero.Press(SkillFamilies.Evade);
        // The stick stays pressed towards the wall on purpose: the hero must keep flying away from
        // it all the same.
        Run(Vector2.UnitY, 45);
        Assert.Equal("FreeFall", State);
        Assert.True(_hero.Body.Velocity.Z < -5f);
        Assert.True(_hero.Position.Z < 5f);
    }

    [Fact]
    public void The_zip_button_pulls_up_a_high_wall_and_then_over_its_edge()
    {
        const float top = 55f;
        // Covers the same ground as the first house but is 55 m high, so there is enough wall
        // above the hero for a pull before the jump over the edge.
        Block(new Vector3(0f, top * 0.5f, 20f), new Vector3(20f, top, 20f));
        ClimbTo(15f);
        _hero.Press(SkillFamilies.WebZip);
        var skills = new List<string>();
        for (var i = 0; State != "Grounded"; i++)
        {
            Assert.True(i < 400, $"He is {_hero.Doing} at {_hero.Position}.");
            Run(Vector2.UnitY, 1);
            // A skill runs for many frames, so its name is added only when it differs from the
            // last one.
            if (_hero.Skills.RunningSkill is { } skill && skills.LastOrDefault() != skill.TypeName)
            {
                skills.Add(skill.TypeName);
            }
        }

        Assert.Equal([nameof(WallRunningSimplyJumpWebSkill), nameof(WallRunningWebJumpSkill)], skills);
        Assert.Equal(top, _hero.Position.Y, 2);
        // The handles that hold the webs must be gone from the scene once he stands on the roof.
        Assert.DoesNotContain(Game.Scenes.Current.Roots, static root => root.Name.Contains("WebHandle"));
    }

    [Fact]
    public void Nobody_runs_up_a_wall_that_is_marked_or_while_it_is_forbidden()
    {
        _hero.Unit.State.Attributes.TryApply(UnitAttributesUtility.WallRunningDisabled);
        Run(Vector2.UnitY, 120);
        Assert.Equal("Grounded", State);

        // The tag is set before the ban is lifted, so there is no frame in which the wall could be
        // run up.
        _house.Tag = WorldLayers.UnwalkableTag;
        _hero.Unit.State.Attributes.TryRemove(UnitAttributesUtility.WallRunningDisabled);
        Run(Vector2.UnitY, 60);
        Assert.Equal("Grounded", State);
    }

    [Fact]
    public void While_on_a_wall_small_things_are_passed_through()
    {
        var layers = Game.Physics.Layers;
        var (player, decor) = (layers[WorldLayers.Player], layers[WorldLayers.EnvironmentDecor]);
        ClimbTo(5f);
        // The collision rule belongs to the whole player layer, not to this hero, so the end of
        // the wall run has to switch it back on.
        Assert.False(layers.CanCollide(player, decor));
        _hero.Unit.State.Attributes.TryRemove(UnitAttributesUtility.WallRunning);
        Run(Vector2.UnitY, 1);
        Assert.True(layers.CanCollide(player, decor));
    }

    /// <summary>
    /// Takes the second word of what the hero is doing, so that text must hold at least two words
    /// parted by a space.
    /// </summary>
    private string State => _hero.Doing.Split(' ')[1];

    private void ClimbTo(float height)
    {
        // Stops after the first frame at or above the height, so the hero may be a little higher.
        // The limit of 300 frames turns a stuck hero into a failed test with his position instead
        // of an endless loop.
        for (var i = 0; _hero.Position.Y < height; i++)
        {
            Assert.True(i < 300, $"He is {_hero.Doing} at {_hero.Position}.");
            Run(Vector2.UnitY, 1);
        }
    }

    /// <summary>The camera looks at the house all the time.</summary>
    private void Run(Vector2 stick, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            // The stick is set anew before each frame, so it is in force for the whole run.
            _hero.Hold(stick);
            Game.Frame(FrameTime);
        }
    }
}
