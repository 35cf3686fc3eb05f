using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Heroes;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Play.Tests.Skills;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Evading;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Units.Services;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Heroes;

/// <summary>Whatever happens in the middle of whatever a hero does, he is as good as new afterwards.</summary>
[Trait("Length", "Long")]
public sealed class HeroStateScenarios
{
    private const float LongestUse = 2.4f;

    /// <summary>Seconds that a hero with many moves takes for all.</summary>
    private const double LongestHero = 600;

    private readonly GameDriver _player = new();
    private readonly SkillArena _arena;
    private readonly SkillStage _stage;
    private readonly Dictionary<string, HeroCondition> _fresh = [];
    private readonly Dictionary<ActiveSkillModel, (float Seconds, string[] Sets)> _uses = [];
    private readonly List<string> _faults = [];

    public HeroStateScenarios()
    {
        _arena = new SkillArena(_player);
        _stage = new SkillStage(_player, _arena);
    }

    private static HeroDefinition[] Heroes => [.. HeroRoster.Create().OfType<HeroDefinition>()];

    private IUnit Hero => _player.Hero;

    /// <summary>What can happen at any time.</summary>
    private (string Name, Func<IEnumerable> Happen)[] Moments =>
    [
        ("a new outfit", ChangeOutfit),
        ("another hero", ChangeHero),
        ("a revive", DieAndRevive),
        ("a pause", Pause),
        ("the target's removal", RemoveTarget),
        ("a restart", Restart),
        ("the mission's end", EndMission),
    ];

    /// <summary>States that last until something ends them.</summary>
    private (string Name, Func<IEnumerable> Begin)[] States =>
    [
        ("lying", Lie),
        ("in the air", Hang),
        ("on a wall", RunUpWall),
        ("on a ledge", WalkLedge),
        ("on the way to an enemy", RunToEnemy),
    ];

    /// <summary>Ways on which one move hands the hero to the next.</summary>
    private (string Name, Func<IEnumerable> Go)[] Ways =>
    [
        ("up a wall and off it", LeaveWall),
        ("down beside a wall", FallBesideWall),
        ("to a perch", ZipToPerch),
    ];

    /// <summary>What ends a move from outside, whatever the hero expects of it.</summary>
    private (string Name, Func<IEnumerable> Happen)[] Cuts => [("a talk", Talk), ("a throw", Throw), ("another hero", CallAnother)];

    /// <summary>One game for all heroes, because its start takes as long as a hero.</summary>
    [Fact]
    public void A_hero_is_as_good_as_new_after_whatever_happens_in_whatever_he_does() => _player.Begin("All that heroes do")
        .Until("all has happened", Run(Heroes.Select(Cross)), within: Heroes.Length * LongestHero)
        .Do("he was always as good as new", () => Assert.True(_faults.Count == 0, string.Join('\n', _faults)))
        .Run();

    [Fact]
    public void A_hero_obeys_the_stick_again_after_whatever_cuts_a_move_as_it_begins() => _player.Begin("Moves that are cut")
        .Until("all are cut", Run(Heroes.Select(CutMoves)), within: Heroes.Length * LongestHero)
        .Do("he always obeyed", () => Assert.True(_faults.Count == 0, string.Join('\n', _faults)))
        .Run();

    private IEnumerable CutMoves(HeroDefinition definition)
    {
        yield return _arena.Become(definition.Id.ToString());
        foreach (var (way, go) in Ways)
        {
            foreach (var (cut, happen) in Cuts)
            {
                var isOver = false;
                for (var change = 1; !isOver; change++)
                {
                    yield return _arena.Reset();
                    var (move, changes, current) = (Run(go()), 0, Look());
                    while (changes < change && !(isOver = move()))
                    {
                        yield return null;
                        changes += Look() == current ? 0 : 1;
                        current = Look();
                    }

                    yield return happen();
                    yield return ExpectSteerable($"{way}, {cut} in {current.State} {current.Skill}");
                }
            }
        }

        (string State, string Skill) Look() => (_player.State, _player.Skill);
    }

