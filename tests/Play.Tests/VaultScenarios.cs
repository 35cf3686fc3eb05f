using System.Collections;
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Play.Tests.Skills;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Finishers;
using Skyline.TestSupport;
using Skyline.Units;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests;

/// <summary>A hero strikes at somebody who stands right behind one of the things in the streets.</summary>
public sealed class VaultScenarios
{
    private readonly GameDriver _player = new();
    private readonly SkillArena _arena;

    public VaultScenarios() => _arena = new SkillArena(_player);

    [Theory]
    [InlineData("Velkar", PropKind.Car, 90f, 60)]
    [InlineData("Gromdar", PropKind.Car, 0f, 30)]
    [InlineData("Tolvark", PropKind.Stall, 0f, 144)]
    [InlineData("Quillon", PropKind.Planter, 0f, 60)]
    [InlineData("Ylvra", PropKind.Bench, 0f, 60)]
    public void He_vaults_it_and_comes_down_beside_his_victim(string hero, PropKind kind, float heading, int frameRate)
    {
        _player.Begin($"{hero} over a {kind}").Until("he has struck", Run(Play()), within: 20).Play(1f / frameRate);

        IEnumerable Play()
        {
            yield return _arena.Become(hero);
            yield return _arena.Reset();
            var victim = SpawnBehind(kind, heading);
            yield return Seconds(0.2f);
            Runtime.Current.Input.Set(PadButton.West, true);
            yield return Vault(frameRate, seconds: 1f);

            var way = victim.Body.Position - _player.Position;
            Assert.True(victim.Health.Normalize < 1f, "He missed.");
            Assert.InRange(way.Y, -0.1f, 0.1f);
            Assert.InRange(way.Length(), 0.7f, 2f);
            Assert.InRange(Maths.Angle(way, _player.Hero.Body.Forward), 0f, 20f);
        }
    }

    [Fact]
    public void The_leaps_of_the_ultimates_lead_over_it()
    {
        var stage = new SkillStage(_player, _arena);
        _player.Begin("Ultimates over a car").Until("he has struck", Run(Play()), within: 20).Run();

        IEnumerable Play()
        {
            var leaps = stage.FindSkills().FindAll(static model => model is WebFlipStrikeSkillModel or KneeFinishSkillModel);
            Assert.Equal(2, leaps.Count);
            foreach (var model in leaps)
            {
                yield return _arena.Reset();
                SpawnBehind(PropKind.Car, heading: 90f);
                _player.Hero.State.ReceiveAttackPower(1000f);
                yield return Seconds(0.2f);
                var skill = _player.Hero.CombatManager.ActiveSkills.Add(model);
                Assert.True(skill.IsAvailable(model.SkillFamily, ButtonState.None));
                _player.Hero.CombatManager.SkillTaskManager!.StartSkill(skill, ButtonState.None);
                yield return Vault(frameRate: 60, seconds: 1.5f);
            }
        }
    }

    private IEnumerable Vault(int frameRate, float seconds)
    {
        var (top, height, longestStep) = (0f, _player.Position.Y, 0f);
        for (var frame = 0; frame < seconds * frameRate; frame++)
        {
            yield return null;
            Assert.False(IsInsideSomething(), $"He is inside it after {frame} frames.");
            longestStep = MathF.Max(longestStep, MathF.Abs(_player.Position.Y - height));
            height = _player.Position.Y;
            top = MathF.Max(top, height);
        }

        Assert.True(top > 0.4f, "He went round it.");
        Assert.True(longestStep < 0.7f * top, "He got onto it or down from it within a frame.");
    }

    private IUnit SpawnBehind(PropKind kind, float heading)
    {
        const float gap = 0.5f;
        var victim = _arena.Spawn(ThugDefinition.Red, ahead: 6.5f);
        var depth = PropCollider.Of(new Prop(kind, default, heading))[0].BoundsOn(new Prop(kind, default, heading)).Size.Z;
        var prop = new Prop(kind, victim.Body.Position - Maths.Forward * (gap + depth * 0.5f), heading);
        var thing = Runtime.Current.Scenes.Add(new SceneObject($"{kind}")
        {
            Layer = Runtime.Current.Physics.Layers[WorldLayers.EnvironmentDecor],
        });
        foreach (var bounds in PropCollider.Of(prop).Select(solid => solid.BoundsOn(prop)))
        {
            thing.Add(new BoxCollider { Center = bounds.Center, Size = bounds.Size });
        }

        return victim;
    }

    private bool IsInsideSomething()
    {
        const float tolerance = 0.05f;
        var (body, solid) = (_player.Hero.Body, Runtime.Current.Physics.Layers.MaskOf(WorldLayers.Environment, WorldLayers.EnvironmentDecor));
        return Runtime.Current.Physics.OverlapCapsule(
            body.Position + Maths.Up * (body.Radius + tolerance), body.Position + Maths.Up * (body.Height - body.Radius),
            body.Radius - tolerance, solid, new Collider[1], withTriggers: false) > 0;
    }
}
