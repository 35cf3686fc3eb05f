using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Bosses.Biggy;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Aerial;
using Skyline.Skills.Combat.Finishers;
using Skyline.Skills.Traversal.Dashing;
using Skyline.TestSupport;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using static Skyline.Play.Tests.Hud.HudDriver;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Combat;

/// <summary>Every hero spends an ultimate on a boss.</summary>
public sealed class UltimateScenarios
{
    private readonly GameDriver _game = new();

    private bool Burns => Skill(SkillFamilies.Ultimate).ViewModel.IsActive.Value;

    [Theory]
    [MemberData(nameof(Skills.SkillInterruptionScenarios.Heroes), MemberType = typeof(Skills.SkillInterruptionScenarios))]
    public void It_waits_for_somebody_it_can_hurt_survives_a_heavy_blow_and_burns_while_the_power_is_there(string hero)
    {
        var arena = new Skills.SkillArena(_game);
        _game.Begin($"{hero} and a boss").Until("the ultimate is spent", Run(Script()), within: 30).Run();

        IEnumerable Script()
        {
            yield return arena.Become(hero);
            yield return arena.Reset();
            _game.Hero.State.ReceiveAttackPower(1000f);
            yield return PressInVain();

            var boss = arena.Spawn(new UnitId("BossBiggy"), ahead: 4f);
            yield return Seconds(0.5f);
            UnitUtils.MadeInvulnerable(boss);
            yield return PressInVain();
            UnitUtils.MadeNonInvulnerable(boss);

            // On the brink of his next stage, in which nothing hurts him at first.
            var health = boss.State.HealthLimit.Value * 2 / 3 + 3;
            boss.State.SetHealth(health);

            var hits = 0;
            boss.Events.Subscribe<SubtractHealthSignal>(_ => hits++);
            yield return Push(PadButton.RightShoulder);
            yield return Until(() => hits > 0, 6f);
            var blow = ComboHits.Final(0, 1f);
            blow.TemporaryData.Inflictor = boss;
            blow.TemporaryData.Priority = HitPriority.Unstoppable;
            _game.Hero.CombatManager.TakeHit(blow);
            yield return Until(() => _game.Skill == "", 6f);
            var lost = health - boss.State.Health.Value;
            Assert.True(lost is > 50 and < 110, $"He lost {lost} of {health}.");
            Assert.Equal((0f, false), (_game.Hero.State.AttackPower.Value, Burns));
        }

        IEnumerable PressInVain()
        {
            yield return Push(PadButton.RightShoulder);
            yield return Seconds(0.2f);
            Assert.Equal(("", true), (_game.Skill, Burns));
        }
    }

