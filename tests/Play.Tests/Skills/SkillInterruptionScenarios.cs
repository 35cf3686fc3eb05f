using System.Collections;
using System.Numerics;
using Skyline.Ai.Groups;
using Skyline.Combat.Damage;
using Skyline.Configuration.Settings;
using Skyline.Content.Combat;
using Skyline.Content.Heroes;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Missions.Flow;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Cuts every fighting skill of every unit in the rosters, ever later, and checks that nothing stays behind.</summary>
public sealed class SkillInterruptionScenarios
{
    private const float CutInterval = 0.15f;
    private const float LatestCut = 2.4f;

    private static readonly string[] FightFamilies =
        [SkillFamilies.Attack, SkillFamilies.Special, SkillFamilies.Shoot, SkillFamilies.Gadget, SkillFamilies.Ultimate];

    private static readonly UnitAttribute[] Transient =
    [
        UnitAttributesUtility.UsingSkill, UnitAttributesUtility.Invulnerable, UnitAttributesUtility.InAir, UnitAttributesUtility.FlyingUp,
        UnitAttributesUtility.TakingDamage, UnitAttributesUtility.PreparingToJump, UnitAttributesUtility.Stunned,
    ];

    private readonly GameDriver _player = new();
    private readonly SkillArena _arena;
    private readonly SkillStage _stage;
    private readonly List<string> _faults = [];
    private IUnit _enemy = null!;
    private int _cuts;

    public SkillInterruptionScenarios()
    {
        _arena = new SkillArena(_player);
        _stage = new SkillStage(_player, _arena);
    }

    private enum Cut
    {
        Hit,
        TargetDies,
        TargetGone,
        ControlLost,
        HeroChange,
        Restart,
    }

    public static TheoryData<string> Heroes => [.. HeroRoster.Create().OfType<HeroDefinition>().Select(static hero => hero.Id.ToString())];

    private IUnit Hero => _player.Hero;

    private IHeroesSquadService Squad => _player.Service<IHeroesSquadService>();

    [Theory]
    [MemberData(nameof(Heroes))]
    [Trait("Length", "Long")]
    public void A_hero_is_restored_whenever_a_skill_is_cut(string hero) => _player.Begin($"Cutting the skills of {hero}")
        .Until("all skills are cut", Run(CutHeroSkills(hero)), within: 3000)
        .Do("nothing stayed behind", () => Assert.True(_faults.Count == 0, string.Join('\n', _faults)))
        .Run();

    [Fact]
    [Trait("Length", "Long")]
    public void An_enemy_is_restored_whenever_a_skill_is_cut() => _player.Begin("Cutting the enemies' skills")
        .Until("all skills are cut", Run(CutEnemySkills()), within: 3000)
        .Do("nothing stayed behind", () => Assert.True(_faults.Count == 0, string.Join('\n', _faults)))
        .Run();

    private static DamageObject Blow(IUnit inflictor, float amount)
    {
        var blow = ComboHits.Light(0, amount, 0);
        blow.TemporaryData.Inflictor = inflictor;
        blow.TemporaryData.Priority = int.MaxValue;
        return blow;
    }

    private IEnumerable CutHeroSkills(string hero)
    {
        yield return _arena.Become(hero);
        foreach (var model in _stage.FindSkills().Where(static model => FightFamilies.Contains(model.SkillFamily)))
        {
            yield return CutHeroSkill(model);
        }
    }

    private IEnumerable CutHeroSkill(ActiveSkillModel model)
    {
        var time = 0.02f;
        for (var isOver = false; !isOver && time < LatestCut; time += CutInterval)
        {
            yield return Use(model, time);
            isOver = _player.Skill == "";
            var cut = (Cut)(_cuts++ % (int)Cut.Restart);
            yield return Apply(cut, Hero, _enemy);
            yield return ExpectRestored($"{model.SkillKey}, {cut} at {time:0.00} s");
        }

        // A restart is slow, so each skill gets only one, halfway through.
        yield return Use(model, (time - CutInterval) / 2f);
        yield return Apply(Cut.Restart, Hero, _enemy);
        yield return ExpectRestored($"{model.SkillKey}, {Cut.Restart}");
    }

    private IEnumerable Use(ActiveSkillModel model, float seconds)
    {
        yield return _stage.Use(model, seconds);
        _enemy = _stage.Enemy;
    }

