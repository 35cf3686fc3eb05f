using Skyline.Engine.Animation;

namespace Skyline.Presentation.Animation;

/// <summary>Hand and foot IK, as for climbing a wall.</summary>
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
