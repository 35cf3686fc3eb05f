using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Presentation.Effects;

/// <summary>Which effect plays, for how long, and how it is attached.</summary>
public sealed class EffectPreset(string name)
{
    public string Name { get; } = name;

    public required EffectSelector Effect { get; init; }

    /// <summary>Seconds; below 0 the effect stays until it is taken away.</summary>
    public float Lifetime { get; init; }

    public bool UseRealtime { get; init; }

    /// <summary>Emits from the unit's mesh.</summary>
    public bool UseUnitMesh { get; init; }

    public bool UseCustomMesh { get; init; }

    public string CustomMeshName { get; init; } = "";

    /// <summary>Keeps the effect attached.</summary>
    public bool AttachToBoneRotation { get; init; }

    /// <summary>Keeps the effect attached and rotates its offset with the parent.</summary>
    public bool AttachToBoneTranslation { get; init; }

    public HumanBone Bone { get; init; }

    /// <summary>Overrides <see cref="Bone"/> when set.</summary>
    public string NonHumanoidBone { get; init; } = "";

    public Vector3 Offset { get; init; }

    public bool BoneRotation { get; init; }

    /// <summary>Local Euler angles in degrees.</summary>
    public Vector3 Rotation { get; init; }

    /// <summary>Gives the effect the <see cref="Scale"/> below; else it keeps its own.</summary>
    public bool SetScale { get; init; }

    public Vector3 Scale { get; init; } = Vector3.One;

    public bool UseLocalParameters { get; init; }
}
