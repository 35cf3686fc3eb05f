using System.Numerics;
using Skyline.Ai.Brains;
using Skyline.Content.Combat.Breakables;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.TestSupport;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Enemies;

/// <summary>Fights against mixed crowds in the real game: they take turns, get about, and are a fair threat.</summary>
public sealed class CrowdScenarios
{
    private static readonly UnitId[] Six =
    [
        ThugDefinition.Red, JockDefinition.City, ThugDefinition.Blue, GunnerDefinition.Pistol, ThugDefinition.Green, PunkDefinition.Id,
    ];

    private static readonly UnitId[] Twelve =
    [
        .. Six, GrapplerDefinition.Id, SwatDefinition.Id, GunnerDefinition.Rifle, BazookaDefinition.Id, ThrowerDefinition.Id,
        CrusherDefinition.Id,
    ];

    private readonly CrowdFight _fight = new();

    private GameDriver Player => _fight.Player;

    [Fact]
    [Trait("Length", "Long")]
    public void Twelve_enemies_take_turns_for_five_minutes_and_nobody_gets_stuck()
    {
        CrowdMonitor monitor = null!;
        var scenario = _fight.Begin("A long fight", Twelve).Do("set out crates", () => monitor = new CrowdMonitor(
            _fight.Enemies, Player.Service<IBotsConfig>().PlayerTargetBrainConfig, SetOutCrates()));
        for (var minute = 1; minute <= 5; minute++)
        {
            scenario.Always("they take turns and get about", 60, () => Wander() && monitor.Check()).Screenshot($"minute {minute}");
        }

        Stage.Play(scenario
            .Do("everybody has had a turn", () => Assert.Empty(_fight.Enemies.Except(monitor.Attackers)))
            .Do("the hero leaves", () => Player.Teleport(GameDriver.Plan.Streets[0].To.Position.ToVector3(), Maths.Forward))
            .Until("all tokens are back", () => _fight.Enemies.TrueForAll(static enemy => enemy.Bot.Token is null), within: 8)
            .Until("and ready for use", () => monitor.Tokens.All(static token => token.IsAvailable), within: 4)
            .Do("all of them were in use", () => Assert.Equal(3, monitor.Tokens.Count)));
    }

    [Fact]
    public void An_idle_hero_falls_to_six_enemies_within_25_seconds() => Stage.Play(_fight.Begin("Idle", Six)
        .Wait(2)
        .Screenshot("surrounded")
        .Until("he falls", () => Player.IsHeroDead, within: 23));

    [Fact]
    public void A_hero_who_only_strikes_loses_most_of_his_health()
    {
        // On average, as luck decides a single fight.
        float[] headings = [0f, 100f, 220f];
        Assert.InRange(headings.Average(static heading => Fight("Striking", heading, static fight => fight.Strike())), 0.6f, 1f);
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(100f)]
    [InlineData(220f)]
    public void A_hero_who_also_dodges_loses_under_a_fifth(float heading) =>
        Assert.InRange(Fight("Dodging", heading, static fight => fight.StrikeAndDodge()), 0f, 0.2f);

    /// <summary>The share of his health that a fight against six costs the hero.</summary>
    private static float Fight(string name, float heading, Action<CrowdFight> play)
    {
        var fight = new CrowdFight();
        var (health, loss) = (1f, 0f);
        Stage.Play(fight.Begin($"{name} {heading}", Six, heading).Until(
            "the fight is over",
            () =>
            {
                play(fight);

                // Summed, because the hero can heal in between.
                loss += MathF.Max(health - fight.Player.Hero.Health.Normalize, 0f);
                health = fight.Player.Hero.Health.Normalize;
                return fight.IsWon || fight.Player.IsHeroDead;
            },
            within: 120));
        return MathF.Min(loss, 1f);
    }

    private List<Collider> SetOutCrates()
    {
        var crate = new BreakableTemplates().Crate;
        return
        [
            .. Enumerable.Range(0, 10).Select(i => Runtime.Current.Scenes.Instantiate(
                crate, _fight.Center + OffsetOf(i), Quaternion.Identity).Object.Require<Collider>()),
        ];

        static Vector3 OffsetOf(int i) =>
            Vector3.Transform(new Vector3(0f, BreakableTemplates.CrateSize * 0.5f, 4f + i % 2 * 5f), Maths.Euler(0f, 36f * i + 15f, 0f));
    }

    /// <summary>Keeps the hero alive and makes him change his position every few seconds.</summary>
    private bool Wander()
    {
        var (round, time) = Math.DivRem((int)Player.Seconds, 8);
        var goal = _fight.Center + Vector3.Transform(Maths.Forward * 6.5f, Maths.Euler(0f, 137f * round, 0f));
        Player.Hero.Health.Normalize = 1f;
        Runtime.Current.Input.Set(Key.W, time < 2 && Vector3.Distance(goal, Player.Position) > 1f);
        return Player.LookAlong(goal - Player.Position);
    }
}
