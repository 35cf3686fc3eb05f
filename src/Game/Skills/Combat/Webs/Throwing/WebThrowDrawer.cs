using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Skills.Combat.Webs.Throwing;

/// <summary>Holds the geometry of its unit's last throw, for inspection while debugging.</summary>
public sealed class WebThrowDrawer : Component
{
    public float Radius { get; set; } = 3f;

    /// <summary>Where on the circle the final swing ends.</summary>
    public Vector3 ThrowPosition { get; set; }

    public Vector3 TargetDirection { get; set; }

    public Vector3 ThrowedObjectDirection { get; set; }

    public float RotateAngle { get; set; }

    public float RotateToThrowAngle { get; set; }
}