    /// <summary>Whoever falls, swings or flies moves anyway.</summary>
    private IEnumerable ExpectSteerable(string what)
    {
        GamepadBot.LetGo();
        yield return Until(() => _player.HasControl && !Hero.CombatManager.ReactionManager.HasActive, 6f);
        var start = _player.Position;
        foreach (var direction in new[] { -Vector2.UnitY, Vector2.UnitX, Vector2.UnitY, -Vector2.UnitX })
        {
            Runtime.Current.Input.LeftStick = direction;
            yield return Until(() => Vector3.Distance(start, _player.Position) > 1f, 0.5f);
        }

        GamepadBot.LetGo();
        if (Vector3.Distance(start, _player.Position) <= 1f)
        {
            _faults.Add($"{_player.HeroName}, {what}: he stays in {_player.State} {_player.Skill} at {_player.Position}");
            yield return CallAnother();
        }

        _player.Teleport(Center, Maths.Forward);
    }

    private IEnumerable Cross(HeroDefinition definition)
    {
        var hero = definition.Id.ToString();
        foreach (var each in new[] { "Velkar", "Quillon", hero })
        {
            yield return _arena.Become(each);
            if (!_fresh.ContainsKey(each))
            {
                yield return _arena.Reset();
                yield return Seconds(1f);
                _fresh[each] = new HeroCondition(_player, _arena);
            }
        }

        foreach (var (state, begin) in States)
        {
            foreach (var (moment, happen) in Moments.Append(("a blow", Lie)))
            {
                yield return _arena.Reset();
                yield return begin();
                yield return ExpectFresh($"{state}, {moment}", ThenLetGo(happen()));
            }
        }

        var skills = _stage.FindSkills();
        foreach (var skill in skills)
        {
            yield return _stage.Use(skill, 0.05f);
            string[] sets = [.. FindWhatSkillSets()];
            var start = Runtime.Current.Clock.GameTime;
            yield return Until(() => _player.Skill == "", LongestUse);
            _uses[skill] = ((float)(Runtime.Current.Clock.GameTime - start), sets);
            yield return ExpectFresh(skill.SkillKey, ThenLetGo(Array.Empty<object>()));
        }

        foreach (var skill in skills)
        {
            foreach (var next in _stage.FindNextSkills(skill))
            {
                yield return UseNext(skill, next);
            }

            // Each moment comes later than the one before.
            foreach (var (index, (moment, happen)) in Moments.Index())
            {
                yield return _stage.Use(skill, _uses[skill].Seconds * (index + 0.5f) / Moments.Length);
                yield return ExpectFresh($"{skill.SkillKey}, {moment}", ThenLetGo(happen()));
            }
        }
    }

    /// <summary>The end of the first skill must not take away what the second one sets.</summary>
    private IEnumerable UseNext(ActiveSkillModel first, ActiveSkillModel second)
    {
        yield return _stage.Use(first, 0.1f);
        var skill = Hero.CombatManager.ActiveSkills.Get(second);
        var tasks = Hero.CombatManager.SkillTaskManager!;
        tasks.HandleEvent(second.SkillFamily, second.UseButtonTrigger, 0f);
        tasks.HandleEvent(second.SkillFamily, ButtonState.Release, 0f);
        yield return Until(() => skill.IsUsed, LongestUse);
        yield return Seconds(0.05f);

        // A dodge in the air goes past nobody, and needs no layer for that.
        var isPlainDodge = second is EvadeSkillModel && !Hero.State.IsOnGround;
        if (skill.IsUsed && !isPlainDodge && _uses[second].Sets.Except(FindWhatSkillSets()).ToArray() is [_, ..] lost)
        {
            _faults.Add($"{first.SkillKey}, then {second.SkillKey} without {string.Join(", ", lost)}");
        }

        yield return ExpectFresh($"{first.SkillKey}, then {second.SkillKey}", Array.Empty<object>());
    }

