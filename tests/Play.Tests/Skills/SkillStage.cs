using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Content.Enemies.Bosses.Biggy;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Webs;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.TestSupport;
using Skyline.Units;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Finds a situation for each of a hero's skills, and uses the skill in it.</summary>
internal sealed class SkillStage(GameDriver player, SkillArena arena)
{
    private readonly Dictionary<ActiveSkillModel, Situation> _situations = [];

    private enum Situation
    {
        Near,
        Armed,
        Far,
        Crowd,
        Boss,
        EnemyInAir,
        HeroInAir,
        HeroHovers,
        HeroRuns,
        HeroArmed,
    }

    /// <summary>Whom the last skill was used on.</summary>
    public IUnit Enemy { get; private set; } = null!;

    private UnitSkillsDecoder Decoder =>
        player.Service<IConfigProviderService>().Get<UnitsSkillsDictionary>()!.GetDecoder(player.Hero.Stats.Preset);

    /// <summary>All that the hero can do, bought or not.</summary>
    public List<ActiveSkillModel> FindSkills() =>
        [.. Decoder.Decoder!.DecodedSkills.SelectMany(static entry => entry.SkillLevels[^1].ActiveSkills).Distinct()];

    /// <summary>The skills that the player can use while another one runs.</summary>
    public IEnumerable<ActiveSkillModel> FindNextSkills(ActiveSkillModel model)
    {
        var rules = Decoder.ActiveSkillsSequence;
        return rules.GetSkillsForInterruption(model.SkillKey).Concat(rules.GetNextSkillsInSequence(model.SkillKey));
    }

    /// <summary>Uses a skill, and lets it run for a while.</summary>
    public IEnumerable Use(ActiveSkillModel model, float seconds)
    {
        // The hero may be a new one, without the skills that he has not bought.
        FindSkills().ForEach(each => player.Hero.CombatManager.ActiveSkills.Add(each));
        var skill = player.Hero.CombatManager.ActiveSkills.Get(model);
        var situation = _situations.GetValueOrDefault(model);
        yield return Prepare(situation, skill);
        while (!skill.IsAvailable(model.SkillFamily, ButtonState.None))
        {
            Assert.True(Enum.IsDefined(++situation), $"No situation makes {model.SkillKey} available.");
            yield return Prepare(situation, skill);
        }

        _situations[model] = situation;
        player.Hero.CombatManager.SkillTaskManager!.StartSkill(skill, ButtonState.None);
        yield return Seconds(seconds);
    }

    private IEnumerable Prepare(Situation situation, IActiveSkill skill)
    {
        yield return arena.Reset();
        var kind = situation switch
        {
            Situation.Armed or Situation.HeroArmed => JockDefinition.City,
            Situation.Boss => BiggyDefinition.Id,
            _ => ThugDefinition.Blue,
        };
        Enemy = arena.Spawn(kind, situation is Situation.Far or Situation.HeroArmed ? 10f : 3f);
        if (situation == Situation.Crowd)
        {
            arena.Spawn(ThugDefinition.Blue, ahead: 3f, right: 2f);
            arena.Spawn(ThugDefinition.Blue, ahead: 3f, right: -2f);
        }

        player.Hero.State.ReceiveAttackPower(1000f);
        (skill as IWebSkill)?.SetTarget(Enemy);
        yield return Seconds(0.1f);
        if (situation == Situation.EnemyInAir)
        {
            player.Hero.CombatManager.SendDamage(ThreadHits.Launch(1f), [Enemy]);
            yield return Seconds(0.5f);
        }
        else if (situation is Situation.HeroInAir or Situation.HeroHovers)
        {
            arena.LiftHero();
            yield return situation == Situation.HeroHovers ? Push(PadButton.South, 0.15f) : Seconds(0f);
            yield return Seconds(0.2f);
        }
        else if (situation == Situation.HeroRuns)
        {
            Runtime.Current.Input.LeftStick = Vector2.UnitY;
            yield return Seconds(0.1f);
        }
        else if (situation == Situation.HeroArmed)
        {
            var club = Enemy.Weapons.CurrentWeapon;
            Enemy.Weapons.DropCurrentWeapon(destroy: false, default, startTriggers: true);
            player.Hero.Weapons.EquipWeapon(club);
        }
    }
}
