using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Attaches a prop of the template to a unit's bone until the cutscene ends.</summary>
public sealed class GameObjectRebinder : AbstractUnitRebinder
{
    public required SceneObject Prop { get; init; }

    public Vector3 Position { get; init; }

    /// <summary>Euler angles in degrees.</summary>
    public Vector3 Rotation { get; init; }

    public HumanBone TargetBone { get; init; }

    public override void Rebind(TimelineDirector director)
    {
        Prop.SetParent(Unit.Animator.GetBone(TargetBone), keepWorld: false);
        Prop.LocalPosition = Position;
        Prop.LocalRotation = Maths.Euler(Rotation);
    }

    public override void Complete() => Prop.Destroy();
}
