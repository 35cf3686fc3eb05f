using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Talks;

/// <summary>Goes before a talk that opens by itself, as the player may still be striking.</summary>
public sealed class IgnoreEarlyPressesAction : NonInitializedAction
{
    public override Task Invoke(CancellationToken token)
    {
        Tasks.Run(Guard(), "Ignoring the presses that were meant for a fight");
        return Task.CompletedTask;
    }

    private static async Task Guard()
    {
        var guard = Runtime.Current.Scenes.Add(new SceneObject(nameof(EarlyPressGuard))).Add<EarlyPressGuard>();
        await Tasks.Until(() => guard.IsOver || !guard.Exists());
        guard.Object.Destroy();
    }
}
