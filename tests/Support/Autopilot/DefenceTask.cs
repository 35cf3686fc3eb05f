using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Utilities.Geometry;
using Skyline.World.Interaction;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Talks to the ally of a defence once she is near, and stays with her between waves.</summary>
internal sealed class DefenceTask(GameDriver game, GamepadBot bot) : IAutopilotTask
{
    private const float Near = 25f;

    public bool IsDue => game.HasControl
        && game.Service<ICurrentMissionInfoProvider>().CurrentMissionInfo is { Type: MissionType.DefendObject } mission
        && Vector3.Distance(game.Position, game.Service<ISpawnPointsProvider>().Get(mission.MissionStartPoint).Position) < Near;

    public IEnumerator Play()
    {
        if (Runtime.Current.Scenes.FindAll<UnitInteractionController>().FirstOrDefault(static unit => unit.IsInteractable) is { } ally)
        {
            yield return bot.GoTo(ally.Position.ToHorizontalVector2(), within: 2.5f);
            GamepadBot.LetGo();
            yield return Wait.Seconds(0.4f);
            yield return GamepadBot.Tap(PadButton.DirectionUp);
        }

        yield return Wait.Seconds(0.3f);
    }
}
