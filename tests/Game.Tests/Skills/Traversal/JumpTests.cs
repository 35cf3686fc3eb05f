/*
 * Checks the speeds, heights and states of jumps: one after another, off a perch, out of a hard
 * landing and from a release without a swing. The hero starts at a height of 200, and tests that
 * need ground put a block under him. Skills are either used directly or reached by holding the web
 * swing button, and the body is read after a counted number of frames.
 */
using System.Numerics;
using Skyline.Configuration;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Swinging;
using Skyline.Tests.Movement;
using Skyline.TestSupport;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Skills.Traversal;

/// <summary>The hero is high in the air, where no ground has a say.</summary>
public sealed class JumpTests : MovementTest
{
    private readonly VelkarSkills _skills = new();
    private readonly SkillHero _hero;

    public JumpTests() => _hero = new SkillHero(Vector3.UnitY * 200f, _skills.CreateDecoder(null!));

    [Fact]
    public void A_jump_that_follows_another_between_two_steps_falls_no_faster()
    {
        _hero.Skills.Add(_skills.Jump);
        var jump = _hero.Skills.Get(_skills.Jump);
        jump.Use(ButtonState.None);
        Frames(12);
        jump.Interrupt();
        jump.Use(ButtonState.None);
        Frames(12);

        var speed = _hero.Body.Velocity.Y;
        Frames(3);
        // Speed lost over three frames, divided by their time, is the pull on the hero. If the
        // interrupted jump still pulled as well, it would come out above plain gravity.
        Assert.Equal(MovementTuning.Gravity, (speed - _hero.Body.Velocity.Y) / (3f * FrameTime), 0.1f);
    }

    [Fact]
    public void A_perched_hero_pushes_himself_off()
    {
        // Its top lies at 195 + 5 = 200, right where the hero is put.
        Block(new Vector3(0f, 195f, 0f), new Vector3(20f, 10f, 20f));
        var speeds = new List<float>();
        // The jump from the ground is the yardstick for the one from the perch: both start at the
        // same place, so the difference in speed is the push alone.
        foreach (var isPerched in new[] { false, true })
        {
            _hero.Body.Transform!.Position = Vector3.UnitY * 200f;
            Frames(60);
            if (isPerched)
            {
                _hero.Unit.State.Attributes.TryApply(UnitAttributesUtility.OnPillar);
            }

            Frames(3);
            Assert.Equal(isPerched ? "- SittingOnPillar" : "- Grounded", _hero.Doing);
            _hero.Press(SkillFamilies.WebSwing);
            Frames(20);
            speeds.Add(_hero.Body.HorizontalVelocity.Length());
            _hero.Release(SkillFamilies.WebSwing);
        }

        Assert.Equal(_skills.Swing.JumpFromPillarSpeed, speeds[1] - speeds[0], 0.5f);
    }

    [Fact]
    public void A_jump_out_of_a_hard_landing_takes_off()
    {
        Block(new Vector3(0f, 135f, 0f), new Vector3(20f, 10f, 20f));
        // The state can change before the feet touch, so both are awaited. The frame limit turns a
        // landing that never comes into a failed assertion below instead of an endless loop.
        for (var frame = 0; frame < 600 && (_hero.Doing != "- FreeFallLanding" || !_hero.Body.IsGrounded); frame++)
        {
            Frames(1);
        }

        Frames(3);
        Assert.Equal("- FreeFallLanding", _hero.Doing);
        _hero.Press(SkillFamilies.WebSwing);
        Frames(20);
        // The block's top is at 140, so the hero has to be 2 to 5 above it.
        Assert.InRange(_hero.Body.Position.Y, 142f, 145f);
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(20f)]
    [InlineData(500f)]
    public void A_release_without_a_swing_throws_up_and_ahead_within_the_swings_limit(float speed)
    {
        // The speeds stand for no push ahead, a plain one and one cut by the swing's limit.
        var model = new ReleaseWebSwingJumpSkillModel { WebSwingingSkill = _skills.Swing, Angle = 20f, Velocity = speed };
        var release = new ReleaseWebSwingJumpSkill(_hero.Unit, model, Dummy.Of<IConfigProviderService>());
        release.Use(ButtonState.None);

        var velocity = _hero.Body.Velocity;
        Assert.True(velocity.Y > 0f);
        // Without speed he must still rise, as checked above, but not move ahead.
        Assert.Equal(speed > 0f, velocity.Z > 0f);
        Assert.InRange(velocity.Length(), 0f, _skills.Swing.VelocityLimit + 0.01f);
        Assert.True(_hero.Unit.State.Attributes.Has(UnitAttributesUtility.PlayingWebJumpAnimation));

        // Enough frames for the skill to end, which must also take its animation attribute away.
        Frames(120);
        Assert.Equal(SkillStatus.Success, release.Status);
        Assert.False(_hero.Unit.State.Attributes.Has(UnitAttributesUtility.PlayingWebJumpAnimation));
    }
}
