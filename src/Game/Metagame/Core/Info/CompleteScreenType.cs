namespace Skyline.Metagame.Core.Info;

/// <summary>The screen that follows a completed mission.</summary>
public enum CompleteScreenType
{
    None = 0,
    Cases = 1,
    Chests = 2,
    Skills = 3,
    Cash = 4,
    TrySkill = 5,
}
