using System.Diagnostics.CodeAnalysis;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Ui.Hud;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Districts;

/// <summary>Queues experience gains until they are shown; some are deferred.</summary>
public sealed class ProgressionExperienceNotificationService(
    SignalBus signalBus, IDistrictProgressionProvider districtProgressionProvider, IGameStateStorage gameStateStorage)
    : IProgressionExperienceNotificationService, IProgressionExperienceNotificationQueue, INeedInitialize, IDisposable
{
    private readonly Queue<ProgressionProgressSnapshot> _snapshots = new();
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize() => signalBus.Subscribe<DistrictProgressionExperienceChangedSignal>(OnExperienceChanged).AddTo(_subscriptions);

    public void Dispose() => _subscriptions.Dispose();

    public void ShowNotifications() => signalBus.Fire(new ShowProgressionExperienceSignal());

    public bool TryDequeueSnapshot([NotNullWhen(true)] out ProgressionProgressSnapshot? snapshot) => _snapshots.TryDequeue(out snapshot);

    private void OnExperienceChanged(DistrictProgressionExperienceChangedSignal signal)
    {
        var progression = districtProgressionProvider.GetProgression(signal.DistrictId);
        var isDeferred = progression.GetCounter(signal.ProgressionCounterId).IsDeferredExperienceDisplay;
        var snapshot = new ProgressionProgressSnapshot
        {
            DistrictId = signal.DistrictId,
            Before = progression.GetLevelInfo(signal.OldExperience),
            After = progression.GetLevelInfo(signal.NewExperience),
            ExperienceDifference = signal.NewExperience - signal.OldExperience,
        };

        if (snapshot is { Before.Level: < 1, After.Level: 1 })
        {
            AskForProgressionPopup();
        }

        _snapshots.Enqueue(snapshot);
        if (!isDeferred)
        {
            ShowNotifications();
        }
    }

    private void AskForProgressionPopup()
    {
        var gameState = gameStateStorage.Get();
        gameState.IsNeedShowProgressionPopup = true;
        gameStateStorage.Save(gameState);
    }
}
