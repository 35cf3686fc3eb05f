using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Audio;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Skills;
using Skyline.Skills.Combat.Finishers;
using Skyline.Skills.Combat.Webs;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Trials for the moves that Velkar and Ylvra share.</summary>
public abstract class ThreadTreeScenarios(string hero) : SkillTreeScenarios(hero)
{
    [Fact]
    public void Whoever_drops_onto_an_enemy_hits_him_before_and_after_he_has_learnt_the_swing_kick() => Play("From above", DropOnto());

    [Fact]
    public void Whoever_is_caught_by_a_strand_hears_no_fist() => Play("By a strand", Catch());

    private IEnumerable Catch()
    {
        var stage = new SkillStage(Player, Arena);
        foreach (var move in stage.FindSkills().Where(
            static model => model is WebYankSkillModel or KneeFinishSkillModel or WebFlipStrikeSkillModel))
        {
            yield return stage.Use(move, seconds: 0f);
            DamageEffects? first = null;
            stage.Enemy.Events.Subscribe<TakeDamageSignal>(signal => first ??= signal.Damage.Effects);
            yield return Until(() => first is not null, 2f);
            Assert.True(first is { SlowMotion: false } && first.Sound == Sounds.StrandHold, $"{move.SkillKey} sounds like {first?.Sound}.");
        }
    }

    private IEnumerable DropOnto()
    {
        foreach (var skill in new[] { "", Player.HeroName == "Velkar" ? "SwingKick" : $"{Player.HeroName}SwingKick" })
        {
            if (skill.Length > 0)
            {
                Player.Service<ICharacterSkillService>().ObtainForFree(new SkillId(skill));
            }

            foreach (var (height, ahead) in new[] { (3f, 0f), (3f, 1.5f), (5f, 0f), (6f, 1f), (7f, 0f), (7f, 2f) })
            {
                yield return Arena.Reset();
                var enemy = Thug(ahead);
                yield return Seconds(0.3f);
                Player.Teleport(Center + Maths.Up * height, Maths.Forward);
                Hero.Body.Move(Maths.Up * 0.01f);
                yield return Seconds(0.08f);
                yield return Push(Attack);
                yield return Seconds(1f);
                Assert.True(Lost(enemy) > 0, $"{height} m up, {ahead} m ahead, '{skill}'");
            }
        }
    }

    protected IEnumerable AirCombo()
    {
        var enemy = Thug(ahead: 3f);
        yield return Seconds(0.2f);
        yield return Push(Attack, 0.9f);
        var height = 0f;
        for (var i = 0; i < 14; i++)
        {
            yield return Push(Attack, 0.1f);
            height = MathF.Max(height, MathF.Min(enemy.Body.Position.Y, Hero.Body.Position.Y) - Center.Y);
        }

        yield return Until(() => UnitUtils.HasAttribute(enemy, UnitAttributesUtility.Laying), 1f);
        Result = height > 2f && Lost(enemy) >= 50 && UnitUtils.HasAttribute(enemy, UnitAttributesUtility.Laying) ? 1f : 0f;
    }

    protected IEnumerable LaunchInCrowd()
    {
        Thug(ahead: 1.3f);
        var bystander = Thug(ahead: -2f);
        yield return Seconds(0.2f);
        yield return Push(Attack, 0.4f);
        yield return Seconds(0.7f);
        Result = Lost(bystander);
    }

    protected IEnumerable SwingKick()
    {
        IUnit[] row = [Thug(ahead: 4.5f, right: 0.6f), Thug(ahead: 7f, right: -0.2f)];
        Arena.LiftHero();
        yield return Seconds(0.2f);
        yield return Push(Attack);
        yield return Seconds(1f);
        Result = row.Min(Lost);
    }

    protected IEnumerable YankDown()
    {
        var enemy = Thug(ahead: 1.3f);
        yield return Seconds(0.2f);
        yield return Push(Attack, 0.4f);
        yield return Until(() => Lost(enemy) > 0, 1f);
        var launch = Lost(enemy);
        yield return Push(Special);
        yield return Seconds(1.7f);
        Result = Lost(enemy) - launch;
    }

    protected IEnumerable Dive()
    {
        var enemy = Thug(ahead: 15f);
        Arena.LiftHero();
        yield return Seconds(0.2f);
        yield return Push(Special);
        yield return Seconds(1f);
        Result = Lost(enemy);
    }

    protected IEnumerable Yank()
    {
        var enemy = Thug(ahead: 12f);
        yield return Seconds(0.2f);
        yield return Push(Special, Hold);
        yield return Seconds(0.7f);
        Result =
            Vector3.Distance(enemy.Body.Position, Center) < 2f && UnitUtils.HasAttribute(enemy, UnitAttributesUtility.Stunned) ? 1f : 0f;
    }

    protected IEnumerable Throw()
    {
        var (load, mark) = (Thug(ahead: 4f), Thug(ahead: -2f, right: 7f));
        yield return Seconds(0.2f);
        yield return Push(Special, Hold);
        yield return Until(() => Lost(mark) > 0, 3f);
        Result = MathF.Min(Lost(load), Lost(mark));
    }

    protected IEnumerable Finish(float ahead, HashSet<string>? played = null)
    {
        var enemy = Arena.Spawn(ThugDefinition.Red, ahead);
        Hero.State.ReceiveAttackPower(1000f);
        yield return Seconds(0.2f);
        yield return Push(Ultimate);
        played?.UnionWith(
            Hero.CombatManager.ActiveSkills.AllSkills.Where(static skill => skill.IsUsed).Select(static skill => skill.TypeName));
        yield return Until(() => Player.Skill == "", 5f);
        Result = enemy.State.Health.Value <= 0 ? 1f : 0f;
    }

    protected IEnumerable Focus()
    {
        Hero.State.SpendHealth(Hero.State.Health.Value - 10);
        Thug(ahead: 1.3f);
        yield return Seconds(0.2f);

        // A launch counts as the end of a combo, and unlike a combo it is the same every time.
        yield return Push(Attack, 0.4f);
        yield return Seconds(0.6f);
        Result = Hero.State.AttackPower.Value;
    }
}
