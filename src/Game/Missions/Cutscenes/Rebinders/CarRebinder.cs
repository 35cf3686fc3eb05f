/*
 * Moves the car's body to the placeholder's position and rotation, then lets the base class bind
 * it to the first track that held Root.
 */
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Lets a car of the mission drive a placeholder's way.</summary>
public sealed class CarRebinder : AbstractCarRebinder
{
    public required SceneObject Root { get; init; }

    protected override object KeyObject => Root;

    protected override object TargetObject => CarBody;

    public override void Rebind(TimelineDirector director)
    {
        CarBody.SetPositionAndRotation(Root.Position, Root.Rotation);
        base.Rebind(director);
    }
}
