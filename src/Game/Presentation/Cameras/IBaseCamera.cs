namespace Skyline.Presentation.Cameras;

/// <summary>What all cameras have.</summary>
public interface IBaseCamera
{
    float FOV { get; }

    void SetFOV(float fov);
}
