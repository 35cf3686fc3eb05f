namespace Skyline.Engine.Core.Injection;

/// <summary>A service that acts every frame after animation and the objects' late callbacks, before the cameras.</summary>
public interface ILateTick
{
    void LateTick();
}
