using System.Numerics;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Units.Attributes;
using Skyline.Units.States;

namespace Skyline.Tests.Movement;

public sealed class FallTests : MovementTest
{
    [Theory]
    [InlineData(1.5f, false, 0, 0.2f)]
    [InlineData(3f, true, 0, 0.1f)]
    [InlineData(60f, true, 1, 0.6f)]
    [InlineData(60f, false, 2, 0.6f)]
    public void The_landing_suits_the_fall(float height, bool isRunning, int variant, float longest)
    {
        var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, height, -100f));
        hero.Body.Velocity = new Vector3(0f, 0f, isRunning ? 8f : 0f);
        Frames(1);
        Assert.Equal("FreeFall", hero.State);

        var frames = Until(hero, "FreeFallLanding", isRunning);
        Assert.InRange(frames * FrameTime, 0.7f * MathF.Sqrt(2f * height / MovementTuning.Gravity), 3f);
        Assert.Contains($"SetTrigger(Animation(Key:Land Value:{variant}))", Dummy.Calls(hero.UnitAnimator));

        Assert.InRange(Until(hero, isRunning || variant == 0 ? "Grounded" : "SittingCrouch", isRunning) * FrameTime, 0f, longest);
        Assert.Equal(0f, hero.Position.Y, 2);
    }

    [Fact]
    public void A_hero_who_has_slammed_down_rises_when_steered()
    {
        var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, 60f, 0f));
        Until(hero, "SittingCrouch", isRunning: false);
        Frames(30);
        Assert.True(hero.Unit.State.IsSitting);
        Steer(hero, Vector2.UnitX, 3);
        Assert.Equal("Grounded", hero.State);
    }

    [Fact]
    public void A_landing_that_a_strike_breaks_off_is_no_perch()
    {
        var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, 60f, 0f));
        Until(hero, "FreeFallLanding", isRunning: false);
        Dummy.Set(hero.Skills, nameof(IActiveSkillsManager.HasRunningSkill), true);
        Frames(20);
        Assert.Equal("Empty", hero.State);

        Dummy.Set(hero.Skills, nameof(IActiveSkillsManager.HasRunningSkill), false);
        Frames(1);
        Assert.Equal("Grounded", hero.State);
    }

    [Fact]
    public void A_hero_who_loses_a_car_while_he_lands_on_it_is_not_carried_along_by_it()
    {
        var roof = Block(new Vector3(0f, 5f, 0f), new Vector3(4f, 10f, 4f));
        var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, 70f, 0f));
        Until(hero, "FreeFallLanding", isRunning: false);
        Frames(5);
        Assert.Same(roof, hero.Unit.State.WalkingSurface);

        roof.Position += Maths.Right * 20f;
        Until(hero, "FreeFall", isRunning: false);
        Assert.Null(hero.Unit.State.WalkingSurface);
    }

    [Fact]
    public void A_hero_out_of_the_players_hands_comes_down_when_his_ground_goes()
    {
        var crate = Block(new Vector3(0f, 0.5f, 0f), new Vector3(2f, 1f, 2f));
        var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, 1f, 0f));
        Frames(10);
        hero.Unit.State.Control = UnitControl.Talk;
        hero.Unit.IsActive = false;
        Frames(1);
        crate.Position += Maths.Right * 20f;
        Frames(60);
        Assert.Equal(0f, hero.Position.Y, 1);
        Assert.Equal("Grounded", hero.State);
    }

    [Fact]
    public void The_stick_steers_a_fall_the_same_at_any_frame_rate()
    {
        var ways = new List<Vector3>();
        foreach (var frame in new[] { 1f / 30f, 1f / 60f, 1f / 120f })
        {
            var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, 100f, 0f));
            Game.Frame(frame);
            for (var time = 0f; time < 1f - frame * 0.5f; time += frame)
            {
                hero.Steer(1f, 0f);
                Game.Frame(frame);
            }

            ways.Add(hero.Position);
            hero.Body.Destroy();
            Game.Frame(frame);
        }

        Assert.All(ways, offset => Assert.True(Vector3.Distance(offset, ways[1]) < 0.8f, $"{offset} instead of {ways[1]}"));
        Assert.InRange(ways[1].X, 3f, 8f);
    }

    [Fact]
    public void Held_back_in_the_air_the_hero_doesnt_turn_away()
    {
        var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, 100f, 0f));
        Game.Cameras.Output.Rotation = Maths.LookRotation(Maths.Right);
        hero.Body.Forward = Maths.Right;
        Steer(hero, -Vector2.UnitX, 20);
        Assert.Equal(90f, Maths.Heading(hero.Body.Forward), 2);
    }

    [Fact]
    public void Nobody_lands_while_a_jump_goes_up_or_a_skill_runs()
    {
        var hero = Spawn(Walker.HeroSpeeds, new Vector3(0f, 0.6f, 0f));
        hero.Unit.State.Attributes.TryApply(UnitAttributesUtility.PlayingJumpAnimation);
        hero.Body.Velocity = new Vector3(0f, 8f, 0f);
        Frames(5);
        Assert.Equal("FreeFall", hero.State);
        Assert.DoesNotContain(nameof(IUnitAnimator.ToggleTrigger), Dummy.Calls(hero.UnitAnimator));

        Dummy.Set(hero.Skills, nameof(IActiveSkillsManager.HasRunningSkill), true);
        Frames(60);
        Assert.Contains("ToggleTrigger(Fall)", Dummy.Calls(hero.UnitAnimator));
        Assert.False(hero.Unit.State.Attributes.Has(UnitAttributesUtility.Landing));
    }

    private int Until(Walker hero, string state, bool isRunning)
    {
        for (var frames = 0; frames < 600; frames++)
        {
            if (hero.State == state)
            {
                return frames;
            }

            Steer(hero, isRunning ? Vector2.UnitY : Vector2.Zero, 1);
        }

        throw new InvalidOperationException($"Never '{state}' but '{hero.State}' at {hero.Position}.");
    }
}
