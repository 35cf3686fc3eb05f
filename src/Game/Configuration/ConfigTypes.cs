namespace Skyline.Configuration;

/// <summary>Binding ids of the configuration asset lists.</summary>
public enum ConfigTypes
{
    All = 0,
    Remote = 1,
}
