namespace Skyline.Presentation.Input;

/// <summary>Decides whether mouse, keys and gamepad steer the hero or the UI; the only owner of the pointer capture.</summary>
public interface IInputFocus
{
    /// <summary>The battle screen is up and no modal window is open.</summary>
    bool IsPlaying { get; }

    /// <summary>Devices steer the hero: the game is being played and the player has not freed the pointer.</summary>
    bool IsCaptured { get; }

    /// <summary>Captures or frees the pointer during play.</summary>
    void SetCaptured(bool isCaptured);

    void SetBattleScreenShown(bool isShown);

    void AddModal(object window);

    void RemoveModal(object window);
}
