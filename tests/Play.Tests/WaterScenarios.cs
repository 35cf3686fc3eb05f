using System.Numerics;
using Skyline.Combat.Reactions;
using Skyline.Content.City.Planning;
using Skyline.Content.City.Water;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Play.Tests.Skills;
using Skyline.Skills.Traversal.Water;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests;

/// <summary>The canal and the bay in the real game.</summary>
public sealed class WaterScenarios
{
    private readonly GameDriver _player = new();

    /// <summary>Under a bridge the deck keeps him down in the shallows, from where he can walk.</summary>
    private bool IsAshore => _player is { Skill: "", State: "Grounded" or "SittingCrouch" or "WallRunning" };

    [Fact]
    public void A_runner_wades_the_shallows_and_deep_water_throws_him_back()
    {
        var sounds = new RecordingSoundDevice();
        Stage.Play(_player.Stand(_player.Begin("Into the canal"), static () => new Vector3(150f, 0f, 50f), static () => Vector3.UnitX)
            .Do("listen", () => Runtime.Current.Audio.Device = sounds)
            .Do("run", () => GameDriver.Press(Key.W))
            .Until("he wades", () => _player is { State: "Grounded", Position.Y: < CityPlan.WaterHeight - 0.1f }, within: 3)
            .Expect("his shadow lies at his feet", () => _player.Hero.Shadow.Object.Position.Y < _player.Position.Y + 0.3f)
            .Until("he leaps", () => IsAboveWater() && _player.Skill == nameof(LeaveWaterSkill), within: 0.3)
            .Do("stop", () => GameDriver.Release(Key.W))
            .Wait(0.2)
            .Screenshot("splash")
            .Until("he is back on his own bank", () => IsAboveWater() && IsAshore, within: 2)
            .Expect("not far from where he set out", () => _player.Position.X is > 125f and < 158f)
            .Expect("with a splash", () => sounds.Heard.Contains(WaterEffects.Splash)));
    }

    [Theory]
    [InlineData(PropKind.Pond)]
    [InlineData(PropKind.Pool)]
    [InlineData(PropKind.Fountain)]
    public void Each_step_through_still_water_splashes(PropKind kind)
    {
        var sounds = new RecordingSoundDevice();
        var pond = GameDriver.Plan.Props.First(prop => prop.Kind == kind);

        // Past a fountain's column.
        var bank = pond.Position + new Vector3(-8f, 0f, 1f);
        Stage.Play(_player.Stand(_player.Begin($"Through a {kind}"), () => bank, static () => Vector3.UnitX)
            .Do("listen", () => Runtime.Current.Audio.Device = sounds)
            .Do("run", () => GameDriver.Press(Key.W))
            .Until("he is in the middle", () => _player.Position.X > pond.Position.X, within: 3)
            .Screenshot("in the water")
            .Expect("his steps splash", () => sounds.Heard.Contains(WaterEffects.Splash) && sounds.Heard.Contains(WaterEffects.Wade))
            .Do("stop", () => GameDriver.Release(Key.W)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_runs_or_leaps_through_the_column_of_a_fountain(bool leaps)
    {
        var column = GameDriver.Plan.Props.First(static prop => prop.Kind == PropKind.Fountain).Position;
        Stage.Play(_player.Stand(
                _player.Begin("Against a column").Until("he leaps low", SkillArena.Run(new SkillArena(_player).Become("Gromdar")), within: 10),
                () => column + new Vector3(-2.1f, 0.5f, 0f), static () => Vector3.UnitX)
            .Do("go", () => GameDriver.Press(leaps ? [Key.W, Key.Space] : [Key.W]))
            .Wait(0.3)
            .Screenshot("at the column")
            .Always("he is outside", 0.7, () =>
                _player.Position.Y > 2f || Vector2.Distance(_player.Position.ToHorizontalVector2(), column.ToHorizontalVector2()) > 0.6f)
            .Do("stop", () => GameDriver.Release(Key.W, Key.Space)));
    }

    [Fact]
    public void From_anywhere_in_the_water_a_few_leaps_lead_to_land()
    {
        var scenario = _player.Begin("Out of the water");
        var bay = from x in new[] { -735f, -630f, -300f, 178f, 630f, 735f } from z in new[] { -735f, -630f, 70f, 630f, 735f } select (x, z);
        var canal = from x in new[] { 163f, 180f, 194f } from z in new[] { -590f, -315f, 0f, 260f, 590f } select (x, z);
        foreach (var (x, z) in bay.Concat(canal).Where(static p => !GameDriver.Plan.Land.Any(land => land.Contains(new Vector2(p.x, p.z)))))
        {
            _player.Stand(scenario, static () => GameDriver.Plan.Streets[0].To.Position.ToVector3(), static () => Vector3.UnitZ)
                .Do($"fall in at {x}, {z}", () => _player.Teleport(new Vector3(x, CityPlan.WaterHeight - 0.3f, z), Vector3.UnitZ))
                .Wait(0.1)
                .Until($"he is ashore from {x}, {z}", () => IsAboveWater() && IsAshore, within: 10)
                .Expect("on land or on its slope", () => GameDriver.Plan.Land.Concat(GameDriver.Plan.Bridges).Any(land =>
                    land.DistanceTo(_player.Position.ToHorizontalVector2()) < CityPlan.ShoreWidth * 1.5f));
        }

        Stage.Play(scenario);
    }

    [Fact]
    public void Enemies_who_land_in_the_water_right_above_it_or_on_a_boat_are_defeated()
    {
        var boat = GameDriver.Plan.Props.Where(static prop => prop.Kind == PropKind.Boat && prop.Position.X < 178f)
            .MinBy(static prop => MathF.Abs(prop.Position.Z)).Position;
        Vector3[] ends = [boat with { X = 170f, Y = 0f }, new(157.8f, 0f, boat.Z + 8f), boat with { Y = 0f }];
        IUnit[] enemies = [];
        Stage.Play(_player.Stand(_player.Begin("Ring out"), () => new Vector3(150f, 0f, boat.Z), static () => Vector3.UnitX)
            .Do("enemies stand on the bank", () => enemies =
                [.. ends.Select(end => _player.SpawnEnemy(ThugDefinition.Red, end with { X = 153f }, -Vector3.UnitX))])
            .Wait(0.5)
            .Do("they are thrown in", () =>
            {
                foreach (var (enemy, end) in enemies.Zip(ends))
                {
                    enemy.CombatManager.StartReactions(new KnockdownReactionData());
                    enemy.Body.Transform!.Position = end;
                }
            })
            .Until("they are defeated", () =>
                enemies.All(static enemy => enemy.State.Attributes.Has(UnitAttributesUtility.Dead)), within: 6));
    }

    private static bool IsAboveWater() =>
        Runtime.Current.Cameras.Output.Position.Y > CityPlan.WaterHeight ? true : throw new ScenarioException("The camera is under water.");
}
