namespace Skyline.Engine.Meshing;

/// <summary>Girth of each body region; 1 is an athletic body of reference height.</summary>
public sealed record HumanBuild
{
    public float Shoulders { get; init; } = 1f;

    public float Chest { get; init; } = 1f;

    public float Waist { get; init; } = 1f;

    /// <summary>How far the belly stands out, in metres.</summary>
    public float Belly { get; init; }

    public float Hips { get; init; } = 1f;

    public float Neck { get; init; } = 1f;

    public float UpperArms { get; init; } = 1f;

    public float Forearms { get; init; } = 1f;

    public float Thighs { get; init; } = 1f;

    public float Calves { get; init; } = 1f;

    /// <summary>How far the chest stands out below the collarbones, in metres.</summary>
    public float Bust { get; init; }
}
