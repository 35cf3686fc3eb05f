namespace Skyline.Content.City.Planning;

/// <summary>What a piece of a block is for.</summary>
public enum LotUse
{
    Building,

    /// <summary>A way between houses, for walkers only.</summary>
    Alley,

    /// <summary>Open paved ground.</summary>
    Square,

    /// <summary>Lawn and trees.</summary>
    Garden,
}
