using System.Diagnostics.CodeAnalysis;

namespace Skyline.Metagame.Features.Districts;

/// <summary>The gains of experience that the player has yet to be told of, the oldest first.</summary>
public interface IProgressionExperienceNotificationQueue
{
    bool TryDequeueSnapshot([NotNullWhen(true)] out ProgressionProgressSnapshot? snapshot);
}
