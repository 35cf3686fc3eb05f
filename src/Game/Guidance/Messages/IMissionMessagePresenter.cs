using Skyline.Missions.Flow.Types;

namespace Skyline.Guidance.Messages;

/// <summary>Plays a mission's opening radio message and then announces its name.</summary>
public interface IMissionMessagePresenter
{
    event Action? OnMessageShow;

    event Action? OnMessageHide;

    /// <summary>Whether a message can still be read, or waits until the player has control.</summary>
    bool IsShowing { get; }

    /// <summary>Replaces a message that is still showing; that one's mission name is never announced.</summary>
    void TryShowMessage(MessageMissionNarrativeConfig config);
}
