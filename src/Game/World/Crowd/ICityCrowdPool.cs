namespace Skyline.World.Crowd;

/// <summary>Keeps unused pedestrians hidden, and hands them out as new.</summary>
public interface ICityCrowdPool
{
    void PreCreate(int amount);

    CityCrowdUnit Retrieve();

    void Return(CityCrowdUnit unit);
}
