namespace Skyline.App.Configuration;

/// <summary>Tells the lists of configuration assets apart.</summary>
public enum ConfigTypes
{
    All = 0,
    Remote = 1,
}
