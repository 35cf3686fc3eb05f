using Skyline.Metagame.Features.Metrics;
using Skyline.Utilities;

namespace Skyline.Services.Reporting;

/// <summary>Forwards each metric to all handlers in order.</summary>
public sealed class GameMetricController(IGameMetricObservable gameMetricObservable, IReadOnlyList<IGameMetricConsumer> gameMetricConsumers)
    : INeedInitialize, IDisposable
{
    public void Initialize() => gameMetricObservable.Subscribe(OnMetric);

    public void Dispose() => gameMetricObservable.Unsubscribe(OnMetric);

    private void OnMetric(GameMetricSignal signal)
    {
        foreach (var consumer in gameMetricConsumers)
        {
            consumer.ConsumeMetric(signal.GameMetric);
        }
    }
}
