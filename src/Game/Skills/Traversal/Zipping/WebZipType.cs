namespace Skyline.Skills.Traversal.Zipping;

/// <summary>How far a zip goes, and where it starts.</summary>
public enum WebZipType
{
    ShortGround,
    ShortPillar,
    ShortAir,
    LongGround,
    LongPillar,
    LongAir,
}
