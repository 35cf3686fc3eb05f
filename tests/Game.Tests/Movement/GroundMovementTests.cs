using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;

namespace Skyline.Tests.Movement;

public sealed class GroundMovementTests : MovementTest
{
    [Fact]
    public void A_hero_runs_turns_and_stops_within_a_moment()
    {
        var hero = Spawn(Walker.HeroSpeeds);
        Steer(hero, Vector2.UnitY, 20);
        Assert.Equal("Grounded", hero.State);
        Assert.Equal(9.375f, hero.Body.HorizontalVelocity.Z, 3);

        Steer(hero, Vector2.UnitX, 12);
        Assert.Equal(9.375f, hero.Body.HorizontalVelocity.X, 3);

        Steer(hero, Vector2.Zero, 18);
        Assert.Equal(Vector3.Zero, hero.Body.HorizontalVelocity);
        Assert.False(hero.Unit.State.IsMoving);
    }

    [Fact]
    public void A_stop_is_a_stop()
    {
        var hero = Spawn(Walker.HeroSpeeds);
        Steer(hero, Vector2.UnitY, 30);
        hero.Movement.StopMove();
        Game.Frame(FrameTime);
        Assert.Equal(Vector3.Zero, hero.Body.Velocity);

        _ = Dummy.Calls(hero.UnitAnimator);
        hero.Movement.StopMove();
        Assert.DoesNotContain("HandleAction(move)", Dummy.Calls(hero.UnitAnimator));
    }

    [Fact]
    public void What_held_a_hero_back_on_one_car_doesnt_push_him_off_the_next()
    {
        SceneObject[] roofs =
            [Block(new Vector3(0f, 1f, 0f), new Vector3(20f, 2f, 20f)), Block(new Vector3(60f, 1f, 0f), new Vector3(4f, 2f, 4f))];
        Array.ForEach(roofs, roof => roof.Layer = Game.Physics.Layers[WorldLayers.Car]);
        var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, 2f, 0f));
        hero.Unit.Object.Add<PositionOnSurfaceController>();
        Frames(10);
        roofs[0].Position += Maths.Right * 5f;
        Frames(2);

        hero.Body.Transform!.Position = new Vector3(60f, 2f, 0f);
        Frames(60);
        Assert.Equal(60f, hero.Position.X, 0.05f);
    }

    [Theory]
    [InlineData(0.2f, 60f, "Grounded")]
    [InlineData(2f, 12f, "FreeFallLanding")]
    public void Steps_are_run_down_and_a_fall_begins_at_the_very_edge(float height, float limit, string state)
    {
        Block(new Vector3(0f, height * 0.5f, -5f), new Vector3(10f, height, 12f));
        var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, height, -5f));
        var states = new List<string>();
        var greatestDrop = 0f;
        for (var i = 0; i < 100; i++)
        {
            var before = hero.Position.Y;
            Steer(hero, Vector2.UnitY, 1);
            greatestDrop = MathF.Max(greatestDrop, before - hero.Position.Y);
            states.Add(hero.State);
        }

        Assert.Contains(state, states);
        Assert.Equal("Grounded", states[^1]);
        Assert.True(greatestDrop < limit * FrameTime, $"It dropped by {greatestDrop} m in one frame.");
    }

    [Fact]
    public void The_giant_runs_faster_and_faster_until_he_stands()
    {
        var hero = Spawn(Walker.GiantSpeeds, id: "Gromdar");
        Steer(hero, Vector2.UnitY, 60);
        Assert.Equal("Grounded", hero.State);
        var run = hero.Body.HorizontalVelocity.Z;

        Steer(hero, Vector2.UnitY, 240);
        Assert.Equal("GroundedAcceleration", hero.State);
        Assert.InRange(hero.Body.HorizontalVelocity.Z, run * 2f, 30f);
        Assert.Equal(2f, hero.UnitAnimator.MovementSpeed, 1);

        Steer(hero, Vector2.Zero, 120);
        Assert.Equal("Grounded", hero.State);
        Assert.Equal(0f, hero.UnitAnimator.MovementSpeed);
    }

    [Fact]
    public void A_hero_comes_down_into_the_city_and_lies_where_it_dies()
    {
        var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, 20f, 0f));
        var attributes = hero.Unit.State.Attributes;
        attributes.TryApply(UnitAttributesUtility.Initialization);
        Frames(1);
        Assert.Equal("LandingOnInitialization", hero.State);
        Frames(30);
        Assert.Equal("Grounded", hero.State);
        Assert.False(attributes.Has(UnitAttributesUtility.Initialization));

        hero.Body.Transform!.Position = new Vector3(0f, 3f, 0f);
        attributes.TryApply(UnitAttributesUtility.Dead);
        Frames(60);
        Assert.Equal("Dead", hero.State);
        Assert.Equal(0f, hero.Position.Y, 2);
    }

    [Theory]
    [InlineData(false, "Empty")]
    [InlineData(true, "Grounded")]
    public void A_skill_moves_the_hero_by_itself_unless_it_lets_the_hero_run(bool allowsRun, string state)
    {
        var hero = Spawn(Walker.HeroSpeeds);
        Frames(5);
        var skill = Dummy.Of<IActiveSkill>((nameof(IActiveSkill.AllowRun), allowsRun));
        Dummy.Set(hero.Skills, nameof(IActiveSkillsManager.HasRunningSkill), true);
        Dummy.Set(hero.Skills, nameof(IActiveSkillsManager.RunningSkill), skill);
        Frames(2);
        Assert.Equal(state, hero.State);
    }

    [Fact]
    public void An_enemy_that_loses_the_ground_is_left_to_its_reactions()
    {
        var enemy = Spawn(Walker.HeroSpeeds, new Vector3(0f, 10f, 0f), UnitType.Enemy, "City_Thug");
        Frames(2);
        Assert.Equal("StartLanding", enemy.State);
        Assert.Contains(nameof(ICombatManager.StartReactions), Dummy.Calls(enemy.Unit.CombatManager));

        Dummy.Set(enemy.Reactions, nameof(IUnitReactionManager.HasActive), true);
        Frames(1);
        Assert.Equal("Empty", enemy.State);
    }
}
