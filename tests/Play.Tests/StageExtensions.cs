using Skyline.Engine.Desktop;
using Skyline.Engine.Scenarios;

namespace Skyline.Play.Tests;

internal static class StageExtensions
{
    /// <summary>Plays the scenario, and draws it if that is asked for; see <see cref="Stage"/>.</summary>
    public static void Run(this Scenario scenario) => Stage.Play(scenario);
}
