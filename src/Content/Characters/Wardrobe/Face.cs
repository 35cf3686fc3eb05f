using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>Facial features; the defaults are an average face.</summary>
internal sealed record Face
{
    public Color Skin { get; init; } = Color.Hex(0xE0AC86);

    public Color Lips { get; init; } = Color.Hex(0xB8705E);

    public Color Eyes { get; init; } = Color.Hex(0x4C7A5C);

    public Color Brows { get; init; } = Color.Hex(0x3A2A24);

    /// <summary>Short hair on the skull, under all other hair; clear for none.</summary>
    public Color Scalp { get; init; } = Color.Clear;

    /// <summary>Stubble or a shaved beard; clear for none.</summary>
    public Color Stubble { get; init; } = Color.Clear;

    public float Jaw { get; init; } = 1f;

    public float Chin { get; init; } = 1f;

    public float Nose { get; init; } = 1f;

    public float Cheeks { get; init; } = 1f;

    public float LipFullness { get; init; } = 1f;

    public float EyeSize { get; init; } = 1f;

    /// <summary>How far the brows go down toward the nose: above 0 stern, below 0 gentle.</summary>
    public float Frown { get; init; } = 0.2f;

    public float BrowWeight { get; init; } = 1f;

    public float Smile { get; init; } = 0.3f;

    /// <summary>How heavy the line of the upper lashes is.</summary>
    public float Lashes { get; init; } = 1f;
}
