namespace Skyline.World.Lifecycle;

/// <summary>Empties the registries that belong to a scene before another is loaded.</summary>
public interface IEnvironmentCleanupService
{
    void PrepareForNewScene();
}