    [Theory]
    [MemberData(nameof(Skills.SkillInterruptionScenarios.Heroes), MemberType = typeof(Skills.SkillInterruptionScenarios))]
    public void It_cuts_every_other_move_of_a_fight(string hero)
    {
        string[] families =
        [
            SkillFamilies.Attack, SkillFamilies.Special, SkillFamilies.Shoot, SkillFamilies.Gadget,

            // On the way into the fight, too.
            SkillFamilies.WebSwing, SkillFamilies.Sprint,
        ];
        var arena = new Skills.SkillArena(_game);
        var stage = new Skills.SkillStage(_game, arena);
        var ignored = new List<string>();
        _game.Begin($"{hero} finishes at once").Until("all moves are cut", Run(Script()), within: 200)
            .Do("no press was ignored", () => Assert.True(ignored.Count == 0, string.Join('\n', ignored))).Run();

        IEnumerable Script()
        {
            yield return arena.Become(hero);

            // A glider's sprint is a flight.
            foreach (var move in stage.FindSkills().Where(
                move => families.Contains(move.SkillFamily) && move is not ValdricVerticalDashSkillModel))
            {
                yield return stage.Use(move, 0.1f);
                if (_game.Skill == "")
                {
                    continue;
                }

                // The move may have lifted its own target off the ground.
                arena.Spawn(ThugDefinition.Red, ahead: 2f, right: 2f);
                yield return Push(PadButton.RightShoulder);
                if (_game.Hero.State.AttackPower.Value >= _game.Hero.State.AttackPowerForUltimate)
                {
                    ignored.Add(move.SkillKey);
                }
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Pressed_in_the_air_close_to_a_boss_it_strikes_him_from_the_ground(bool kicks)
    {
        var arena = new Skills.SkillArena(_game);
        var stage = new Skills.SkillStage(_game, arena);
        _game.Begin("in the air").Until("he has struck", Run(Script()), within: 10).Run();

        IEnumerable Script()
        {
            yield return kicks ? stage.Use(stage.FindSkills().OfType<WebSwingSkillModel>().First(), 0.7f) : arena.Reset();
            arena.RemoveEnemies();
            var boss = arena.Spawn(BiggyDefinition.Id, kicks ? _game.Position.Flat() + Maths.Forward : Center);
            yield return Seconds(0.1f);
            if (!kicks)
            {
                // Right over him.
                arena.LiftHero(1.4f);
            }

            _game.Hero.State.ReceiveAttackPower(1000f);
            yield return Push(PadButton.RightShoulder);
            yield return Seconds(1f);
            var offset = _game.Position - boss.Body.Position;
            Assert.Equal(nameof(FatalitySkill), _game.Skill);
            Assert.InRange(offset.Y, -0.05f, 0.05f);
            Assert.InRange(offset.Flat().Length(), 0.7f, 2f);
        }
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(0.15f)]
    public void With_a_car_right_behind_him_he_strikes_from_where_he_stands(float heightOverVictim)
    {
        const float bonnetHeight = 0.48f;
        var arena = new Skills.SkillArena(_game);
        _game.Begin("before a car").Until("he has struck", Run(Script()), within: 10).Run();

        IEnumerable Script()
        {
            yield return arena.Reset();
            AddBlock(heightOverVictim, front: 0.4f);
            AddBlock(heightOverVictim + bonnetHeight, front: -0.4f);
            _game.Teleport(Center + Maths.Up * heightOverVictim, Maths.Forward);
            arena.Spawn(BiggyDefinition.Id, ahead: 1.02f);
            yield return Seconds(0.3f);
            _game.Hero.State.ReceiveAttackPower(1000f);
            yield return Push(PadButton.RightShoulder);
            yield return Seconds(0.5f);
            Assert.Equal(nameof(FatalitySkill), _game.Skill);
            Assert.InRange(_game.Position.Y - heightOverVictim, -0.05f, 0.05f);
        }

        static void AddBlock(float top, float front)
        {
            var block = new SceneObject("Block")
            {
                Layer = UnitUtils.EnvironmentLayer, Position = Center + new Vector3(0f, top - 0.5f, front - 1f),
            };
            block.Add(new BoxCollider { Size = new Vector3(4f, 1f, 2f) });
            Runtime.Current.Scenes.Add(block);
        }
    }

    [Fact]
    public void The_focus_bar_shows_a_gap_until_it_is_ready()
    {
        _game.Begin("focus").Until("it is full", Run(Script()), within: 5).Run();

        IEnumerable Script()
        {
            var power = _game.Hero.State;
            foreach (var lacking in new[] { 0.2f, 0f })
            {
                power.SpendAttackPower(1000f);
                power.ReceiveAttackPower(power.AttackPowerForUltimate - lacking);
                yield return Seconds(0.1f);
                Assert.Equal((lacking == 0f, lacking == 0f), (Burns, Shown<PlayerHealthBarView>()[0].PowerBlocks[^1].Value > 0.85f));
            }
        }
    }

    [Theory]
    [InlineData("Velkar")]
    [InlineData("Quillon")]
    [InlineData("Valdric")]
    public void It_is_not_wasted_on_who_is_nearly_beaten_but_also_takes_who_lies(string hero)
    {
        var arena = new Skills.SkillArena(_game);
        _game.Begin($"{hero} picks a victim").Until("he has picked", Run(Script()), within: 30).Run();

        IEnumerable Script()
        {
            yield return arena.Become(hero);
            yield return arena.Reset();
            _game.Hero.State.ReceiveAttackPower(1000f);
            var beaten = arena.Spawn(ThugDefinition.Red, ahead: 2f);
            var fresh = arena.Spawn(ThugDefinition.Red, ahead: 4f, right: 1.5f);
            beaten.Health.Normalize = 0.2f;
            yield return Seconds(0.5f);
            yield return Push(PadButton.RightShoulder);
            yield return Until(() => fresh.Health.Normalize < 0.1f, 6f);
            Assert.True(fresh.Health.Normalize < 0.1f);

            yield return arena.Reset();
            _game.Hero.State.ReceiveAttackPower(1000f);
            var felled = arena.Spawn(ThugDefinition.Red, ahead: 2f);
            yield return Seconds(0.3f);
            var blow = ComboHits.Final(0, 1f);
            blow.TemporaryData.Inflictor = _game.Hero;
            felled.CombatManager.TakeHit(blow);
            yield return Until(() => UnitUtils.HasAttribute(felled, UnitAttributesUtility.Laying), 3f);
            yield return Seconds(0.1f);
            yield return Push(PadButton.RightShoulder);
            yield return Until(() => felled.Health.Normalize < 0.1f, 4f);
            Assert.True(felled.Health.Normalize < 0.1f, $"He has {felled.Health.Normalize:0.0} left.");
        }
    }
}
