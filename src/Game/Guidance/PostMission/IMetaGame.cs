namespace Skyline.Guidance.PostMission;

/// <summary>A reward screen with a small game of its own.</summary>
public interface IMetaGame
{
    /// <summary>Calls back once, when the player is done.</summary>
    void Show(Action? completeAction);
}
