namespace Skyline.Metagame.Features.Metrics;

/// <summary>Lets its subscribers hear every metric.</summary>
public interface IGameMetricObservable
{
    void Subscribe(Action<GameMetricSignal> callback);

    void Unsubscribe(Action<GameMetricSignal> callback);
}
