namespace Skyline.Units.States;

/// <summary>Who controls a hero.</summary>
public enum UnitControl
{
    Player,

    /// <summary>A talk, another scripted scene or the end of a mission. He stays in play: he comes down, lands and stands.</summary>
    Talk,

    /// <summary>A cutscene or a cinematic animation, which places him itself.</summary>
    Cutscene,
}
