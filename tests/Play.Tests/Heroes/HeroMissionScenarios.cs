using Skyline.Missions.Phases;
using Skyline.Play.Tests.Missions;
using Skyline.Play.Tests.Skills;

namespace Skyline.Play.Tests.Heroes;

/// <summary>The autopilot wins each kind of mission with heroes other than Velkar, and with nothing bought.</summary>
[Trait("Length", "Long")]
public sealed class HeroMissionScenarios
{
    public static MatrixTheoryData<string, string> AllPairs =>
        new(["Quillon", "Valdric", "Ylvra", "Tolvark", "Gromdar"], ["KeepCool", "FinePrint", "OtherBusiness"]);

    [Theory]
    [InlineData("Quillon", "ThisWayUp")]
    [InlineData("Valdric", "OtherBusiness")]
    [InlineData("Ylvra", "FinePrint")]
    public void The_hero_wins(string hero, string mission) => Win(hero, mission);

    /// <summary>Takes minutes, so it runs only when it is asked for.</summary>
    [Theory(Explicit = true)]
    [MemberData(nameof(AllPairs))]
    public void Every_hero_wins_a_delivery_a_defence_and_a_boss_fight(string hero, string mission) => Win(hero, mission);

    /// <summary>He may try twice, as the autopilot is no expert, and may lose a defence.</summary>
    private static void Win(string hero, string mission) =>
        Assert.True(Wins(hero, mission, delay: 0f) || Wins(hero, mission, delay: 0.5f), $"{hero} has lost {mission} twice.");

    private static bool Wins(string hero, string mission, float delay)
    {
        var run = new MissionRun();
        var (game, hasWon) = (run.Game, false);
        run.Begin(mission)
            .Wait(delay)
            .Until("the hero takes over", SkillArena.Run(new SkillArena(game).Become(hero)))
            .Until("it ends", () => run.PlayUntil(run.State != MissionState.InProgress || game.IsHeroDead), within: 300)
            .Do("see who has won", () => hasWon = run.State == MissionState.CompleteWithSuccess && game.HeroName == hero)
            .Run();
        return hasWon;
    }
}
