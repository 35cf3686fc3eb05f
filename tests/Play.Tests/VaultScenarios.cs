using System.Collections;
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.City.Traffic;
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
    [InlineData("Velkar", null, 90f, 60)]
    public void He_vaults_it_and_comes_down_beside_his_victim(string hero, PropKind? kind, float heading, int frameRate)
    {
        _player.Begin($"{hero} over a {kind?.ToString() ?? "waiting car"}")
            .Until("he has struck", Run(Play()), within: 20).Play(1f / frameRate);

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
    public void Beside_a_van_he_doesnt_strike_from_inside_its_side()
    {
        _player.Begin("Along a van").Until("he has struck", Run(Play()), within: 20).Run();

        IEnumerable Play()
        {
            yield return _arena.Reset();
            var victim = _arena.Spawn(ThugDefinition.Red, ahead: 5.5f);
            var size = new Vector3(1.9f, PropCollider.StreetRoofHeight, 5.3f);
            var van = Runtime.Current.Scenes.Add(new SceneObject("Van")
            {
                Layer = Runtime.Current.Physics.Layers[WorldLayers.Environment],
                Position = victim.Body.Position + new Vector3(size.X * 0.5f + 0.15f, size.Y * 0.5f, 0f),
            });
            van.Add(new BoxCollider { Size = size });
            yield return Seconds(0.2f);
            yield return Push(PadButton.West);
            yield return Until(() => victim.Health.Normalize < 1f, 1f);
            Assert.True(victim.Health.Normalize < 1f, "He missed.");
            Assert.False(IsInsideSomething());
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
        const float fastest = 30f;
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
        Assert.True(longestStep < 1.01f * fastest / frameRate, $"He got onto it or down from it within a frame: {longestStep} m.");
    }

    /// <summary>Without a kind it is a car of the traffic, whose sides are steep.</summary>
    private IUnit SpawnBehind(PropKind? kind, float heading)
    {
        const float gap = 0.5f;
        var victim = _arena.Spawn(ThugDefinition.Red, ahead: 6.5f);
        var (prop, car) = (new Prop(kind ?? PropKind.Car, default, heading), VehicleShape.Sedan);
        PropCollider[] solids = kind is null
            ? [new PropCollider(default, new Vector3(car.Width, car.Height, car.Length), BlocksAirborne: true)]
            : PropCollider.Of(prop);
        var thing = Runtime.Current.Scenes.Add(new SceneObject("Thing in the way")
        {
            Layer = Runtime.Current.Physics.Layers[kind is null ? WorldLayers.Car : WorldLayers.EnvironmentDecor],
            Position = victim.Body.Position - Maths.Forward * (gap + solids[0].BoundsOn(prop).Size.Z * 0.5f),
        });
        foreach (var bounds in solids.Select(solid => solid.BoundsOn(prop)))
        {
            thing.Add(new BoxCollider { Center = bounds.Center, Size = bounds.Size });
        }

        return victim;
    }

    private bool IsInsideSomething()
    {
        const float tolerance = 0.05f;
        var body = _player.Hero.Body;
        var solid = Runtime.Current.Physics.Layers.MaskOf(WorldLayers.Environment, WorldLayers.EnvironmentDecor, WorldLayers.Car);
        return Runtime.Current.Physics.OverlapCapsule(
            body.Position + Maths.Up * (body.Radius + tolerance), body.Position + Maths.Up * (body.Height - body.Radius),
            body.Radius - tolerance, solid, new Collider[1], withTriggers: false) > 0;
    }
}
