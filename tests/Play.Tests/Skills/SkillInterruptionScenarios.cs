using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Content.Combat;
using Skyline.Content.Controls;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Heroes;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Missions.Flow;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Webs;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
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
    private readonly List<string> _faults = [];
    private IUnit _enemy = null!;
    private int _cuts;

    public SkillInterruptionScenarios() => _arena = new SkillArena(_player);

    private enum Situation
    {
        Near,
        Armed,
        Far,
        Crowd,
        EnemyInAir,
        HeroInAir,
    }

    private enum Cut
    {
        Hit,
        TargetDies,
        ControlLost,
    }

    public static TheoryData<string> Heroes => [.. HeroRoster.Create().OfType<HeroDefinition>().Select(static hero => hero.Id.ToString())];

    private IUnit Hero => _player.Hero;

    [Theory]
    [MemberData(nameof(Heroes))]
    [Trait("Length", "Long")]
    public void A_hero_is_restored_whenever_a_skill_is_cut(string hero) => _player.Begin($"Cutting the skills of {hero}")
        .Until("all skills are cut", Run(CutHeroSkills(hero)), within: 3000)
        .Do("nothing stayed behind", () => Assert.True(_faults.Count == 0, string.Join('\n', _faults)))
        .Play();

    [Fact]
    [Trait("Length", "Long")]
    public void An_enemy_is_restored_whenever_a_skill_is_cut() => _player.Begin("Cutting the enemies' skills")
        .Until("all skills are cut", Run(CutEnemySkills()), within: 3000)
        .Do("nothing stayed behind", () => Assert.True(_faults.Count == 0, string.Join('\n', _faults)))
        .Play();

    private static DamageObject Blow(IUnit inflictor, float amount)
    {
        var blow = ComboHits.Light(0, amount, 0);
        (blow.TemporaryData.Inflictor, blow.TemporaryData.Priority) = (inflictor, int.MaxValue);
        return blow;
    }

    private IEnumerable CutHeroSkills(string hero)
    {
        if (_player.HeroName != hero)
        {
            var squad = _player.Service<IHeroesSquadService>();
            if (squad.TrySelectMember(new CharacterId(hero)) != SelectSquadHeroResponse.Success)
            {
                _player.Hire(new CharacterId(hero));
                squad.TrySelectMember(new CharacterId(hero));
            }

            yield return Until(() => _player.HeroName == hero && _player.HasControl, 5f);
            Assert.Equal(hero, _player.HeroName);
        }

        var decoder = _player.Service<IConfigProviderService>().Get<UnitsSkillsDictionary>()!.GetDecoder(Hero.Stats.Preset);
        var models = decoder.Decoder!.DecodedSkills.SelectMany(static entry => entry.SkillLevels[^1].ActiveSkills)
            .Where(static model => FightFamilies.Contains(model.SkillFamily)).Distinct().ToList();
        models.ForEach(model => Hero.CombatManager.ActiveSkills.Add(model));
        foreach (var model in models)
        {
            yield return CutHeroSkill(model);
        }

        yield return RestartDuring(models[^1]);
    }

    private IEnumerable CutHeroSkill(ActiveSkillModel model)
    {
        var skill = Hero.CombatManager.ActiveSkills.Get(model);
        var situation = Situation.Near;
        for (var time = 0.02f; time < LatestCut; time += CutInterval)
        {
            yield return Stage(situation, skill);
            while (!skill.IsAvailable(model.SkillFamily, ButtonState.None))
            {
                Assert.True(Enum.IsDefined(++situation), $"No situation makes {model.SkillKey} available.");
                yield return Stage(situation, skill);
            }

            skill.Use(ButtonState.None);
            yield return Seconds(time);
            var isOver = _player.Skill == "";
            var cut = (Cut)(_cuts++ % 3);
            Apply(cut, Hero, _enemy);
            yield return ExpectRestored($"{model.SkillKey}, {cut} at {time:0.00} s");
            if (isOver)
            {
                break;
            }
        }
    }

    private IEnumerable CutEnemySkills()
    {
        var kinds = _player.Service<LevelsGeneratorConfig>().Units.AllUnits.Where(static unit => unit.BehaviourConfig is not null);
        var skills =
            kinds.SelectMany(static kind => ObjectGraph.Find<ActiveSkillModel>(kind).Select(found => (kind.Id, Model: found.Value)));
        foreach (var (kind, model) in skills.DistinctBy(static skill => skill.Model.GetType()))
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
                    Apply(Cut.Hit, _enemy, Hero);
                }

                yield return ExpectRestored($"{kind}'s {model.SkillKey} at {time:0.00} s");
                if (isOver)
                {
                    break;
                }
            }
        }
    }

    private IEnumerable RestartDuring(ActiveSkillModel model)
    {
        var first = Hero;
        yield return Stage(Situation.Near, Hero.CombatManager.ActiveSkills.Get(model));
        Hero.CombatManager.ActiveSkills.Use(model);
        yield return Seconds(CutInterval);
        _player.Service<SignalBus>().Fire(new MissionRestartSignal());
        yield return Until(() => !first.IsExist && _player.HasControl, 30f);
        yield return ExpectRestored($"{model.SkillKey}, restart");
    }

    private IEnumerable Stage(Situation situation, IActiveSkill skill)
    {
        yield return _arena.Reset();
        _enemy =
            _arena.Spawn(situation == Situation.Armed ? JockDefinition.City : ThugDefinition.Blue, situation == Situation.Far ? 10f : 3f);
        if (situation == Situation.Crowd)
        {
            _arena.Spawn(ThugDefinition.Blue, ahead: 3f, right: 2f);
            _arena.Spawn(ThugDefinition.Blue, ahead: 3f, right: -2f);
        }

        Hero.State.ReceiveAttackPower(1000f);
        (skill as IWebSkill)?.SetTarget(_enemy);
        yield return Seconds(0.1f);
        if (situation == Situation.EnemyInAir)
        {
            Hero.CombatManager.SendDamage(ThreadHits.Launch(1f), [_enemy]);
            yield return Seconds(0.5f);
        }
        else if (situation == Situation.HeroInAir)
        {
            _arena.LiftHero();
            yield return Seconds(0.2f);
        }
    }

    private static void Apply(Cut cut, IUnit user, IUnit target)
    {
        switch (cut)
        {
            case Cut.Hit:
                user.CombatManager.TakeHit(Blow(target, 1f));
                break;
            case Cut.TargetDies when target.IsExist:
                target.CombatManager.TakeHit(Blow(user, 10000f));
                break;
            case Cut.ControlLost:
                // What a hero change and a cutscene do to the hero.
                user.Input.EnableInput(false);
                user.Input.EnableInput(true);
                break;
        }
    }

    private IEnumerable ExpectRestored(string what)
    {
        yield return Until(() => !FindLeftovers().Any(), 12f);
        if (FindLeftovers().Any())
        {
            _faults.Add($"{what}: {string.Join(", ", FindLeftovers())}");
        }
    }

    private IEnumerable<string> FindLeftovers()
    {
        (string Name, bool IsLeft)[] world = [("strands", _arena.Strands > 0), ("time scale", Runtime.Current.Clock.TimeScale != 1f)];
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
