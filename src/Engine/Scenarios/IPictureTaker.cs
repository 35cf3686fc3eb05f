namespace Skyline.Engine.Scenarios;

/// <summary>Saves pictures of what a window shows.</summary>
public interface IPictureTaker
{
    /// <summary>Saves the current frame under a name, as soon as it is drawn.</summary>
    void Take(string name);
}
