using Skyline.Ai;
using Skyline.Content.Missions.Props;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Play.Tests.Hud;
using Skyline.Units.Attributes;

namespace Skyline.Play.Tests.Missions;

/// <summary>The toll's loudspeakers in the midst of a fight.</summary>
[Trait("Length", "Long")]
public sealed class LoudspeakerScenarios
{
    private readonly MissionRun _run = new();

    [Theory]
    [InlineData("QuietPlease", 3)]
    [InlineData("OtherBusiness", 1)]
    public void A_blow_beside_one_silences_it_although_enemies_draw_the_blow(string mission, int count)
    {
        var game = _run.Game;
        var enemies = () => game.Service<IActiveEnemyProvider>().AliveEnemies;
        var scenario = _run.Begin(mission)
            .Until("the fight begins", () => _run.PlayUntil(game.HasControl && enemies().Count > 0), within: 60);
        for (var i = 0; i < count; i++)
        {
            var number = i;
            scenario
                .Do("go to a loudspeaker", () => StandBefore(Speaker(number)))
                .Wait(2)
                .Do("turn to it again", () => StandBefore(Speaker(number)))
                .Wait(0.1)
                .Screenshot($"{number} before")
                .Tap(PadButton.West)
                .Until("it is silent", () => IsSilent(Speaker(number)), within: 1.5)
                .Screenshot($"{number} silent");
        }

        Stage.Play(scenario);
    }

    private static SceneObject Speaker(int number) => Runtime.Current.Scenes.FindAll<MeshRenderer>()
        .Select(static mesh => mesh.Object)
        .Where(static thing => thing.Name == nameof(MissionProps.TollSpeaker))
        .ElementAt(number);

    /// <summary>Its horns hang then.</summary>
    private static bool IsSilent(SceneObject speaker) =>
        MathF.Abs(Maths.Angle(speaker.Children.First(static child => child.Name == "Horn").Up, Maths.Up) - 90f) > 30f;

    private void StandBefore(SceneObject speaker)
    {
        _run.Game.Hero.State.Attributes.TryApply(UnitAttributesUtility.Invulnerable);
        _run.Game.Teleport(speaker.Position + speaker.Forward * 1.5f, -speaker.Forward);
    }
}
