namespace Skyline.Ui.SideMissions;

/// <summary>The marker on a side mission's card.</summary>
public enum SideMissionCartType
{
    Base = 0,
    Continue = 1,
    Replay = 2,
}
