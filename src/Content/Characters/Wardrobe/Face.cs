using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>Facial features and expression; the defaults are an average, calm face.</summary>
internal sealed record Face(Color Skin)
{
    public Color Eyes { get; init; } = Color.Hex(0x5A3E28);

    public Color Brows { get; init; } = Color.Hex(0x2A1E1C);

    /// <summary>Clear for none.</summary>
    public Color Lipstick { get; init; } = Color.Clear;

    /// <summary>Short hair on the skull, under all other hair; clear for none.</summary>
    public Color Scalp { get; init; } = Color.Clear;

    /// <summary>How dark the shaved beard is, 0..1.</summary>
    public float Stubble { get; init; }

    /// <summary>How red the cheeks and nose are, 0..1.</summary>
    public float Blush { get; init; } = 0.25f;

    public float Jaw { get; init; } = 1f;

    public float Chin { get; init; } = 1f;

    public float Nose { get; init; } = 1f;

    public float EyeSize { get; init; } = 1f;

    /// <summary>How far brows and lids slant toward the nose: 1 is angry, below 0 gentle.</summary>
    public float Frown { get; init; } = 0.2f;

    public float BrowWeight { get; init; } = 1f;

    /// <summary>From -1, corners down, to 1.</summary>
    public float Smile { get; init; } = 0.3f;

    /// <summary>How far the lips part over the teeth, 0..1.</summary>
    public float Teeth { get; init; }

    /// <summary>Lifts one corner of the mouth and one brow, 0..1.</summary>
    public float Smirk { get; init; }

    /// <summary>The weight of the upper lash line.</summary>
    public float Lashes { get; init; } = 1f;
}
