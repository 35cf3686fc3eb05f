namespace Skyline.World.Crowd;

/// <summary>Creates pedestrians that outlive scenes.</summary>
public interface ICityCrowdUnitFactory
{
    CityCrowdUnit Spawn(CityCrowdUnitConfiguration configuration);
}
