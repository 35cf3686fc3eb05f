using System.Collections;
using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Play.Tests.Skills;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Services;

namespace Skyline.Play.Tests;

/// <summary>Fights with the gangs of the city, played by gamepad in the real game.</summary>
public sealed class FightScenarios
{
    private const PadButton Strike = PadButton.West;
    private const PadButton Jump = PadButton.South;

    private readonly GameDriver _player = new();
    private IUnit _enemy = null!;
    private int _health;
    private Vector3 _place;

    private float Gap => UnitUtils.DistanceBetweenColliders(_player.Hero, _enemy);

    [Theory]
    [InlineData("City_Melee_GangRed", null)]
    [InlineData("City_Pistol_Bandit", "Pistol")]
    [InlineData("City_Baton_Jock", "Baton")]
    public void A_four_hit_combo_knocks_down_an_enemy_who_gets_up_again(string kind, string? weapon)
    {
        var scenario = StandBehind($"Four blows at {kind}", kind, metres: 1.7f)
            .Do("he is known by his weapon", () => Assert.Equal(weapon, _enemy.Weapons.CurrentWeapon?.Preset!.Id))
            .Do("he wakes up", () => _enemy.Body.Transform!.Require<EnemyController>().EnableAI = true)
            .Until("he turns to the hero", () => UnitUtils.IsFacingToTarget(_enemy, _player.Hero.Body.Transform), within: 0.6)
            .Do("nobody fights back", PauseEnemies)
            .Do("nor counters", () => _enemy.CombatManager.PassiveSkills.Clear())
            .Do("step up to him", () => _player.Teleport(_enemy.Body.Position + _enemy.Body.Forward * 1.5f, -_enemy.Body.Forward))
            .Do("count from here", _player.StartWatch);
        for (var hit = 1; hit <= 4; hit++)
        {
            var (soonest, latest) = hit switch { 1 => (0.1f, 0.3f), 4 => (0.45f, 0.7f), _ => (0.3f, 0.55f) };
            scenario.Expect("he is on his feet", () => !Is(UnitAttributesUtility.FlyingUp) && _enemy.State.IsOnGround);
            Land(scenario, $"blow {hit}")
                .Do("it is on the beat", () => Assert.InRange(_player.Seconds, soonest, latest))
                .Do("and at arm's length", () => Assert.InRange(Gap, 0.3f, 0.8f))
                .Do("count from here", _player.StartWatch)
                .Screenshot($"blow {hit}");
        }

        Stage.Play(scenario
            .Until("he flies", () => Is(UnitAttributesUtility.FlyingUp), within: 0.3)
            .Until("he lies", () => Is(UnitAttributesUtility.Laying), within: 1.2)
            .Screenshot("down")
            .Do("well away", () => Assert.InRange(Gap, 1.5f, 6f))
            .Expect("nobody has cut the hero short", () => _player.Hero.Health.Normalize == 1f)
            .Until("he gets up", () => Is(UnitAttributesUtility.StandingUp), within: 2.5)
            .Wait(0.4)
            .Screenshot("getting up")
            .Until("he is ready again", () => _enemy.CanUseSkill, within: 1.5));
    }

    [Theory]
    [InlineData("City_Melee_GangRed", true, false)]
    [InlineData("City_Baton_Jock", true, true)]
    [InlineData("Crusher", false, false)]
    public void Whom_a_light_blow_kills_the_last_one_of_the_combo_fells(string kind, bool flies, bool strikes)
    {
        var falling = flies ? UnitAttributesUtility.FlyingUp : UnitAttributesUtility.Dead;
        var misses = 0;
        Stage.Play(Tap(kind, strikes)
            .Do("count blows that miss", () => _player.Service<ICombatMessagesReceiver>().OnMessageReceived +=
                message => misses += message.Condition.CombatMessageType == CombatMessageType.Miss ? 1 : 0)
            .Expect("he reels", () => !Is(UnitAttributesUtility.Dead) && _enemy.CombatManager.ReactionManager.HasActive)
            .Wait(0.2)
            .Screenshot("reeling")
            .Until("the last blow fells him", () => Is(falling), within: flies ? 1 : 0.4)
            .Wait(0.1)
            .Screenshot("felled")
            .Until("he is dead", () => Is(UnitAttributesUtility.Dead), within: 3.5)
            .Do("it hasn't missed", () => Assert.Equal(0, misses)));
    }

    [Fact]
    public void Whom_a_light_blow_kills_dies_also_if_the_last_one_never_comes() => Stage.Play(Tap("City_Melee_GangRed")
        .Do("dodge", () => Runtime.Current.Input.Set(PadButton.East, true))
        .Wait(0.25)
        .Do("begin the next combo", static () => Runtime.Current.Input.Set(Strike, true))
        .Until("he is dead", () => Is(UnitAttributesUtility.Dead), within: 1));

