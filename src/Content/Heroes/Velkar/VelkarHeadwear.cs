namespace Skyline.Content.Heroes.Velkar;

/// <summary>What Velkar shows above his visor.</summary>
internal enum VelkarHeadwear
{
    Hair,
    Mohawk,
    FoxHood,

    /// <summary>A parcel with two holes for the eyes.</summary>
    Box,
}