    private IEnumerable<string> FindWhatSkillSets()
    {
        UnitAttribute[] own =
        [
            UnitAttributesUtility.UsingSkill, UnitAttributesUtility.ForceMoving, UnitAttributesUtility.Evading,
            UnitAttributesUtility.Invulnerable, UnitAttributesUtility.Invisible,
        ];
        return own.Where(Hero.State.Attributes.Has).Select(static attribute => attribute.Name)
            .Append($"layer {Hero.Body.Transform!.Layer}").Append($"gravity {Hero.Body.Gravity}");
    }

    /// <summary>A swing would go on as long as its button is down.</summary>
    private IEnumerable ThenLetGo(IEnumerable happen)
    {
        yield return happen;
        Hero.CombatManager.SkillTaskManager!.HandleEvent(SkillFamilies.WebSwing, ButtonState.Release, 0f);
    }

    private IEnumerable ExpectFresh(string what, IEnumerable happen)
    {
        var position = _player.Position;
        yield return happen;
        GamepadBot.LetGo();
        Hero.State.Attributes.TryRemove(UnitAttributesUtility.JustSpawned);
        Hero.Weapons.DropCurrentWeapon(destroy: true, default, startTriggers: true);
        for (var frame = 0; frame < 12f / Scenario.FrameTime && Compare() != ""; frame++)
        {
            // Whoever hovers, glides, perches or clings to a wall stays there until he is told to leave.
            Runtime.Current.Input.Set(PadButton.LeftTrigger, _player.HeroName == "Tolvark" && Hero.State.FloatInAir);
            Runtime.Current.Input.LeftStick = _player.State == "ValdricFlight" ? -Vector2.UnitY : Vector2.Zero;
            if (_player is { Skill: "", State: "SittingOnPillar" or "WallRunning" or "WallHanging" })
            {
                _player.Teleport(Center, Maths.Forward);
                yield return Seconds(0.5f);
            }

            yield return null;
        }

        GamepadBot.LetGo();
        var differences = Compare();
        yield return Push(PadButton.East);
        if (differences != "" || _player.Skill == "" || _arena.IsHeroLost(position))
        {
            _faults.Add($"{_player.HeroName}, {what}: {differences}, dodges {_player.Skill != ""}, at {_player.Position}");
        }

        Hero.CombatManager.ActiveSkills.InterruptAll();

        string Compare() => new HeroCondition(_player, _arena).Compare(_fresh[_player.HeroName]);
    }

    private void Strike(DamageObject blow)
    {
        blow.TemporaryData.Priority = int.MaxValue;
        Hero.CombatManager.TakeHit(blow);
    }

    private IEnumerable Lie()
    {
        _arena.Spawn(ThugDefinition.Blue, ahead: 3f);
        Strike(ComboHits.Final(0, 1f));
        yield return Until(() => Hero.State.Attributes.Has(UnitAttributesUtility.Laying), 3f);
        Assert.True(Hero.State.Attributes.Has(UnitAttributesUtility.Laying));
    }

    /// <summary>Some fall, some glide, some hover.</summary>
    private IEnumerable Hang()
    {
        _arena.Spawn(ThugDefinition.Blue, ahead: 3f);
        _arena.LiftHero();
        yield return Push(PadButton.South, 0.15f);
    }

    private IEnumerable LeaveWall()
    {
        yield return RunUpWall();
        yield return Push(PadButton.South);
        yield return Seconds(1f);
    }

    private IEnumerable FallBesideWall()
    {
        _arena.StandBeforeHighWall();
        _player.Teleport(_player.Position + new Vector3(0f, 14f, 1.2f), Maths.Forward);
        Hero.Body.Move(Maths.Up * 0.01f);
        yield return Seconds(1f);
    }

    private static IEnumerable ZipToPerch()
    {
        yield return Push(PadButton.LeftTrigger);
        yield return Seconds(2f);
    }

