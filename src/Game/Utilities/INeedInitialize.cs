namespace Skyline.Utilities;

/// <summary>A service that is initialized after the saved game has loaded.</summary>
public interface INeedInitialize
{
    void Initialize();
}