    private IEnumerable CutEnemySkills()
    {
        var kinds = _player.Service<LevelsGeneratorConfig>().Units.AllUnits.Where(static unit => unit.BehaviourConfig is not null);
        var skills =
            kinds.SelectMany(static kind => ObjectGraph.Find<ActiveSkillModel>(kind).Select(found => (kind.Id, Model: found.Value)));
        var bosses = kinds.Where(static kind => kind.BehaviourConfig!.GroupId == BotGroupUtility.Boss).Select(static kind => kind.Id);

        // Each boss times his skills by clips of his own, and a combo in one clip is a skill of its own.
        foreach (var (kind, model) in skills.DistinctBy(skill =>
            (skill.Model.GetType(), bosses.Contains(skill.Id) ? skill.Id : null,
                skill.Model is AttackSkillModel { Combo.UseSingleAnimation: true })))
        {
            for (var time = 0.1f; time < LatestCut; time += 4f * CutInterval)
            {
                yield return _arena.Reset();
                _enemy = _arena.Spawn(kind, ahead: 4f);
                yield return Seconds(0.1f);
                _enemy.CombatManager.ActiveSkills.Add(model).Use(ButtonState.None);
                yield return Seconds(time);
                var isOver = !_enemy.IsExist || !_enemy.CombatManager.ActiveSkills.HasRunningSkill;
                if (!isOver)
                {
                    yield return Apply(Cut.Hit, _enemy, Hero);
                }

                yield return ExpectRestored($"{kind}'s {model.SkillKey} at {time:0.00} s");
                if (isOver)
                {
                    break;
                }
            }
        }
    }

    private IEnumerable Apply(Cut cut, IUnit user, IUnit target)
    {
        switch (cut)
        {
            case Cut.Hit:
                user.CombatManager.TakeHit(Blow(target, 1f));
                break;
            case Cut.TargetDies when target.IsExist:
                target.CombatManager.TakeHit(Blow(user, 10000f));
                break;
            case Cut.TargetGone:
                target.Body.Destroy();
                break;
            case Cut.ControlLost:
                // What a cutscene does to the hero.
                user.Input.EnableInput(false);
                user.Input.EnableInput(true);
                break;
            case Cut.HeroChange:
                var hero = Squad.SelectedMember.CharacterId;
                yield return _arena.Become(Squad.Members.First(static member => !member.IsSelected).CharacterId.ToString());
                yield return null;
                yield return _arena.Become(hero.ToString());
                break;
            case Cut.Restart:
                _player.Service<SignalBus>().Fire(new MissionRestartSignal());
                yield return Until(() => !user.IsExist && _player.HasControl, 30f);
                Assert.False(user.IsExist, "A restart replaces the hero.");
                break;
        }
    }

    private IEnumerable ExpectRestored(string what)
    {
        for (var frame = 0; frame < 12f / Scenario.FrameTime && FindLeftovers().Any(); frame++)
        {
            // A hero who hovers stays up until he is told to sink.
            Runtime.Current.Input.Set(PadButton.LeftTrigger, Hero.State.FloatInAir);
            yield return null;
        }

        Runtime.Current.Input.Set(PadButton.LeftTrigger, false);
        if (FindLeftovers().Any())
        {
            _faults.Add($"{what}: {string.Join(", ", FindLeftovers())}");
        }
    }

    private IEnumerable<string> FindLeftovers()
    {
        var cameras = _player.Service<ICameraManager>();
        var camera = cameras.PlayerCamera;
        (string Name, bool IsLeft)[] world =
        [
            ("strands", _arena.Strands > 0),
            ("place", _arena.IsHeroLost(Center)),
            ("time scale", Runtime.Current.Clock.TimeScale != 1f),
            ("camera mode", camera != cameras.GetCamera(CameraType.Game) && camera != cameras.GetCamera(CameraType.Battle)),
            ("live camera", Runtime.Current.Cameras.Active != (camera.FreeLookCamera ?? camera.VirtualCamera)),
            ("camera input", !camera.EnabledInput),
            ("camera target", camera.FollowedTraget is not { } target || Vector3.Distance(target.Position, _player.Position) > 3f),
        ];
        var leftovers = world.Where(static check => check.IsLeft).Select(static check => check.Name).Concat(FindLeftovers(Hero));
        return _enemy.IsExist && !UnitUtils.HasAttribute(_enemy, UnitAttributesUtility.Dead)
            ? leftovers.Concat(FindLeftovers(_enemy)) : leftovers;
    }

    private static IEnumerable<string> FindLeftovers(IUnit unit)
    {
        var body = unit.Body.Transform!;
        (string Name, bool IsLeft)[] checks =
        [
            ("skill", unit.CombatManager.ActiveSkills.HasRunningSkill),
            ("reaction", unit.CombatManager.ReactionManager.HasActive),
            ("gravity", !unit.Body.Gravity),
            ("height", !unit.State.IsOnGround || body.Position.Y > 1f),
            ("tilt", body.Up.Y < 0.999f),
            ("layer", body.Layer != (unit.Team == UnitType.Enemy ? UnitUtils.EnemyLayer : UnitUtils.PlayerLayer)),
            ("root motion", unit.Movement.DisableRootMotion),
            ("animator speed", unit.Animator.AnimatorSpeed != 1f),
            ("weapon", unit.Weapons.LastDroppedWeapon is { IsAlive: true, RigidBody.IsKinematic: true }),
            .. Transient.Select(attribute => ($"{attribute}", UnitUtils.HasAttribute(unit, attribute))),
        ];
        return checks.Where(static check => check.IsLeft).Select(check => $"{unit.Team} {check.Name}");
    }
}