    private IEnumerable Talk()
    {
        Hero.Input.EnableInput(false);
        yield return Seconds(0.5f);
        Hero.Input.EnableInput(true);
    }

    private IEnumerable Throw()
    {
        Strike(ComboHits.Final(0, 1f));
        yield return null;
    }

    private IEnumerable CallAnother()
    {
        var hero = _player.HeroName;
        yield return _arena.Become(hero == "Velkar" ? "Quillon" : "Velkar");
        yield return null;
        yield return _arena.Become(hero);
    }

    private IEnumerable RunUpWall()
    {
        _arena.StandBeforeHighWall();
        Runtime.Current.Input.LeftStick = Vector2.UnitY;
        yield return Seconds(1f);
    }

    private IEnumerable WalkLedge()
    {
        yield return _arena.PerchOnLedge();
        Runtime.Current.Input.LeftStick = Vector2.UnitX;
        yield return Seconds(0.4f);
    }

    /// <summary>Whoever doesn't run punches the air.</summary>
    private IEnumerable RunToEnemy()
    {
        var attack = Hero.CombatManager.ActiveSkills.AllSkills.First(static skill => skill is ComboAttackSkill);
        _arena.Spawn(ThugDefinition.Blue, ahead: attack.UsageRange.Y + 4f);
        Hero.State.Attributes.TryApply(UnitAttributesUtility.ForceInBattle);
        yield return Seconds(0.1f);
        yield return Push(PadButton.West);
        Hero.State.Attributes.TryRemove(UnitAttributesUtility.ForceInBattle);
        yield return Seconds(0.2f);
    }

    private IEnumerable ChangeOutfit()
    {
        _player.Service<SignalBus>().Fire(new CharacterSkinSelectedSignal(new CharacterSkinId(Hero.Animator.SkinTransform!.Name)));
        yield return null;
    }

    private IEnumerable ChangeHero()
    {
        var hero = _player.HeroName;
        yield return _arena.Become(hero == "Velkar" ? "Quillon" : "Velkar");
        yield return ExpectFresh($"{_player.HeroName} for {hero}", Array.Empty<object>());
        yield return _arena.Become(hero);
    }

    private IEnumerable DieAndRevive()
    {
        while (!Hero.State.Attributes.Has(UnitAttributesUtility.Dead))
        {
            Strike(ComboHits.Light(0, 10000f, 0));
            yield return null;
        }

        // What the popup does after the bulletin.
        yield return Seconds(0.1f);
        _player.Service<IReviveCharacterRequest>().Reset();
        _player.Service<IHeroesSquadService>().RestoreSquadHealth();
        Hero.DeathHandler.Revive();
    }

    private IEnumerable Pause()
    {
        var time = _player.Service<ITimeScaleService>();
        time.SetTimeScale(0f);
        yield return Seconds(0.1f);
        var before = Look();
        yield return Seconds(1f);
        if (Look() != before)
        {
            _faults.Add($"a pause turned {before} into {Look()}");
        }

        time.ResetTimeScale();

        (string Skill, string State, Vector3 Position, float EnemyHealth) Look() =>
            (_player.Skill, _player.State, _player.Position, _arena.EnemyHealth);
    }

    private IEnumerable RemoveTarget()
    {
        _arena.RemoveEnemies();
        yield return null;
    }

    private IEnumerable Restart()
    {
        var before = Hero;
        _player.Service<SignalBus>().Fire(new MissionRestartSignal());
        yield return Until(() => !before.IsExist && _player.HasControl, 30f);
    }

    private IEnumerable EndMission()
    {
        var missions = _player.Service<ICurrentMissionLoopProvider>();
        var before = missions.CurrentMissionLoop;
        _player.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal());
        yield return Until(() => missions.CurrentMissionLoop is { } next && next != before && _player.HasControl, 30f);

        // Later levels would announce something.
        _player.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel = 2;
    }
}
