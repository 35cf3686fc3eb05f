namespace Skyline.Skills.Traversal.Swinging;

/// <summary>Switches off single forces of all swings, to see what each of them does.</summary>
public sealed class SwingDebugSettings
{
    public bool DrawPathTrail { get; set; }

    /// <summary>Seconds for which the trail stays.</summary>
    public float PathTrailDuration { get; set; }

    public bool ApplyFloorForce { get; set; } = true;

    public bool ApplyBuildingForce { get; set; } = true;

    public bool ApplyTensionForce { get; set; } = true;

    public bool UpdateRopeLength { get; set; } = true;
}
