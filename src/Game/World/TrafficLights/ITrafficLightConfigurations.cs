namespace Skyline.World.TrafficLights;

/// <summary>How long the traffic lights hold their states, in real seconds.</summary>
public interface ITrafficLightConfigurations
{
    /// <summary>Of both Stop and Move.</summary>
    float StopDuration { get; }

    float PrepareDuration { get; }
}
