using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Shared;

/// <summary>What a street fighter wears on the head.</summary>
internal enum Headgear
{
    Hair,
    Mohawk,
    Cap,
    Beanie,
    Headband,
    RiotHelmet,
}

/// <summary>The cut of a street fighter's top.</summary>
internal enum TopCut
{
    /// <summary>A sleeveless vest over bare arms.</summary>
    Vest,

    /// <summary>A jacket with sleeves of another colour.</summary>
    Varsity,

    /// <summary>A training jacket with stripes down the sleeves.</summary>
    Track,

    /// <summary>A shirt under a padded vest with pockets.</summary>
    Padded,
}

/// <summary>All that tells one street fighter from another.</summary>
internal sealed record FighterStyle
{
    public HumanProportions Proportions { get; init; } = new()
    {
        Height = 1.8f, Head = 1.1f, Hands = 1.14f, Feet = 1.14f, Shoulders = 1.05f,
    };

    public HumanBuild Build { get; init; } = new();

    public Face Face { get; init; } = new() { Frown = 0.9f, Smile = -0.4f, BrowWeight = 1.3f };

    public Headgear Headgear { get; init; }

    public TopCut Cut { get; init; }

    public Color Main { get; init; }

    public Color Second { get; init; }

    public Color Trim { get; init; }

    public Color Trousers { get; init; }

    public Color Shoes { get; init; } = Color.Hex(0x2E2A2C);

    public Color Hair { get; init; } = Color.Hex(0x2A201E);

    public float Looseness { get; init; } = 0.012f;

    /// <summary>A scarf over mouth and nose.</summary>
    public bool HidesMouth { get; init; }

    public bool HasPads { get; init; }

    /// <summary>A tall shield for the left arm, which it can drop.</summary>
    public bool HasShield { get; init; }

    /// <summary>A tube on the back with spare charges.</summary>
    public bool HasQuiver { get; init; }
}
