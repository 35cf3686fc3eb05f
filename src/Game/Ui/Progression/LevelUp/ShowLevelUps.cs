using Skyline.Guidance.Actions;

namespace Skyline.Ui.Progression.LevelUp;

/// <summary>Announces the levels that no mission's results have announced meanwhile.</summary>
public sealed class ShowLevelUps(LevelUpAnnouncer levelUps) : ITriggerableAction
{
    public int Priority => 0;

    public Task Trigger() => levelUps.Announce();
}
