using Skyline.Ai;
using Skyline.Engine.Core;
using Skyline.Engine.Desktop;
using Skyline.TestSupport;

namespace Skyline.Play.Tests.Touring;

/// <summary>The long play of the real game. SKYLINE_TOURS=N plays N different ones.</summary>
public sealed class TourScenarios
{
    private const int Minutes = 10;

    private static readonly string[] Sights =
    [
        "Velkar", "Quillon", "Business", "Chinatown", "Water", "Death", "Grounded", "FreeFall", "WallRunning", "SittingOnPillar",
        "WebSwingingSkill", "WebZipSkill", "GromdarJumpSkill", "EvadeSkill", "ComboAttackSkill",
    ];

    public static TheoryData<int> Seeds =>
        [.. Enumerable.Range(1, int.TryParse(Environment.GetEnvironmentVariable("SKYLINE_TOURS"), out var count) ? count : 1)];

    [Theory]
    [MemberData(nameof(Seeds))]
    public void Ten_minutes_through_both_districts_leave_no_error_and_never_trap_the_hero(int seed)
    {
        var player = new GameDriver();
        var tour = new Tour(player, seed);
        var lookout = new TourMonitor(player, tour.Bot);
        var scenario = player.Begin($"Tour {seed}").Wait(1)
            .Do("take the gamepad", () => { Runtime.Current.Coroutines.Start(tour.Play()); });
        for (var minute = 1; minute <= Minutes; minute++)
        {
            scenario.Always($"all is well in minute {minute}", 60, lookout.Watch).Screenshot($"minute {minute}");
        }

        Stage.Play(scenario
            .Do("he has been through everything", () => Assert.Empty(Sights.Except(lookout.Seen)))
            .Expect("he has met all four gangs", () => tour.Enemies.Count == 12)
            .Do("they are beaten", () => Assert.Empty(player.Service<IActiveEnemyProvider>().AliveEnemies)));
    }
}
