namespace Skyline.Content.City.Planning;

/// <summary>What the land between streets is for.</summary>
public enum BlockUse
{
    Buildings,
    Park,
    /// <summary>The tallest tower, amid its own square.</summary>
    Landmark,

    Plaza,
    Market,
    Temple,
    Construction,

    /// <summary>A strip along the water.</summary>
    Promenade,
}
