using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Utilities.Effects;

/// <summary>Which effect plays, for how long, and how it sits on what it belongs to.</summary>
public sealed class EffectPreset(string name)
{
    public string Name { get; } = name;

    public required EffectSelector Effect { get; init; }

    /// <summary>Seconds; below 0 the effect stays until it is taken away.</summary>
    public float Lifetime { get; init; }

    public bool UseRealtime { get; init; }

    /// <summary>Lets the effect come out of the unit's own surface.</summary>
    public bool UseUnitMesh { get; init; }

    public bool UseCustomMesh { get; init; }

    public string CustomMeshName { get; init; } = "";

    /// <summary>Keeps the effect attached.</summary>
    public bool AttachToBoneRotation { get; init; }

    /// <summary>Keeps the effect attached, and turns its offset with what it is attached to.</summary>
    public bool AttachToBoneTranslation { get; init; }

    public HumanBone Bone { get; init; }

    /// <summary>Goes before <see cref="Bone"/> when it is set.</summary>
    public string NonHumanoidBone { get; init; } = "";

    public Vector3 Offset { get; init; }

    public bool BoneRotation { get; init; }

    /// <summary>Degrees about the effect's own axes.</summary>
    public Vector3 Rotation { get; init; }

    /// <summary>Gives the effect the <see cref="Scale"/> below; else it keeps its own.</summary>
    public bool SetScale { get; init; }

    public Vector3 Scale { get; init; } = Vector3.One;

    public bool UseLocalParameters { get; init; }
}
