using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>How a swing behaves.</summary>
public readonly record struct PendulumSettings
{
    public PendulumSettings(Vector3 gravity, WebSwingingSkillModel model)
    {
        Gravity = gravity;
        TensionPower = model.TensionPower;
        TensionPowerPattern = model.TensionPowerPattern;
        FloorDetectDistance = model.FloorDetectDistance;
        FloorReverseForce = model.GetFloorReverseForce;
        BuildingDetectDistance = model.BuildingDetectDistance;
        BuildingReverseForce = model.GetBuildingReverseForce;
        VelocityLimit = model.VelocityLimit;
        VelocityChangeSpeed = model.VelocityChangeSpeed;
        RopeLenghtChangeSpeed = model.RopeLenghtChangeSpeed;
        CameraImpactPower = model.CameraImpact;
        StickImpactPower = model.StickForce;
        RopeMinimalCutLength = model.WebMinimalCutLength;
    }

    public float TensionPower { get; init; }

    /// <summary>From the swing's angle to a factor of the tension.</summary>
    public Curve TensionPowerPattern { get; init; }

    public float Mass { get; init; } = 1f;

    /// <summary>How far below the unit ground is looked for, and how far above it the unit is kept.</summary>
    public float FloorDetectDistance { get; init; }

    /// <summary>From the distance of the ground to how much it counts.</summary>
    public Func<float, float> FloorReverseForce { get; init; }

    public float BuildingDetectDistance { get; init; }

    /// <summary>From the distance of a wall, the speed and the angle to the wall to the push away from it.</summary>
    public Func<float, float, float, float> BuildingReverseForce { get; init; }

    public Vector3 Gravity { get; init; }

    public float VelocityLimit { get; init; }

    /// <summary>The greater, the more of the velocity before is kept in each frame.</summary>
    public float VelocityChangeSpeed { get; init; }

    /// <summary>Metres a second.</summary>
    public float RopeLenghtChangeSpeed { get; init; }

    /// <summary>Degrees a second that the swing turns toward the camera or the stick.</summary>
    public float CameraImpactPower { get; init; }

    /// <summary>Metres a second that a full stick adds each second.</summary>
    public float StickImpactPower { get; init; }

    /// <summary>How much the strand is shortened at least, and how far above the ground it lets the unit hang.</summary>
    public float RopeMinimalCutLength { get; init; }

    public float GetTensionPower(float angle) => TensionPower * TensionPowerPattern.Evaluate(angle);
}
