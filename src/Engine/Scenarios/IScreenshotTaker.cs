namespace Skyline.Engine.Scenarios;

/// <summary>Saves screenshots of a window.</summary>
public interface IScreenshotTaker
{
    /// <summary>Saves the current frame under a name once it is rendered.</summary>
    void Take(string name);
}
