using System.Numerics;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>A unit that hangs on a strand: forces act on physics steps, and the unit moves on frames.</summary>
public interface IPendulum
{
    /// <summary>Degrees from hanging straight down: below 0 on the way down, above 0 on the way up.</summary>
    float Angle { get; }

    Vector3 CurrentStatePosition { get; }

    void Initialize(IUnit unit, Vector3 pivotPosition, SwingDebugSettings swingDebugSettings);

    /// <param name="deltaTime">The frame's seconds.</param>
    /// <param name="cameraDirection">Where the swing turns to while the stick rests.</param>
    /// <param name="stickInput">Where else it turns to.</param>
    void UpdatePosition(float deltaTime, Vector3 cameraDirection, Vector3 stickInput);

    /// <param name="deltaTime">The step's seconds.</param>
    /// <param name="stickInput">Where the player pushes.</param>
    void CalculateForces(float deltaTime, Vector3 stickInput);
}
