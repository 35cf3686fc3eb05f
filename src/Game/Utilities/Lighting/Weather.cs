namespace Skyline.Utilities.Lighting;

/// <summary>The weather that a palette shows.</summary>
public enum Weather
{
    None = 0,
    Rain = 1,
}
