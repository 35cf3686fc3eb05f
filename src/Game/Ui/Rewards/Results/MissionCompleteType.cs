namespace Skyline.Ui.Rewards.Results;

/// <summary>The appearance of the screens after a mission.</summary>
public enum MissionCompleteType
{
    Completed = 0,
    Failed = 1,
}
