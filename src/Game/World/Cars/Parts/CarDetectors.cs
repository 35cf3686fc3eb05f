namespace Skyline.World.Cars.Parts;

/// <summary>A car's three forward rays, and the fans that look into the lanes beside it.</summary>
public sealed class CarDetectors(CarConfiguration configuration)
{
    public ObstaclesDetectorState LeftForward { get; } = new(-configuration.RayToObstacleAngle, configuration.ObstacleRayLength);

    public ObstaclesDetectorState Forward { get; } = new(0f, configuration.ObstacleRayLength);

    public ObstaclesDetectorState RightForward { get; } = new(configuration.RayToObstacleAngle, configuration.ObstacleRayLength);

    public ObstaclesDetectorState[] LeftLane { get; } = Fan(configuration, start: -180f);

    public ObstaclesDetectorState[] RightLane { get; } = Fan(configuration, start: 0f);

    public bool HasObstacleAhead => LeftForward.HasObstacle || Forward.HasObstacle || RightForward.HasObstacle;

    public void ResetForward()
    {
        LeftForward.Reset();
        Forward.Reset();
        RightForward.Reset();
    }

    private static ObstaclesDetectorState[] Fan(CarConfiguration configuration, float start)
    {
        var count = Math.Max(configuration.LaneDetectorsAmount, 1);
        return [.. Enumerable.Range(1, count).Select(i => new ObstaclesDetectorState(
            start + 180f / (count + 1) * i, configuration.LaneDetectorsLength))];
    }
}
