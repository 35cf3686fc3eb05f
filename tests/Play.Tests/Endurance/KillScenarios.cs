using Skyline.Engine.Core;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.SavedGame;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;

namespace Skyline.Play.Tests.Endurance;

/// <summary>The campaign is played on through processes that die at random moments, without a chance to save.</summary>
[Trait("Length", "Long")]
public sealed class KillScenarios(ITestOutputHelper output) : IDisposable
{
    private const int LongestRun = 240;

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("skyline-kills-");
    private readonly GameDriver _game = new()
    {
        PlaysCampaign = true,
        PlaysOpening = true,
        PlaysTutorials = true,
        PlaysSideMissions = true,
        HasEncounters = true,
        OffersTrials = true,
    };
    private Dictionary<string, long> _earned = [];

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void Nothing_earned_is_lost_and_the_game_goes_on()
    {
        var random = new Random(Effort.Seed);
        for (var run = 0; run < Effort.Kills; run++)
        {
            Play(run, seconds: random.NextDouble() * LongestRun);
            output.WriteLine($"Killed with {string.Join(", ", _earned)}");
        }

        Assert.True(_earned["level"] > 1 + Effort.Kills / 10, "The story has hardly moved on.");
    }

    private void Play(int run, double seconds)
    {
        CampaignAutopilot autopilot = null!;
        _game.Starting = () => autopilot = new CampaignAutopilot(_game, Effort.Seed + run, managesSquad: true);
        var preferences = new Preferences(new DataFolder(Path.Combine(_folder.FullName, $"{run}")));
        _game.Load($"Run {run}")
            .Do("all is still there", () => Assert.DoesNotContain(_earned, before => CountEarnings()[before.Key] < before.Value))
            .Until("play", () =>
            {
                autopilot.Tick();
                return Runtime.Current.Clock.UnscaledTime > seconds;
            }, within: LongestRun)
            .Do("kill", () =>
            {
                // The next run gets the files as they are now, without what an orderly exit would add.
                _earned = CountEarnings();
                preferences.Save();
                var next = _folder.CreateSubdirectory($"{run + 1}");
                foreach (var file in _folder.GetDirectories($"{run}")[0].GetFiles())
                {
                    file.CopyTo(Path.Combine(next.FullName, file.Name));
                }
            })
            .Play(preferences, frameTime: 1f / 30f);
    }

    private Dictionary<string, long> CountEarnings() => new()
    {
        ["level"] = Saved.CampaignProgress.CurrentLevel,
        ["cash"] = Saved.Inventory.Cash.Amount,
        ["experience"] = Saved.DistrictProgressionSet.Districts.Sum(static district => district.Experience),
        ["heroes"] = Saved.CharacterSet.Characters.Count,
        ["skills"] = Saved.CharacterSet.Characters.Sum(static hero => hero.Skills.Count),
        ["side missions"] = Saved.SideMissionProgress.SequenceCompleteAmountSet.Values.Sum(),
    };
}
