namespace Skyline.Guidance.PostMission;

/// <summary>Stands for the screen types that have no meta game, so that the queue of screens goes on.</summary>
public sealed class EmptyMetaGame : IMetaGame
{
    public void Show(Action? completeAction) => completeAction?.Invoke();
}