    [Fact]
    public void An_attack_out_of_a_swing_brings_the_hero_down_on_his_target()
    {
        var scenario = StandBehind("From above", "City_Baton_Jock", metres: 8f)
            .Do("nobody fights back", PauseEnemies)
            .Do("hold the swing", () => Runtime.Current.Input.Set(Jump, true))
            .Until("he is in the air", () => _player.Position.Y > 3f, within: 1)
            .Do("count from here", _player.StartWatch)
            .Screenshot("above");
        Stage.Play(Land(scenario, "knee")
            .Do("let go of the swing", () => Runtime.Current.Input.Set(Jump, false))
            .Do("it came at once", () => Assert.InRange(_player.Seconds, 0.2f, 0.45f))
            .Screenshot("knee")
            .Expect("he is down and close", () => _player.Position.Y < 0.3f && Gap < 0.7f)
            .Until("the leap is over", () => _player.Skill == "", within: 1)
            .Do("mark the place", () => _place = _player.Position)
            .Always("he stays there", 0.3, () => Vector3.Distance(_player.Position, _place) < 0.1f));
    }

    [Fact]
    public void An_attack_reaches_who_stands_below_the_roof() => Stage.Play(
        Land(
            StandBehind("From a roof", "City_Baton_Jock", metres: 4f)
                .Do("nobody fights back", PauseEnemies)
                .Do("stand on a roof", () =>
                {
                    var roof = Runtime.Current.Scenes.Add(new SceneObject("Roof")
                    {
                        Layer = Runtime.Current.Physics.Layers[WorldLayers.Environment], Position = _player.Position - Maths.Forward * 1.5f,
                    });
                    roof.Add(new BoxCollider { Size = new Vector3(6f, 4.4f, 6f) });
                    _player.Teleport(_player.Position + Maths.Up * 2.2f, Maths.Forward);
                })
                .Wait(0.3),
            "knee"));

    [Theory]
    [InlineData("Velkar", 15f)]
    [InlineData("Quillon", 20f)]
    [InlineData("Gromdar", 14f)]
    public void In_a_fight_one_tap_runs_to_an_enemy_who_is_too_far_for_a_leap_until_the_stick_says_otherwise(string hero, float distance)
    {
        var arena = new SkillArena(_player);
        Stage.Play(_player.Begin($"{hero} runs to an enemy")
            .Until("all is tried", SkillArena.Run(Play()), within: 40));

        IEnumerable Play()
        {
            yield return arena.Become(hero);
            yield return Tap();
            yield return SkillArena.Seconds(1f);
            Assert.True(Gap > distance - 3f, "He runs although nobody fights.");

            yield return BeginRun("a blow");
            yield return SkillArena.Until(() => _enemy.Health.Normalize < 1f, 4f);
            Assert.True(_enemy.Health.Normalize < 1f, "He doesn't strike.");
            Assert.InRange(Gap, 0f, 1.5f);

            yield return CutShort("the stick", static () => Runtime.Current.Input.LeftStick = -Vector2.UnitY, turnsBack: true);
            yield return CutShort("a vanished target", arena.RemoveEnemies);
            yield return CutShort("a beaten target", () => _enemy.State.SpendHealth(int.MaxValue));

            yield return GiveUp("a balcony", () => [Lift(_enemy)]);
            yield return GiveUp("a fence", () => [Build(_player.Position + Maths.Forward * 3f, new Vector3(4f, 3f, 0.2f))]);
            yield return GiveUp("an edge", () => [Lift(_enemy), Lift(_player.Hero)]);
            Assert.True(_player.Position.Y > 3f, "He fell off.");
        }

        IEnumerable BeginRun(string end)
        {
            yield return Tap(UnitAttributesUtility.ForceInBattle);
            yield return SkillArena.Seconds(0.4f);
            Assert.True(
                _player.Skill == "ComboAttackSkill" && _player.Hero.Body.HorizontalVelocity.Length() > 4f, $"Before {end} he doesn't run.");
        }

        IEnumerable CutShort(string end, Action act, bool turnsBack = false)
        {
            yield return BeginRun(end);
            act();
            yield return SkillArena.Until(() => _player.Skill == "", 1f);
            Assert.True(_player.Skill == "", $"He runs on after {end}.");
            Assert.True(
                _player.Hero is { CanMove: true, CanUseSkill: true, State.DisableMovementInput: false }, $"He is stuck after {end}.");
            yield return SkillArena.Seconds(0.4f);
            Assert.True(_player.Hero.Body.HorizontalVelocity.Z < -4f == turnsBack, $"He runs the wrong way after {end}.");
            Runtime.Current.Input.LeftStick = Vector2.Zero;
        }

        IEnumerable GiveUp(string end, Func<SceneObject[]> build)
        {
            yield return Tap(UnitAttributesUtility.ForceInBattle);
            var obstacles = build();
            yield return SkillArena.Until(() => _player.Skill == "", 6f);
            Assert.True(_player.Skill == "" && _enemy.Health.Normalize == 1f, $"He doesn't give up at {end}.");
            Array.ForEach(obstacles, static obstacle => obstacle.Destroy());
        }

        static SceneObject Lift(IUnit unit)
        {
            unit.Body.Transform!.Position += Maths.Up * 4f;
            return Build(unit.Body.Position - Maths.Up * 0.25f, new Vector3(3f, 0.5f, 3f));
        }

        static SceneObject Build(Vector3 position, Vector3 size)
        {
            var built = Runtime.Current.Scenes.Add(new SceneObject("Built")
            {
                Layer = Runtime.Current.Physics.Layers[WorldLayers.Environment], Position = position,
            });
            built.Add(new BoxCollider { Size = size });
            return built;
        }

        IEnumerable Tap(params UnitAttribute[] attributes)
        {
            yield return arena.Reset();
            _enemy = arena.Spawn(new UnitId("City_Melee_GangRed"), distance);
            _player.Hero.State.Attributes.TryApply(attributes);
            yield return SkillArena.Seconds(0.1f);
            yield return SkillArena.Push(Strike);
            _player.Hero.State.Attributes.TryRemove(UnitAttributesUtility.ForceInBattle);
        }
    }

