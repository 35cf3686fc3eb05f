namespace Skyline.Engine.Core.Injection;

/// <summary>A service that acts every frame after the cameras and the objects' callbacks that follow them, before the UI's layout.</summary>
public interface IAfterCamerasTick
{
    void AfterCamerasTick();
}
