namespace Skyline.Ui.Rewards.Results;

/// <summary>The look of the screens after a mission.</summary>
public enum MissionCompleteType
{
    Completed = 0,
    Failed = 1,
}
