/*
 * Wraps the one SignalBus that the constructor receives and forwards each call to it, so that a
 * caller can depend on just the interface for its direction. Metrics share this path: WriteMetric
 * wraps a metric in a GameMetricSignal and fires it like another signal.
 */
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Metrics;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.App;

/// <summary>Exposes the signal bus through separate subscribe and fire interfaces.</summary>
public sealed class GameSignalBus(SignalBus signalBus) : ISignalObservable, ISignalObserver, IGameMetricWriter, IGameMetricObservable
{
    private readonly SignalBus _signalBus = AssertUtils.Required(signalBus);

    public void Subscribe<TSignal>(Action callback) => _signalBus.Subscribe<TSignal>(callback);

    public void Subscribe<TSignal>(Action<TSignal> callback) => _signalBus.Subscribe(callback);

    public void Unsubscribe<TSignal>(Action callback) => _signalBus.Unsubscribe<TSignal>(callback);

    public void Unsubscribe<TSignal>(Action<TSignal> callback) => _signalBus.Unsubscribe(callback);

    public void Fire<TSignal>(TSignal signal) => _signalBus.Fire(signal);

    public void WriteMetric(IGameMetric gameMetric) => Fire(new GameMetricSignal(gameMetric));

    /// <summary>
    /// The non-generic pair fixes the type to GameMetricSignal, so its subscribers receive what
    /// WriteMetric fires.
    /// </summary>
    public void Subscribe(Action<GameMetricSignal> callback) => _signalBus.Subscribe(callback);

    public void Unsubscribe(Action<GameMetricSignal> callback) => _signalBus.Unsubscribe(callback);
}
