namespace Skyline.Engine.Core.Injection;

/// <summary>A service that acts once, when all services are bound.</summary>
public interface IInitialize
{
    void Initialize();
}
