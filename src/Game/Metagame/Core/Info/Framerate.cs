namespace Skyline.Metagame.Core.Info;

/// <summary>A frame rate in frames per second.</summary>
public enum Framerate
{
    Low = 30,
    Medium = 45,
    High = 60,
}
