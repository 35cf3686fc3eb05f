using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Talks;

/// <summary>Goes after a talk's shot, and keeps pedestrians out of it for as long as it lasts.</summary>
public sealed class ClearPictureAction : InitializedAction
{
    private const float SpeakersRadius = 4f;

    private Container _container = null!;

    public override Task Invoke(CancellationToken token)
    {
        Tasks.Run(Clear(), "Keeping pedestrians out of a talk");
        return Task.CompletedTask;
    }

    protected override void OnInitialize(Container container) => _container = container;

    private async Task Clear()
    {
        var cameras = Runtime.Current.Cameras;
        var shot = cameras.Active;
        var place = _container.InstantiateTemplate(
            new Template<PassersBy>("Talk", static () => new SceneObject("Talk").Add(new PassersBy(SpeakersRadius)).Object),
            _container.Resolve<IPlayerProvider>().Player!.Body.Position);
        await Tasks.Until(() => cameras.Active != shot);
        place.Object.Destroy();
    }
}
