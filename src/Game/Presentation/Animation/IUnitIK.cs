using Skyline.Engine.Animation;

namespace Skyline.Presentation.Animation;

/// <summary>Puts a unit's hands and feet where the world is, as on a wall that it climbs.</summary>
public interface IUnitIK
{
    /// <summary>Switched off, the limbs get no new goals.</summary>
    bool Enable { get; set; }

    IKPositionConstraint LookDirection { get; }

    IKPositionConstraint GetPosition(Limb goal);

    IKRotationConstraint GetRotation(Limb goal);

    /// <summary>Gives hands and feet back to the clips.</summary>
    void FreeAllPositions();
}
