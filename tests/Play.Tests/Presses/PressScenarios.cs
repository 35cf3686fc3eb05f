using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Guidance.Conversations;
using Skyline.Play.Tests.Endurance;
using Skyline.Play.Tests.Skills;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Dashing;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Events;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;
using Skyline.World.Interaction;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Presses;

/// <summary>Each hero presses each button as briefly, as long and as often as people do, wherever he may be.</summary>
[Trait("Length", "Long")]
public sealed class PressScenarios
{
    private const float Tap = 0.05f;
    private const float SlowTap = 0.25f;
    private const float Mash = 0f;
    private const float MashInterval = 0.15f;

    /// <summary>Later than a slow tap has its answer.</summary>
    private const float SteerTime = 0.4f;

    private const float LongestFall = 10f;
    private const float LongestRest = 1f;
    private const float ShortestCase = 1f;
    private const float LongestCase = 30f;

    private static readonly Talk Silence = new("Silence");

    private static readonly (PadButton Button, string[] Families)[] Buttons =
    [
        (PadButton.West, [SkillFamilies.Attack]),
        (PadButton.RightTrigger, [SkillFamilies.Shoot, SkillFamilies.WebSwing]),
        (PadButton.North, [SkillFamilies.Special]),
        (PadButton.LeftShoulder, [SkillFamilies.Gadget]),
        (PadButton.RightShoulder, [SkillFamilies.Ultimate]),
        (PadButton.East, [SkillFamilies.Evade]),
        (PadButton.South, [SkillFamilies.Jump, SkillFamilies.WebSwing]),
        (PadButton.LeftTrigger, [SkillFamilies.WebZip, SkillFamilies.Sprint]),
    ];

    private readonly Random _random = new(Effort.Seed);
    private readonly GameDriver _player = new();
    private readonly SkillArena _arena;
    private readonly SkillStage _stage;
    private readonly List<IActiveSkill> _uses = [];
    private readonly List<string> _faults = [];
    private string _case = "";
    private Key _direction;

    public PressScenarios()
    {
        _arena = new SkillArena(_player);
        _stage = new SkillStage(_player, _arena);
    }

    private IUnit Hero => _player.Hero;

    /// <summary>Whether he is where he may stay, or on his way there by a strand.</summary>
    private bool HasHold => Hero.State.IsOnGround || _player.State is "WallRunning" or "WallHanging" or "SittingOnPillar"
        || _player.Skill is "WebSwingingSkill" or "WebZipSkill" or "WallHangingSkill" || _player.HeroName is "Tolvark" or "Valdric";

    private bool IsStill => Hero.State.IsOnGround && _player.State != "SittingOnPillar" && Hero.Body.HorizontalVelocity.Length() < 1f;

    private (string Name, Func<IEnumerable> Reach)[] Places =>
    [
        ("on the ground", static () => Seconds(0f)),
        ("in the air", Fall),
        ("in a swing", Swing),
        ("on a wall", RunUpWall),
        ("on a perch", _arena.PerchOnLedge),
        ("after a talk", Listen),
        ("just called", ComeBack),
    ];

    [Theory]
    [MemberData(nameof(SkillInterruptionScenarios.Heroes), MemberType = typeof(SkillInterruptionScenarios))]
    public void Each_press_does_what_the_player_means(string hero) => _player.Begin($"{hero}'s buttons")
        .Until("all are pressed", Run(PressAll(hero)), within: 10000)
        .Do("all did what they should", () => Assert.True(_faults.Count == 0, string.Join('\n', _faults)))
        .Run();

    private IEnumerable PressAll(string hero)
    {
        _player.Service<IPlayerProvider>().Subscribe<SkillStartSignal>(signal => _uses.Add(signal.Skill));
        _player.Service<IConfigProviderService>().Get<ConversationDatabaseConfig>()!.Conversations.Add(new(Silence.Id, [], []));
        yield return _arena.Become(hero);
        foreach (var ownsAll in new[] { false, true })
        {
            foreach (var (place, reach) in Places)
            {
                foreach (var (button, families) in Buttons)
                {
                    _direction = new[] { Key.A, Key.S, Key.D }[_random.Next(3)];
                    var (delay, answersTap) = (0.2f * _random.NextSingle(), false);
                    foreach (var seconds in new[] { Tap, SlowTap, 1f, Mash })
                    {
                        _case = $"{hero} {place} with {(ownsAll ? "all" : "his first")} skills, {string.Join('/', families)} "
                            + (seconds == Mash ? "mashed" : $"for {seconds} s");
                        yield return Prepare(reach, delay, ownsAll);
                        yield return Press(button, seconds);
                        var isAnswered = _uses.Exists(skill => families.Contains(skill.Family)
                            && (skill.UseTrigger & (ButtonState.Press | ButtonState.Tap)) != ButtonState.None);
                        if (seconds == SlowTap && answersTap && !isAnswered)
                        {
                            Report("it doesn't do what a tap does");
                        }

                        answersTap = seconds == Tap && isAnswered;
                    }
                }
            }
        }
    }

