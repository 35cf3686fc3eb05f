using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Districts;
using Skyline.Ui.Progression.Announcements;
using Skyline.Utilities;

namespace Skyline.Ui.Progression.LevelUp;

/// <summary>Keeps the levels that districts have reached until there is time for their windows.</summary>
public sealed class LevelUpAnnouncer(
    SignalBus signalBus,
    IDistrictProgressionProvider progressionProvider,
    IDistrictProgressionLevelUpNotifier levelUpNotifier,
    IGameStateStorage gameStateStorage,
    AnnouncementPresenter announcements,
    IQuietMoments quietMoments) : INeedInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    private readonly List<DistrictId> _risen = [];
    private readonly Dictionary<DistrictId, int> _announced = [];

    public void Initialize() => signalBus.Subscribe<DistrictProgressionExperienceChangedSignal>(OnExperienceChanged).AddTo(_subscriptions);

    public void Dispose() => _subscriptions.Dispose();

    /// <summary>Whether a later level was shown since a gain, such as with a mission's results, so that the gain is no news any more.</summary>
    public bool HasAnnounced(ProgressionProgressSnapshot gain) => gain.Before.Level < _announced.GetValueOrDefault(gain.DistrictId);

    /// <summary>Opens the windows one after another and returns when the player is back from the last.</summary>
    public async Task Announce()
    {
        while (_risen.Count > 0)
        {
            var progression = progressionProvider.GetProgression(_risen[0]);
            _risen.RemoveAt(0);
            _announced[progression.DistrictId] = progression.LevelInfo.Level;
            if (progression.CanCollectCurrentReward)
            {
                await Announce(progression);
            }
        }
    }

    /// <summary>For a level that was reached in play: nobody is stopped in the middle of a fight or a run.</summary>
    public void AnnounceInQuiet()
    {
        if (_risen.Count > 0)
        {
            quietMoments.Postpone<ShowLevelUps>();
        }
    }

    private Task Announce(DistrictProgression progression)
    {
        if (progression.DistrictId != DistrictId.Business || progression.LevelInfo.Level != 1)
        {
            return announcements.Show(() => levelUpNotifier.Notify(progression.DistrictId));
        }

        return gameStateStorage.Get().IsNeedShowProgressionPopup
            ? announcements.Show<UnlockBusinessProgressionViewModel>()
            : Task.CompletedTask;
    }

    /// <summary>One window is enough for all levels that a district reaches meanwhile: it shows the latest.</summary>
    private void OnExperienceChanged(DistrictProgressionExperienceChangedSignal signal)
    {
        var progression = progressionProvider.GetProgression(signal.DistrictId);
        if (progression.GetLevelInfo(signal.OldExperience).Level < progression.GetLevelInfo(signal.NewExperience).Level
            && !_risen.Contains(signal.DistrictId))
        {
            _risen.Add(signal.DistrictId);
        }
    }
}
