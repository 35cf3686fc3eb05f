namespace Skyline.Engine.Core.Injection;

/// <summary>A service that acts every frame, after the objects' frame callbacks.</summary>
public interface ITick
{
    void Tick();
}
