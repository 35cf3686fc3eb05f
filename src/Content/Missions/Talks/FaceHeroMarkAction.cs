using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Utilities;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Talks;

/// <summary>Turns somebody to the free spot before him at which the hero is about to be put.</summary>
public sealed class FaceHeroMarkAction(float distance) : AbstractCameraAction
{
    private SceneObject? _figure;

    public override Task Invoke(CancellationToken token)
    {
        var figure = AssertUtils.Required(_figure);
        var view = CameraManager.GetCamera(CameraType.Game)!.AxisRotations.X;
        if (OpenGround.FindMark(figure.Position, figure.Forward, distance, view) is { } mark)
        {
            figure.Forward = (mark - figure.Position).Flat().Normalized();
        }

        return Task.CompletedTask;
    }

    protected override void InitializeUnit(IUnit unit) => _figure = unit.Body.Transform;
}