    private void Report(string fault) => _faults.Add($"{_case}: {fault}");

    private IEnumerable Prepare(Func<IEnumerable> reach, float delay, bool ownsAll)
    {
        if (!Hero.State.IsOnGround)
        {
            _player.Teleport(Center, Maths.Forward);
        }

        yield return _arena.Reset();
        yield return reach();
        yield return Seconds(delay);
        if (ownsAll)
        {
            _stage.FindSkills().ForEach(model => Hero.CombatManager.ActiveSkills.Add(model));
        }

        Hero.State.ReceiveAttackPower(1000f);
        Surround();
    }

    /// <summary>Presses the button and then a direction, which he obeys unless he flies, perches or clings to a wall.</summary>
    private IEnumerable Press(PadButton button, float seconds)
    {
        if (button is PadButton.South or PadButton.RightTrigger)
        {
            // He may hang on this button already.
            GameDriver.Release(Key.Space);
            yield return null;
        }

        _uses.Clear();
        var (time, fall, rest, isOver) = (0f, 0f, 0f, false);
        while (!isOver)
        {
            var isPressing = time < (seconds != Mash ? seconds : HasHold ? 2f : LongestFall + 2f);
            Runtime.Current.Input.Set(button, isPressing && (seconds != Mash || time % MashInterval < Tap));
            if (time > SteerTime)
            {
                GameDriver.Release(Key.W, Key.Space);
                GameDriver.Press(_direction);
            }

            yield return null;
            time += Scenario.FrameTime;
            var isFree = !isPressing && _player is { HasControl: true, Skill: "" } && Hero.CanMove && HasHold;
            fall = HasHold ? 0f : fall + Scenario.FrameTime;
            rest = isFree && IsStill && time > SteerTime ? rest + Scenario.FrameTime : 0f;
            var fault = fall > LongestFall ? "he never comes down" : rest > LongestRest ? $"he doesn't go where {_direction} leads"
                : time > LongestCase ? "he never gets free" : "";
            if (fault != "")
            {
                Report($"{fault}, in {_player.State} {_player.Skill} at {_player.Position}");
            }

            isOver = fault != "" || (isFree && !IsStill && time > ShortestCase);
        }

        Runtime.Current.Input.ReleaseAll();
        ExpectCharges(time);
    }

    private void ExpectCharges(float time)
    {
        // A landing refills the charges of Valdric's wings.
        var uses = _uses.Where(static skill => skill is not ValdricVerticalDashSkill);
        foreach (var (skill, count) in uses.CountBy(static skill => skill))
        {
            if (skill.ChargeCooldown > 0f && count > skill.MaxCharges + time / skill.ChargeCooldown)
            {
                Report($"{skill.GetType().Name} begins {count} times in {time:0.0} s, "
                    + $"but has {skill.MaxCharges} charges and waits {skill.ChargeCooldown} s for each");
            }
        }
    }

    /// <summary>Puts enemies wherever a skill may need one, also if he flies on a little.</summary>
    private void Surround()
    {
        var centre = _player.Position + Hero.Body.HorizontalVelocity * SlowTap;
        for (var turn = 0f; turn < 360f; turn += 120f)
        {
            var place = (centre + Vector3.Transform(Hero.Body.Forward * 3f, Maths.Euler(0f, turn, 0f))).ToHorizontalVector2();
            _arena.Spawn(ThugDefinition.Blue, place.ToVector3().WithY(GameDriver.Plan.HeightAt(place))).State.InitHealthLimit(10000);
        }
    }

    private IEnumerable Fall()
    {
        _arena.LiftHero();
        yield return Seconds(0.1f);
    }

    /// <summary>Whoever can't swing glides, hovers or falls.</summary>
    private IEnumerable Swing()
    {
        _arena.LiftHero(height: 12f);
        yield return Seconds(0.1f);
        GameDriver.Press(Key.Space);
        yield return Seconds(0.4f);
    }

    private IEnumerable RunUpWall()
    {
        _arena.StandBeforeHighWall();
        GameDriver.Press(Key.W);
        yield return Seconds(0.5f);
    }

    /// <summary>The direction goes down while somebody speaks, and stays down.</summary>
    private IEnumerable Listen()
    {
        var speaker = _arena.Spawn(ThugDefinition.Red, ahead: -2f).Body.Transform!.Require<UnitInteractionController>();
        speaker.SetConfiguration(new UnitInteractionConfiguration { StartActions = TalkSteps.For(Silence) });
        var talk = speaker.StartInteraction();
        yield return Seconds(0.3f);
        GameDriver.Press(_direction);
        yield return Until(() => talk.IsCompleted && _player.HasControl, 10f);
        Assert.True(talk.IsCompletedSuccessfully, $"The talk is {talk.Status}.");
    }

    private IEnumerable ComeBack()
    {
        var hero = _player.HeroName;
        yield return _arena.Become(hero == "Velkar" ? "Quillon" : "Velkar");
        yield return _arena.Become(hero);
    }
}
