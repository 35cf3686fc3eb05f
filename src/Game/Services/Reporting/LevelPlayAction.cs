namespace Skyline.Services.Reporting;

/// <summary>A step in the playing of a level.</summary>
public enum LevelPlayAction
{
    Start = 0,
    Complete = 1,
    Fail = 2,
}
