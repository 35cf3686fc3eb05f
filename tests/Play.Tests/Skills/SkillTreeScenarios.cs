using System.Collections;
using System.Numerics;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Skills;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Stats;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Plays the entries of a hero's trees by gamepad, before and after each is bought.</summary>
public abstract class SkillTreeScenarios
{
    protected const PadButton Jump = PadButton.South;
    protected const PadButton Evade = PadButton.East;
    protected const PadButton Attack = PadButton.West;
    protected const PadButton Special = PadButton.North;
    protected const PadButton Sprint = PadButton.LeftTrigger;
    protected const PadButton Shoot = PadButton.RightTrigger;
    protected const PadButton Gadget = PadButton.LeftShoulder;
    protected const PadButton Ultimate = PadButton.RightShoulder;
    protected const float Hold = 0.5f;

    private readonly string _hero;

    protected SkillTreeScenarios(string hero)
    {
        _hero = hero;
        Arena = new SkillArena(Player);
    }

    private protected GameDriver Player { get; } = new();

    private protected SkillArena Arena { get; }

    protected IUnit Hero => Player.Hero;

    /// <summary>What the last trial measured; each entry must raise it.</summary>
    protected float Result { get; set; }

    protected void Play(string name, IEnumerable script) =>
        Player.Begin(name).Until("it is played", Run(new[] { Begin(), script }), within: 600).Run();

    /// <summary>Taps and holds the jump button in a dodge off a high roof.</summary>
    /// <param name="flight">The movement state that catches him.</param>
    protected IEnumerable DodgeOffRoof(string flight)
    {
        var house = MovementScenarios.FindHouse(40f, 60f);
        var roof = house.Volumes[0].Area;
        foreach (var seconds in new[] { 0.05f, 1f })
        {
            yield return Arena.Reset();
            Player.Teleport(new Vector3(roof.Center.X, house.Height + 0.1f, roof.MinZ + 1f), -Maths.Forward);
            yield return Seconds(0.5f);
            yield return Push(Evade);
            yield return Push(Jump, seconds);
            yield return Seconds(1f);
            Assert.Equal(flight, Player.State);
        }
    }

    /// <summary>Measures the damage that some input does to three enemies in a fan.</summary>
    protected IEnumerable HitFan(float ahead, IEnumerable input)
    {
        IUnit[] crowd = [Thug(ahead), Thug(ahead, right: 2f), Thug(ahead + 0.5f, right: -2f)];
        yield return Seconds(0.2f);
        yield return input;
        yield return Until(() => Player.Skill == "", 5f);
        yield return Seconds(0.8f);
        Result = crowd.Sum(Lost);
    }

    protected IEnumerable HitBehind(float distance, IEnumerable input)
    {
        var enemy = Thug(ahead: -distance);
        yield return Seconds(0.2f);
        yield return input;
        yield return Seconds(1f);
        Result = Lost(enemy);
    }

    protected IEnumerable GainFocus(int punches)
    {
        Thug(ahead: 1.6f);
        yield return Seconds(0.2f);
        for (var i = 0; i < punches; i++)
        {
            yield return Push(Attack);
            yield return Seconds(0.4f);
        }

        yield return Until(() => Player.Skill == "", 2f);
        Result = Hero.State.AttackPower.Value;
    }

    /// <summary>Expects the ultimate to defeat ordinary enemies on all sides, and to earn no focus.</summary>
    protected IEnumerable FellCrowd()
    {
        IUnit[] crowd = [.. new[] { (4f, 0f), (-3f, 2f), (0f, -4f) }.Select(at => Arena.Spawn(ThugDefinition.Blue, at.Item1, at.Item2))];
        yield return Seconds(0.2f);
        yield return UseUltimate();
        yield return Until(() => Player.Skill == "", 6f);
        Assert.All(crowd, static enemy => Assert.True(enemy.State.Health.Value <= 0));
        Assert.Equal(0f, Hero.State.AttackPower.Value);
    }

    /// <summary>Lets an enemy land a light hit on the hero.</summary>
    protected void Strike(IUnit enemy)
    {
        var hit = ComboHits.Light(0, 8f, 0);
        hit.TemporaryData.Inflictor = enemy;
        Hero.CombatManager.TakeHit(hit);
    }

    protected IEnumerable UseUltimate()
    {
        Hero.State.ReceiveAttackPower(1000f);
        yield return Push(Ultimate);
    }

    protected static int Lost(IUnit unit) => unit.State.HealthLimit.Value - unit.State.Health.Value;

    protected void Play(string name, params (string Id, Func<IEnumerable> Trial)[] entries) =>
        Player.Begin(name).Until("all are bought and played", Run(new[] { Begin(), Compare(entries) }), within: 600).Run();

    private IEnumerable Compare((string Id, Func<IEnumerable> Trial)[] entries)
    {
        Player.Service<IContentModel>().ApplyContent(
            new Game(Player.Service<IGameStateStorage>().Get()), new ResourceContent(new Cash(50000)));
        var faults = new List<string>();
        foreach (var (id, trial) in entries)
        {
            yield return Measure(trial);
            var before = Result;
            Buy(id);
            yield return Measure(trial);
            if (Result <= before * 1.1f)
            {
                faults.Add($"{id}: {before} before, {Result} after");
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    protected IEnumerable Measure(Func<IEnumerable> trial)
    {
        yield return Arena.Reset();

        // Critical hits would blur the comparison.
        Hero.Stats.AddFirstModificator(
            new UpdateStatsDecorator(new StatOperationModel(StatsUtility.CRIT_CHANCE, -100f, StatOperation.Plus)));
        Result = 0f;
        yield return trial();
    }

    protected void Buy(string id)
    {
        if (id.StartsWith($"{_hero}Gadget", StringComparison.Ordinal))
        {
            Player.Service<IGadgetService>().AddGadget(new GadgetId(id));
            Player.Service<IGadgetService>().ForceEquipGadget(new GadgetId(id));
            return;
        }

        ISkillServiceBase tree = id.Contains("_Gadget_", StringComparison.Ordinal)
            ? Player.Service<IGadgetSkillService>()
            : Player.Service<ICharacterSkillService>();
        tree.Obtain(new SkillId(id));
    }

    /// <summary>A light enemy that survives a whole trial.</summary>
    protected IUnit Thug(float ahead, float right = 0f)
    {
        var thug = Arena.Spawn(ThugDefinition.Blue, ahead, right);
        thug.State.InitHealthLimit(500);
        return thug;
    }

    private IEnumerable Begin()
    {
        yield return Arena.Become(_hero);
        yield return Arena.Reset();
    }
}
