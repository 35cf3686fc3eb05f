namespace Skyline.App.Startup;

/// <summary>A service that starts once the saved game is there.</summary>
public interface INeedInitialize
{
    void Initialize();
}