    [Fact]
    public void A_dodge_at_an_enemy_sets_off_at_once()
    {
        var scenario = StandBehind("Past him", "City_Melee_GangRed", metres: 2.5f)
            .Do("dodge at him", () =>
            {
                _place = _player.Position;
                _health = _enemy.State.Health.Value;
                Runtime.Current.Input.LeftStick = Vector2.UnitY;
                Runtime.Current.Input.Set(PadButton.East, true);
            })
            .Always("time doesn't stop", 0.2, static () => Runtime.Current.Clock.TimeScale == 1f)
            .Do("let go", static () =>
            {
                Runtime.Current.Input.LeftStick = Vector2.Zero;
                Runtime.Current.Input.Set(PadButton.East, false);
            });
        Stage.Play(scenario
            .Expect("he has pushed him", () => _enemy.State.Health.Value < _health)
            .Expect("and is on his way", () => Vector3.Distance(_player.Position, _place) > 0.8f));
    }

    [Fact]
    public void An_attack_without_a_target_does_not_break_a_flight() => Stage.Play(_player.Begin("At nobody")
        .Do("be thrown over the square", () => _player.Teleport(_player.Position + Maths.Up * 40f, Vector3.UnitZ))
        .Until("he falls", () => _player.State == "FreeFall", within: 1)
        .Do("strike", () => Runtime.Current.Input.Set(Strike, true))
        .Always("he falls on", 0.3, () => _player is { State: "FreeFall", Skill: "" }));

    private void PauseEnemies()
    {
        foreach (var enemy in _player.Service<IActiveEnemyProvider>().ActiveEnemy)
        {
            enemy.EnableAI = false;
        }
    }

    private bool Is(UnitAttribute attribute) => _enemy.State.Attributes.Has(attribute);

    private Scenario StandBehind(string name, string kind, float metres) => _player.Begin(name)
        .Do("an enemy turns his back", () =>
            _enemy = _player.SpawnEnemy(new UnitId(kind), _player.Position + Maths.Forward * (metres + 8f), Maths.Forward))
        .Wait(1)
        .Do("go behind him", () => _player.Teleport(_enemy.Body.Position - Maths.Forward * metres, Maths.Forward))
        .Wait(0.2);

    /// <summary>A single tap at an enemy who has one point of health left.</summary>
    private Scenario Tap(string kind, bool strikes = false) => StandBehind($"One tap at {kind}", kind, metres: 1.6f)
        .Do("he may fight", () => _enemy.Body.Transform!.Require<EnemyController>().EnableAI = strikes)
        .Until("he does", () => _enemy.CombatManager.ActiveSkills.HasRunningSkill == strikes)
        .Do("step up to him", () => _player.Teleport(_enemy.Body.Position - Maths.Forward * 1.6f, Maths.Forward))
        .Do("press once", () =>
        {
            _enemy.State.SetHealth(1);
            Runtime.Current.Input.Set(Strike, true);
        })
        .Wait(0.05)
        .Do("let go", () => Runtime.Current.Input.Set(Strike, false))
        .Until("he is beaten", () => _enemy.State.Health.Value == 0, within: 0.6);

    private Scenario Land(Scenario scenario, string hit) => scenario
        .Do($"press for the {hit}", () =>
        {
            // Critical hits must not decide whether he lives.
            _enemy.Health.Normalize = 1f;
            _health = _enemy.State.Health.Value;
            Runtime.Current.Input.Set(Strike, true);
        })
        .Wait(0.05)
        .Do("let go", () => Runtime.Current.Input.Set(Strike, false))
        .Until($"the {hit} lands", () => _enemy.State.Health.Value < _health, within: 1);
}
