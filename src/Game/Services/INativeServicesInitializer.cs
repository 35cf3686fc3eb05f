namespace Skyline.Services;

/// <summary>Starts the platform's services that can wait until the game is loaded.</summary>
public interface INativeServicesInitializer
{
    void InitializeServices();
}
